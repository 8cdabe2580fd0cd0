/*
 * Edits one cheque in a sheet, where the title, date and amount come from the instalment and can't
 * be changed. Edits go straight to the parent through `onChange`, so there is no local draft: what
 * separates a saved cheque from a half-done one is `savedFor`, which Submit sets.
 */
import { ScrollView } from 'react-native'
import { dateMonthYear } from '@/core/dates'
import { requiredText } from '@/ui/forms/commonRows'
import { FileField } from '@/ui/forms/FileField'
import { InputText } from '@/ui/forms/InputText'
import { PickerField } from '@/ui/forms/PickerField'
import { Sheet } from '@/ui/sheets/Sheet'
import { isSavedFor, type ChequeEntry } from './entries'
import type { Installment } from './schedule'

interface RenewalFormProps {
  installment: Installment
  banks: { value: string; title: string }[]
  entry: ChequeEntry
  onChange: (entry: ChequeEntry) => void
  onClose: () => void
}

/**
 * Missing, null and an empty bank all count as not filled.
 */
const isFilled = ({ bank, photo }: ChequeEntry) => Boolean(bank && photo)

/** The bank and the photo of one cheque. The cross drops what was not saved; a tap beside the sheet keeps it. */
export function RenewalForm({ installment, banks, entry, onChange, onClose }: RenewalFormProps) {
  const { name, day, amount } = installment
  const { bank, photo } = entry
  // False as well when the cheque was saved for an instalment that has since changed.
  const isSaved = isSavedFor(installment, entry)

  const change = (news: ChequeEntry) => {
    const changed = { ...entry, ...news }
    // A saved cheque stays saved when its photo is swapped for another, but loses `savedFor` as
    // soon as a field is emptied; filling it again then takes a new Submit.
    onChange({ ...changed, savedFor: isSaved && isFilled(changed) ? installment : undefined })
  }
  const dropUnsaved = () => {
    // Null rather than undefined, because the fields read null as touched and so show that they
    // are required.
    if (!isSaved) onChange({ bank: null, photo: null })
  }
  const cancel = () => {
    dropUnsaved()
    onClose()
  }
  const submit = () => {
    // Submit is merely faded while something is missing, so a press still lands here; the sheet
    // stays open.
    if (!isFilled(entry)) return dropUnsaved()
    // The whole instalment is kept, for `isSavedFor` to compare later.
    onChange({ ...entry, savedFor: installment })
    onClose()
  }

  return (
    <Sheet
      open
      label={name}
      onClose={cancel}
      onGround={onClose}
      action={{ title: 'Submit', onPress: submit, faded: !isFilled(entry) }}
    >
      <ScrollView contentContainerStyle={{ padding: 20 }}>
        <InputText label="Title" value={name} editable={false} />
        <PickerField
          label="Bank"
          asterisk
          options={banks}
          value={bank}
          onChangeText={(chosen: string) => change({ bank: chosen })}
          touched={bank === null}
          errorText={requiredText}
          valid={Boolean(bank)}
        />
        <InputText label="Cheque Date" value={dateMonthYear(day)} editable={false} />
        <InputText
          label="Cheque Amount"
          value={amount === undefined ? '' : `${amount} AED`}
          editable={false}
        />
        <FileField
          label="Upload"
          asterisk
          fileManager={false}
          value={photo}
          onChangeText={(picked) => change({ photo: picked })}
          touched={photo === null}
          valid={Boolean(photo)}
        />
      </ScrollView>
    </Sheet>
  )
}
