/*
 * Lets the user edit the profile, in two stages. While there are no current details, a sheet of
 * the same title and height shows a loader or a button to load again; once there are, DetailsForm
 * takes over. It starts its fields from the details, compares with them to tell what is unchanged,
 * and sends names, phone, occupation and nationality together. After a save it updates the stored
 * sign-in record and tells the opener.
 */
import { useAppDispatch, useAppState } from '@/core/store'
import { updateprofileAction } from '@/server/actions/profile'
import { saveUserData } from '@/server/actions/storedRecord'
import { FormSheet } from '@/ui/forms/FormSheet'
import { PhoneNumberInput } from '@/ui/forms/PhoneNumberInput'
import { useForm } from '@/ui/hooks/useForm'
import type { Load } from '@/ui/hooks/useLoad'
import { Loader } from '@/ui/Loader'
import { Sheet } from '@/ui/sheets/Sheet'
import { TryAgain } from '@/ui/TryAgain'
import { useNationalities } from '../useOptions'
import { useSave, type Ways } from '../useSave'
import { useSheetHeight } from '../useSheetHeight'
import { canChangePhone, currentOf, type Details } from './details'

const title = 'My Details'

/** The form begins once there is something to fill it with. */
export function MyDetails({ load, ...ways }: Ways & { load: Load<Details> }) {
  const height = useSheetHeight()
  const details = currentOf(load)
  // DetailsForm is a component of its own because its hooks read the user's fields on the first
  // render. It must not be mounted before details exist.
  if (details) return <DetailsForm details={details} {...ways} />
  return (
    <Sheet open title={title} onClose={ways.onClose} height={height}>
      {load.loading ? <Loader /> : <TryAgain onPress={load.reload} />}
    </Sheet>
  )
}

function DetailsForm({ details, onClose, onSaved }: Ways & { details: Details }) {
  const dispatch = useAppDispatch()
  const signedIn = useAppState(({ user }) => user.data)
  const height = useSheetHeight()
  const nationalities = useNationalities()
  const { user } = details
  const form = useForm({
    first_name: { value: user.first_name },
    last_name: { value: user.last_name },
    email: { value: user.email },
    phone: { value: user.phone },
    occupation: { value: user.occupation },
    nationality: { value: user.nationality },
  })
  const { first_name, last_name, phone, nationality } = form.values
  // Email and occupation are missing here because their fields cannot be edited. Update stays
  // disabled until one of these four is touched.
  const isEdited = (['first_name', 'last_name', 'phone', 'nationality'] as const).some(
    (name) => form.field(name).touched,
  )

  const save = useSave(updateprofileAction, {
    saved: 'Profile updated successfully',
    // The spread keeps the rest of the record, such as id_user, and replaces three fields. The
    // dispatch is not awaited, so onSaved runs without waiting for its result.
    onSaved: () => {
      // The app greets, and fills its forms, from the record of the sign-in.
      void dispatch(saveUserData({ ...signedIn, first_name, last_name, phone }))
      onSaved()
    },
  })
  // Occupation goes back as it was loaded, and email is not sent. The form's nationality is passed
  // through idOf first, because the request carries an id.
  const update = () =>
    save({
      id_user: signedIn.id_user,
      first_name,
      last_name,
      occupation: user.occupation,
      phone,
      nationality: nationalities.idOf(nationality),
    })

  // Both names share these rules. Each field also marks a value equal to the loaded one as
  // trusted: a loaded "Omar" still reading "Omar" is marked, "Om" is not.
  const nameRules = { isRequired: true, minLengthLetter: 3, isName: true }
  return (
    <FormSheet
      {...{ title, form, height, onClose }}
      action="Update"
      disabled={!isEdited}
      onSubmit={update}
      fields={{
        first_name: {
          kind: 'text',
          label: 'First Name',
          rules: nameRules,
          isTrusted: first_name === user.first_name,
        },
        last_name: {
          kind: 'text',
          label: 'Last Name',
          asterisk: false,
          rules: nameRules,
          // Not everybody has one.
          isTrusted: !last_name || last_name === user.last_name,
        },
        email: { kind: 'text', label: 'Registered Email', editable: false },
        phone: {
          rules: { phone: true },
          isTrusted: phone === user.phone,
          // When canChangePhone says no, the input is disabled but the phone is still sent, with
          // the value it was loaded with.
          show: (field) => (
            <PhoneNumberInput {...field} label="Contact Number" disabled={!canChangePhone(details)} />
          ),
        },
        occupation: { kind: 'text', label: 'Occupation', editable: false },
        nationality: {
          ...nationalities.row,
          label: 'Nationality',
          liveSearch: true,
          startText: 'Search Nationality',
        },
      }}
    />
  )
}
