/*
 * Asks the server about an address and keeps the verdict for the form. Whoever uses it has to call
 * forget at every edit: that clears the verdict and moves the counter by which check recognises a
 * late answer.
 */
import { useRef, useState } from 'react'
import { readAnswer, text, within } from '@/core/shapes'
import { tenantEmailValidationApi } from '@/server/requests/signIn'
import { showResult } from '@/ui/dialogs/showResult'

export const emailTaken = 'This email is associated with another account.'

/** Whether another account has the address. Only an answer about the one that still stands there counts. */
export function useTakenEmail() {
  const [isTaken, setIsTaken] = useState(false)
  // A ref, because check must read the present count after its wait; a state value would be that
  // of its own render.
  const edits = useRef(0)

  const forget = () => {
    edits.current += 1
    setIsTaken(false)
  }
  const check = async (email: string, id_unit?: string | number) => {
    const before = edits.current
    const reply = await tenantEmailValidationApi({ email, ...(id_unit && { id_unit }) })
    // If edits was 2 at the start and one forget came meanwhile, 3 differs from 2 and the reply is
    // dropped. A reply without a readable status accuses nobody either.
    if (edits.current !== before || readAnswer(within('status', text), reply) !== 'fail') return
    setIsTaken(true)
    await showResult({
      icon: 'info',
      title: 'Existing Account!',
      message: `${emailTaken} Please Login or use Forgot Password to recover your account.`,
    })
  }
  return { isTaken, check, forget }
}
