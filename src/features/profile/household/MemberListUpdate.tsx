/*
 * Edits one member of a household, with further buttons to create a login and to delete. The three
 * requests are separate: Update sends the form's values, while the other two send just the ids of
 * the member and the user. Form values and member record are compared to mark what is unchanged,
 * and the relation is filled in from the list of relations when that has arrived. Update and
 * Delete report to the opener through onSaved; creating a login does not.
 */
import { StyleSheet, View } from 'react-native'
import { useAppState } from '@/core/store'
import { deleteMember, updateMemberList } from '@/server/actions/profile'
import { anyReply, direct } from '@/server/call'
import { createMemberLoginApi } from '@/server/requests/profile'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { isComplete, type FieldTable } from '@/ui/forms/FormFields'
import { FormSheet } from '@/ui/forms/FormSheet'
import { useForm } from '@/ui/hooks/useForm'
import { useIsSettled } from '@/ui/hooks/useIsSettled'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { useRelations } from '../useOptions'
import { useSave, verdictOf, type Ways } from '../useSave'
import { useSheetHeight } from '../useSheetHeight'
import { memberFields } from './memberFields'
import { heldPhoto, memberBody, type MemberRecord, type MemberValues } from './members'
import { uploadsRow } from './rows'

/**
 * Built once, outside the component, so that useSubmit gets the same function in each render.
 */
const createLogin = direct(createMemberLoginApi, anyReply)

/** One member of the household: to change, to take off it, or to give an account of their own. */
export function MemberListUpdate({ member, onClose, onSaved }: Ways & { member: MemberRecord }) {
  const { id_user } = useAppState(({ user }) => user.data)
  const height = useSheetHeight()
  // Neither button asks first, and a double tap on a member's card ends on them.
  const isSettled = useIsSettled()
  const relations = useRelations()
  const form = useForm({
    name: { value: member.name },
    email: { value: member.email },
    mobile_no: { value: member.mobile_no },
    gender: { value: member.gender },
    relation: {},
    photo: { value: heldPhoto(member) },
  })
  // The record names its relation in words, and the list that has their ids may arrive after it.
  const held = relations.list.find(({ name }) => name === member.relation)
  // A picked relation wins; until then the id of the recorded one stands in. If the record's
  // relation has id 3 in the list, the value is "3", and while the list is missing or has no such
  // name it is empty. Being worked out at each render, it fills itself in when the list arrives.
  const values = { ...form.values, relation: form.values.relation || String(held?.id ?? '') }

  // Unchanged values are marked as trusted, but an empty mobile number is not, even if the record
  // has none either. The hint about file kinds is left out when the member already has an image.
  const fields: FieldTable<MemberValues> = {
    name: {
      ...memberFields.name,
      rules: { isRequired: true, minLengthLetter: 3 },
      isTrusted: values.name === member.name,
    },
    email: { ...memberFields.email, isTrusted: values.email === member.email },
    mobile_no: {
      ...memberFields.mobile_no,
      isTrusted: values.mobile_no !== '' && values.mobile_no === member.mobile_no,
    },
    gender: memberFields.gender,
    relation: { ...relations.row, label: 'Relationship' },
    photo: uploadsRow({
      label: 'Upload Image',
      buttonTitle: 'UPLOAD Image',
      hint: member.image == null ? 'Only GIF, JPG and PNG files are allowed' : undefined,
    }),
  }

  const id_member = member.id_property_members
  const update = useSave(updateMemberList, { saved: 'Record Updated Successfully', onSaved })
  const remove = useSave(deleteMember, { saved: 'Saved!!', onSaved })
  // The message shown after a success is the one in the server's own reply.
  const login = useSubmit(createLogin, {
    success: (reply) => ({ title: 'Success', message: verdictOf(reply).msg }),
    failure: { message: 'Something went wrong !!' },
  })

  // The sheet needs the completed values: with those of the form alone, an untouched relation
  // would look empty. Create Login checks the same values before sending, though none of them is
  // sent, and marks all fields as touched if something is missing. Delete does not look at the
  // form.
  return (
    <FormSheet
      title="Update Member"
      action="Update"
      form={{ ...form, values }}
      onSubmit={() => update({ id_member, ...memberBody(values, relations.idOf(values.relation)) })}
      {...{ fields, height, onClose }}
    >
      <View style={styles.buttons}>
        <KeldButton
          active
          title="Create Login"
          disabled={!isSettled}
          onPress={() => (isComplete(fields, values) ? login.send({ id_member, id_user }) : form.touchAll())}
          parentStyle={styles.button}
        />
        <KeldButton
          title="Delete"
          disabled={!isSettled}
          onPress={() => remove({ id_member, id_user })}
          parentStyle={styles.button}
        />
      </View>
    </FormSheet>
  )
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, paddingHorizontal: 8 },
})
