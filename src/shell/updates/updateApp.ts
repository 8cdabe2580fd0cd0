import { timeout } from '@/core/addresses'
import { appUpdate } from '@/platform/appUpdate'

/** Nobody is kept from the app longer than this. A slower download serves the next start. */
const patience = 60_000

/** After so many milliseconds somebody may be paying or filling in a form, which a restart would end. */
const unusedFor = 3_000

/** Fetches newer code, if there is any, and starts into it. Without it the app goes on as it is. */
export async function updateApp(showNotice: (isShown: boolean) => void) {
  try {
    const begun = Date.now()
    if (!(await appUpdate.isAvailable())) return
    if (Date.now() - begun > unusedFor) return void (await appUpdate.download())
    showNotice(true)
    if (await timeout(patience, () => appUpdate.download())) await appUpdate.restart()
  } catch (error) {
    console.warn('Error while updating upackage: ', error)
  }
  showNotice(false)
}
