/*
 * Asks the user to accept the general terms and reports the acceptance to the server. `agree` runs
 * the `acceptTerms` thunk through `useSubmit` and then calls `done`, whatever came of the call.
 * The question and the sheet with the full text take turns on one state: while `terms` holds the
 * markup the sheet is open, and closing it empties `terms` and brings the question back.
 */
import { useState } from 'react'
import type { Thunk } from '@/core/store'
import { termsAndConditionUpdateAction } from '@/server/actions/signIn'
import { saveUserData } from '@/server/actions/storedRecord'
import { isSuccess, type Outcome } from '@/server/call'
import { PopupModal } from '@/ui/dialogs/PopupModal'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { TermsAndCondition } from '@/ui/sheets/TermsAndCondition'
import { stepsOf } from './conditions'
import type { PromptProps } from './PromptProps'

const acceptTerms = (): Thunk<Promise<Outcome>> => async (dispatch, getState, ledger) => {
  // Taken before the call and asked after it, so that an answer arriving once the session is over
  // is not written into the user data.
  const isSignedIn = ledger.inSession()
  const { id_user } = getState().user.data
  const { ok: arrived, reply } = await dispatch(termsAndConditionUpdateAction({ id_user }))
  const ok = arrived && isSuccess(reply)
  if (ok && isSignedIn()) {
    // Read again after the wait, so that changes made during the call are not overwritten with
    // older fields. Only `tnc` is replaced: steps of { tnc: 0, password: 1 } are stored as { tnc:
    // 1, password: 1 }.
    const { data } = getState().user
    const steps = { ...stepsOf(data.update_profile), tnc: 1 }
    await dispatch(saveUserData({ ...data, update_profile: JSON.stringify(steps) }))
  }
  return { ok, reply }
}

/** There is no way past it. Where the answer cannot be sent, the question comes back with the next start. */
export default function AcceptTerms({ done }: PromptProps) {
  const [terms, setTerms] = useState<string>()
  const { send } = useSubmit(acceptTerms)
  // The text is loaded at the first tap, since many will agree without opening it.
  const read = async () => setTerms((await import('./generalTerms')).generalTermsHtml)
  const agree = async () => {
    await send()
    done()
  }
  return (
    <>
      <PopupModal
        isVisible={!terms}
        TermsandCondition="General terms"
        onTcTapped={read}
        onSubmitTapped={agree}
      />
      <TermsAndCondition isVisible={Boolean(terms)} data={terms} closeModal={() => setTerms(undefined)} />
    </>
  )
}
