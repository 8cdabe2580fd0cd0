/*
 * Adds a document to one of the user's units. The form holds the unit as a plain value; unitAmong
 * finds the record for it, and submit takes the unit, precinct and community ids from that record,
 * so they belong together. After a save, the app moves to the document's community if another one
 * was current, and only then is the opener told.
 */
import { getTodaysDate } from '@/core/dates'
import { sameId } from '@/core/records'
import { useAppDispatch, useAppState } from '@/core/store'
import { addDocumentAction } from '@/server/actions/profile'
import { indexed } from '@/server/request'
import { selectCommunity } from '@/server/session/choose'
import { FormSheet } from '@/ui/forms/FormSheet'
import { useForm } from '@/ui/hooks/useForm'
import { useKeptSelection, useSelection } from '@/ui/hooks/useSelection'
import { useSave, type Ways } from '../useSave'
import { useSheetHeight } from '../useSheetHeight'
import { noUploads, unitAmong, unitRow, uploadsRow } from './rows'

/**
 * The value is sent as the category, the title labels the choice, and button names the upload
 * button. Choosing 1 makes that button read "id proof"; before a choice type is null, nothing
 * matches, and it reads "upload photo".
 */
const types = [
  { value: 1, title: 'ID Proof', button: 'id proof' },
  { value: 2, title: 'Contract / Agreement Copy', button: 'Contract / Agreement Copy' },
]
const rules = { isRequired: true }

export function DocumentAdd({ onClose, onSaved }: Ways) {
  const { id_user } = useAppState(({ user }) => user.data)
  const { units } = useKeptSelection()
  const listed = useSelection().ids.id_community
  const dispatch = useAppDispatch()
  const height = useSheetHeight()
  const form = useForm({
    unit: {},
    type: { value: null as number | null },
    title: {},
    expiry: {},
    files: noUploads,
  })
  const { type, title, expiry, files } = form.values
  const unit = unitAmong(units, form.values.unit)

  const save = useSave(addDocumentAction, {
    // The switch is dispatched before onSaved, so whatever the opener does next comes after it.
    // For a unit of the community already listed there is no dispatch.
    onSaved: () => {
      // The documents listed are those of the current community.
      if (unit && !sameId(unit.id_community, listed)) dispatch(selectCommunity(unit))
      onSaved()
    },
  })
  // With no matching unit the expression ends at once and nothing is sent.
  const submit = () =>
    unit &&
    save({
      id_precinct: unit.id_precinct,
      id_unit: unit.id_property,
      id_document_category: type,
      document_title: title,
      expiry_date: expiry,
      id_community: unit.id_community,
      id_user,
      // This call takes the bare contents, without a word about their type.
      ...indexed(
        'id_proof',
        files.map(({ img }) => img),
      ),
    })

  return (
    <FormSheet
      title="Add Document"
      action="Submit"
      onSubmit={submit}
      {...{ form, height, onClose }}
      fields={{
        unit: unitRow(units),
        type: { kind: 'radio', label: 'Document Type', options: types, rules },
        title: { kind: 'text', label: 'Document Title', rules },
        expiry: { kind: 'date', label: 'Expiry Date', minDate: getTodaysDate(), rules },
        files: uploadsRow({
          label: 'Image',
          buttonTitle: types.find(({ value }) => value === type)?.button ?? 'upload photo',
          hint: 'Only PDF,JPG and PNG files are allowed',
          papers: 5,
        }),
      }}
    />
  )
}
