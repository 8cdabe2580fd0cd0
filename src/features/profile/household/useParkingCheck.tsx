/*
 * Runs the parking check for a unit and keeps its latest outcome. A check goes from 'checking' to
 * 'lost' if the call failed, or to 'answered' with the refusal that parkingRefusal read from the
 * reply. The returned flags and texts are all derived from that one state.
 */
import { useState } from 'react'
import type { UnitRecord } from '@/core/records'
import { useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { isFailure } from '@/server/request'
import { vehicleStatusApi } from '@/server/requests/profile'
import { CustomText } from '@/ui/CustomText'
import { showResult } from '@/ui/dialogs/showResult'
import { showFailure } from '@/ui/hooks/useSubmit'
import { Layer } from '@/ui/layers/Layer'
import { LoaderMask } from '@/ui/LoaderMask'
import { parkingRefusal } from './vehicles'

/**
 * A refusal exists only once an answer came, so a lost check cannot carry an old one.
 */
type Check = { state: 'checking' | 'lost' } | { state: 'answered'; refusal: string }

/**
 * Going back is ignored here, as the wait ends only with the state 'checking'.
 */
const wait = (
  <Layer onBack={() => undefined}>
    <LoaderMask>
      <CustomText look="body" style={{ maxWidth: 200, textAlign: 'center', color: theme.colors.white }}>
        Please wait as it might take sometime to load.
      </CustomText>
    </LoaderMask>
  </Layer>
)

/** Asks whether a unit has a parking space left. Its mask covers the form meanwhile, so no check overtakes another. */
export function useParkingCheck() {
  const { id_user } = useAppState(({ user }) => user.data)
  const [check, setCheck] = useState<Check>()

  const run = async ({ id_property }: UnitRecord) => {
    setCheck({ state: 'checking' })
    const reply = await vehicleStatusApi({ id_user, id_unit: id_property })
    if (isFailure(reply)) {
      setCheck({ state: 'lost' })
      return showFailure(reply)
    }
    const refusal = parkingRefusal(reply)
    // Set before the dialog is awaited, so the form already knows the outcome while the resident
    // reads it.
    setCheck({ state: 'answered', refusal })
    if (refusal) await showResult({ icon: 'warning', message: refusal })
  }

  return {
    run,
    isLost: check?.state === 'lost',
    /** What stands against the unit that was checked last; "" when nothing does. */
    fault: check?.state === 'answered' ? check.refusal : 'The parking space is not checked yet.',
    isChecking: check?.state === 'checking',
    mask: check?.state === 'checking' && wait,
  }
}
