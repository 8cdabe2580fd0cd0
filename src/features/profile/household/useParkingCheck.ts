import { useState } from 'react'
import type { UnitRecord } from '@/core/records'
import { useAppState } from '@/core/store'
import { isFailure } from '@/server/request'
import { vehicleStatusApi } from '@/server/requests/profile'
import { showResult } from '@/ui/dialogs/showResult'
import { covered, showFailure } from '@/ui/hooks/useSubmit'
import { parkingRefusal } from './vehicles'

type Check = { state: 'checking' | 'lost' } | { state: 'answered'; refusal: string }

const waiting = 'Please wait as it might take sometime to load.'

/** Asks whether a unit has a parking space left. The form is covered meanwhile, so no check overtakes another. */
export function useParkingCheck() {
  const { id_user } = useAppState(({ user }) => user.data)
  const [check, setCheck] = useState<Check>()

  const run = async ({ id_property }: UnitRecord) => {
    setCheck({ state: 'checking' })
    const reply = await covered(vehicleStatusApi({ id_user, id_unit: id_property }), waiting)
    if (isFailure(reply)) {
      setCheck({ state: 'lost' })
      return showFailure(reply)
    }
    const refusal = parkingRefusal(reply)
    setCheck({ state: 'answered', refusal })
    if (refusal) await showResult({ icon: 'warning', message: refusal })
  }

  return {
    run,
    isLost: check?.state === 'lost',
    /** What stands against the unit that was checked last; "" when nothing does. */
    fault: check?.state === 'answered' ? check.refusal : 'The parking space is not checked yet.',
    isChecking: check?.state === 'checking',
  }
}
