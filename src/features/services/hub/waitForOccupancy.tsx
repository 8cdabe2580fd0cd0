import { useEffect, useEffectEvent } from 'react'
import { useAppState } from '@/core/store'
import { openLayer } from '@/ui/layers/layers'
import { LoaderMask } from '@/ui/LoaderMask'

function Waiting({ onEnd }: { onEnd: () => void }) {
  const isAsking = useAppState(({ myService }) => myService.isTenantLoading)
  const end = useEffectEvent(onEnd)
  useEffect(() => {
    if (!isAsking) end()
  }, [isAsking])
  return <LoaderMask />
}

/** Covers everything until it is told who rents which unit, or the answer is lost. Says no if the user goes back. */
export const waitForOccupancy = () =>
  openLayer<boolean>((close) => <Waiting onEnd={() => close(true)} />, false)
