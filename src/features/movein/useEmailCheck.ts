import { useRef, useState } from 'react'
import type { Fields, ServerReply } from '@/core/records'
import { readAnswer, text, within } from '@/core/shapes'
import { validation } from '@/core/validation'
import { showFirstFault } from '@/ui/forms/FieldScroll'
import { covered, showFailure } from '@/ui/hooks/useSubmit'

const Status = within('status', text)

function verdictOf(reply: ServerReply, strict: boolean) {
  const status = readAnswer(Status, reply)
  if (status === 'fail' || status === 'success') return status
  return status && !strict ? 'success' : undefined
}

const notChecked = { message: 'The email address could not be checked. Please try again.' }

/**
 * Whether an account has this address already. A verdict belongs to the body that it was asked for,
 * and a check without one can be repeated. If it is `strict`, only "success" clears an address.
 */
export function useEmailCheck(
  request: (body: Fields) => Promise<ServerReply>,
  body: { email: string },
  { strict = false } = {},
) {
  const key = JSON.stringify(body)
  const asked = useRef(new Map<string, Promise<ServerReply>>())
  const [taken, setTaken] = useState<string[]>([])

  const ask = async () => {
    const asking = asked.current.get(key) ?? request(body)
    asked.current.set(key, asking)
    const reply = await asking
    const verdict = verdictOf(reply, strict)
    if (!verdict) asked.current.delete(key)
    if (verdict === 'fail') setTaken((keys) => [...keys, key])
    return { reply, verdict }
  }

  return {
    /** What the address's row of a form needs: it is checked when the cursor leaves it. */
    row: {
      onBlur: () => void (validation(body.email, { isEmail: true }).isValid && ask()),
      check: () => taken.includes(key) && 'Email Already Registered',
    },
    /** The verdict, "fail" for an address that is taken. Where there is none the user is told so. */
    confirm: async () => {
      const { reply, verdict } = await covered(ask())
      if (verdict === 'fail') showFirstFault()
      if (!verdict) await showFailure(reply, notChecked)
      return verdict
    },
  }
}
