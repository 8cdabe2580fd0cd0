/*
 * Collects a new household member in a sheet and sends it to the server. On submit, relations.idOf
 * turns the chosen relation into an id, memberBody builds the request from it and the form's
 * values, and useSave passes that to addMember together with the user's id.
 */
import { useAppState } from '@/core/store'
import { addMember } from '@/server/actions/profile'
import { FormSheet } from '@/ui/forms/FormSheet'
import { useForm } from '@/ui/hooks/useForm'
import { useRelations } from '../useOptions'
import { useSave, type Ways } from '../useSave'
import { useSheetHeight } from '../useSheetHeight'
import { memberFields } from './memberFields'
import { memberBody } from './members'
import { noUploads, photoRow } from './rows'

export function MemeberAdd({ onClose, onSaved }: Ways) {
  const { id_user } = useAppState(({ user }) => user.data)
  const height = useSheetHeight()
  const relations = useRelations()
  // These keys are the ones memberBody reads and the ones that get a row in `fields` below, so
  // they have to stay in step.
  const form = useForm({ name: {}, email: {}, mobile_no: {}, gender: {}, relation: {}, photo: noUploads })
  const save = useSave(addMember, { saved: 'Record Added Successfully', onSaved })
  return (
    <FormSheet
      title="Add Member"
      action="Submit"
      onSubmit={(values) => save({ id_user, ...memberBody(values, relations.idOf(values.relation)) })}
      {...{ form, height, onClose }}
      fields={{
        ...memberFields,
        name: { ...memberFields.name, rules: { isRequired: true, minLengthLetter: 3, isName: true } },
        relation: { ...relations.row, label: 'Relationship' },
        photo: photoRow,
      }}
    />
  )
}
