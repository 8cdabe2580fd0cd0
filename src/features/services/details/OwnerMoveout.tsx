/*
 * Lets the owner approve or reject an overstay and, when approving, say whether its amount is due.
 * The fields show the local choice while the record is open, and the record's own values,
 * disabled, after that. Submitting sends the choice and calls `onDone` when the server grants it.
 */
import { useState } from 'react'
import { sameId } from '@/core/records'
import { useAppState } from '@/core/store'
import { submitLateMoveout } from '@/server/actions/services'
import { isGranted } from '@/server/words'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { PickerField } from '@/ui/forms/PickerField'
import { useSubmit } from '@/ui/hooks/useSubmit'
import type { ActionProps } from './Kind'
import { overstayOf } from './overstay'

const open = '57'
const approved = '66'
const statuses = [
  { title: 'Open', value: open },
  { title: 'Overstay Approved', value: approved },
  { title: 'Overstay Rejected', value: '67' },
]

/** The owner's answer to a tenant who moves out late. Once given it stands. */
export function OwnerMoveout({ request, record, onDone }: ActionProps) {
  const { id_user } = useAppState(({ user }) => user.data)
  const decision = useSubmit(submitLateMoveout, {
    accepts: isGranted,
    success: () => ({ title: 'success', message: 'Updated successfully' }),
  })
  // `is_paid` is kept while the status changes, so switching from approved to rejected and back
  // does not lose it.
  const [choice, setChoice] = useState({ status: open, is_paid: 'Y' })
  const isDecided = !sameId(record.status, open)
  // A decided record wins over whatever was picked here, so after a reload the fields show what
  // the server holds.
  const { status, is_paid } = isDecided ? record : choice
  const isApproved = sameId(status, approved)
  // May be undefined, in which case the option below names no amount instead of a wrong one.
  const total = overstayOf(record)

  const submit = async () => {
    // `is_paid` goes only with an approval: 66 with 'X' waives the amount, while 67 is sent
    // without the field.
    const { ok } = await decision.send({
      id: request.id,
      id_user,
      status,
      ...(isApproved && { is_paid }),
    })
    if (ok) onDone()
  }
  // A record's `is_paid` can hold something other than the two options, so anything except 'X' is
  // shown as 'Y'.
  return (
    <>
      <PickerField
        label="Status"
        options={statuses}
        value={status}
        onChangeText={(status) => setChoice({ ...choice, status })}
        disabled={isDecided}
      />
      {isApproved && (
        <PickerField
          label="Sub Status"
          options={[
            {
              title:
                total === undefined
                  ? 'Approved request with overstay amount.'
                  : `Approved request with amount of ${total.toFixed(2)} AED`,
              value: 'Y',
            },
            { title: 'Approved request without overstay amount.', value: 'X' },
          ]}
          value={is_paid === 'X' ? 'X' : 'Y'}
          onChangeText={(is_paid) => setChoice({ ...choice, is_paid })}
          disabled={isDecided}
          numberOfLines={2}
        />
      )}
      <KeldButton title="Submit" active onPress={submit} disabled={isDecided} />
    </>
  )
}
