/*
 * Collects bank details, a move-out date, an identity file and a reason, and sends them as a
 * request to end the given storage contract. The form's state lives in this component, which draws
 * nothing while isVisible is false, so the entries last as long as the parent keeps it mounted.
 * Sending is disabled while isStale holds for the parent's load, and a load that failed puts a
 * retry banner on the sheet. After an accepted reply submit calls onSent.
 */
import { Platform } from 'react-native'
import { dayjs, getTodaysDate } from '@/core/dates'
import { useAppState } from '@/core/store'
import { storageTermination } from '@/server/actions/storage'
import { isGranted, wordsOf } from '@/server/words'
import { CustomText } from '@/ui/CustomText'
import { noFile } from '@/ui/forms/FormFields'
import { FormSheet } from '@/ui/forms/FormSheet'
import { useForm } from '@/ui/hooks/useForm'
import { isStale, type Load } from '@/ui/hooks/useLoad'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { TryAgain } from '@/ui/TryAgain'
import { fileHint, type ContractFormProps } from './bookings'

/** Typed without suggestions: a keyboard has no business remembering bank details. */
const plain = (label: string, minLengthLetter: number) => ({
  kind: 'text' as const,
  label,
  autoCorrect: false,
  keyboardType: Platform.select({
    android: 'visible-password',
    ios: 'ascii-capable',
    default: 'default',
  } as const),
  rules: { isRequired: true, minLengthLetter, alphanumeric: true },
})

interface TerminationProps extends ContractFormProps {
  isVisible: boolean
  /** Brings the contract. Until it has done so anew, that may turn out to be ended. */
  load: Load<unknown>
}

/** Asks to end a storage contract, and where its deposit shall go. Closed, it keeps what was entered. */
export function StorageTerminationModel({ isVisible, contract, onClose, onSent, load }: TerminationProps) {
  const { id_user, id_user_type } = useAppState(({ user }) => user.data)
  // Worked out anew on each render, and used twice: as the move-out date the form starts with and
  // as the earliest one given to the date field.
  const today = getTodaysDate()
  const form = useForm({
    iban: {},
    holder: {},
    account: {},
    bank: {},
    swift: {},
    moveOut: { value: today },
    identity: noFile,
    reason: {},
  })
  const termination = useSubmit(storageTermination, {
    accepts: isGranted,
    // There is no fixed sentence to fall back on here: when wordsOf finds nothing, the message has
    // no text.
    success: (reply) => ({ title: 'Success', message: wordsOf(reply) }),
    failure: { message: 'Failed' },
  })

  const submit = async ({
    iban,
    holder,
    account,
    bank,
    swift,
    moveOut,
    identity,
    reason,
  }: typeof form.values) => {
    // The date goes out in words, so 2027-01-05 becomes 'January 5, 2027' with dayjs in English.
    // Of the identity file only its img is sent, with no name beside it.
    const { ok } = await termination.send({
      id_storage_booking: contract.id_storage_booking,
      comments: reason,
      id_user_type,
      id_user,
      move_out_date: dayjs(moveOut).format('MMMM D, YYYY'),
      iban_number: iban,
      bank_account_number: account,
      bank_name: bank,
      swift_code: swift,
      bank_account_holder_name: holder,
      emirateid_filename: identity?.img,
      service_req_num: contract.service_req_num,
    })
    if (ok) onSent()
  }

  // This has to come after the hooks, which React needs to run in the same order on each render.
  // Returning earlier would break that, and unmounting the component instead would lose the form's
  // entries.
  if (!isVisible) return null
  return (
    <FormSheet
      title="Contract Termination"
      head={
        <CustomText look="headH6" style={{ marginBottom: 16 }}>
          Please Enter Your Bank Details for the Security Deposit Refund
        </CustomText>
      }
      form={form}
      fields={{
        iban: plain('IBAN Number', 7),
        holder: plain('Bank Account Holder Name', 3),
        account: plain('Bank Account Number', 8),
        bank: plain('Bank Name', 4),
        swift: plain('Swift Code', 4),
        moveOut: {
          kind: 'date',
          label: 'Move out date',
          rules: { isRequired: true },
          errorText: 'Please Select Check In Dates',
          minDate: today,
        },
        identity: {
          kind: 'file',
          label: 'Emirate ID',
          buttonTitle: 'UPLOAD FILE',
          hint: fileHint,
          errorText: 'Please Upload File or Image',
          rules: { isRequired: true },
        },
        reason: plain('Reason', 3),
      }}
      action="Submit"
      disabled={isStale(load)}
      banner={load.failed && !load.loading && <TryAgain onPress={load.reload} />}
      onSubmit={(values) => void submit(values)}
      onClose={onClose}
    />
  )
}
