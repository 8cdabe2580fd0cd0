import { isPaying } from '@/flows/payment/isPaying'
import { getLayers, subscribeToLayers } from '@/ui/layers/layers'
import { navigationRef } from '@/ui/navigation/go'

/**
 * Something is under way that cannot wait beneath another screen: the card page, or a call, a question or a result
 * that lies over them all.
 */
export const isBusy = () => isPaying() || getLayers().some(({ screen }) => !screen)

/** Calls whenever that may have changed. */
export function watchBusy(look: () => void) {
  // A moment later: the next step of a request or a payment begins as the last one ends.
  const lookAgain = () => void setTimeout(look)
  const stops = [subscribeToLayers(lookAgain), navigationRef.addListener('state', lookAgain)]
  return () => stops.forEach((stop) => stop())
}

/** Resolves as soon as the user can be interrupted. */
export const untilFree = () =>
  new Promise<void>((resolve) => {
    if (!isBusy()) return resolve()
    const stop = watchBusy(() => {
      if (isBusy()) return
      stop()
      resolve()
    })
  })
