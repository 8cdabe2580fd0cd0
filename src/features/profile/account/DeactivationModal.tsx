/*
 * Collects a reason and a description, sends them with the user's id and, once the request is
 * granted, ends the session. The awaits fix the order: the answer comes, the form closes, the
 * message is shown, and signing out waits until showResult has resolved. If the answer is not ok,
 * submit stops there, so the form stays open and the user stays signed in.
 */
import { useAppDispatch, useAppState } from '@/core/store'
import { deactivationSubmitAction } from '@/server/actions/profile'
import { isGranted } from '@/server/words'
import { closeSession } from '@/shell/session'
import { showResult } from '@/ui/dialogs/showResult'
import { FormSheet } from '@/ui/forms/FormSheet'
import { useForm } from '@/ui/hooks/useForm'
import { useSubmit } from '@/ui/hooks/useSubmit'

/**
 * The title doubles as the value, so "Other" on the screen is also "Other" in the request.
 * Rewording a title changes what the server receives.
 */
const reasons = ['Moving out', 'Other'].map((title) => ({ title, value: title }))

/** Asks the management to delete the account. Whoever has read that it will is signed out. */
export function DeactivationModal({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch()
  const { id_user } = useAppState(({ user }) => user.data)
  const form = useForm({ reason: {}, description: {} })
  const { send } = useSubmit(deactivationSubmitAction, {
    accepts: isGranted,
  })

  const submit = async () => {
    // To the server the description is the reason.
    const { ok } = await send({ remarks: form.values.reason, reason: form.values.description, id_user })
    if (!ok) return
    onClose()
    await showResult({
      title: 'Submitted',
      message: 'We will verify the request and your account will be deleted soon',
    })
    await dispatch(closeSession())
  }

  return (
    <FormSheet
      title="Delete My Account"
      action="Update"
      onSubmit={() => void submit()}
      {...{ form, onClose }}
      fields={{
        reason: { kind: 'choice', label: 'Select Reason', options: reasons, rules: { isRequired: true } },
        description: {
          kind: 'text',
          label: 'Description',
          multiline: true,
          rules: { isRequired: true, minLengthLetter: 3 },
        },
      }}
    />
  )
}
