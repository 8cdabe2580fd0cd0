import type { ServerReply } from '@/core/records'
import { isOffline } from '@/server/request'
import { showResult } from '@/ui/dialogs/showResult'
import { noConnection } from '@/server/words'
import { openLayer } from '@/ui/layers/layers'
import { GoogleCaptchaModal } from './GoogleCaptchaModal'

/** Whether the user is a person. Forms that are sent without a sign-in ask this first. */
export async function solveCaptcha(): Promise<boolean> {
  const reply = await openLayer<ServerReply>(
    (close) => <GoogleCaptchaModal submitSuccess={close} onClose={() => close({})} />,
    {},
  )
  if (isOffline(reply)) await showResult({ icon: 'error', title: 'Error', message: noConnection })
  return reply.success === true
}
