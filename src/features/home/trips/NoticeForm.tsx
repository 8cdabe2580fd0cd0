/*
 * Shows and sends the notice for both new and postponed trips; the caller gives the times, the
 * units, the known values and the call to send with. The values are put together afresh on each
 * render from blanks, known values and typed ones, and the same merged set feeds the fields, the
 * check for completeness and the body that is sent. An accepted notice calls `getHolidayback` and
 * closes the screen, while any other outcome leaves the form as it was filled in.
 */
import { StyleSheet, View } from 'react-native'
import { sameId, type Fields, type UnitRecord } from '@/core/records'
import type { Read } from '@/core/shapes'
import { useAppState, type Thunk } from '@/core/store'
import { validation, type Rules } from '@/core/validation'
import type { Outcome } from '@/server/call'
import { isGranted } from '@/server/words'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { mustGive } from '@/ui/forms/commonRows'
import { showFirstFault } from '@/ui/forms/FieldScroll'
import { FormFields, isComplete, type FieldTable, type Form } from '@/ui/forms/FormFields'
import { FormScroll } from '@/ui/forms/FormScroll'
import { useForm } from '@/ui/hooks/useForm'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { useClose } from '@/ui/navigation/useClose'
import { useParams } from '@/ui/navigation/useParams'
import { TopBar } from '@/ui/TopBar'
import { bareId, type PlannedTrip } from './answers'
import { bodyOf, noNotice, type Notice } from './notice'

const wording = {
  new: {
    title: 'Inform Community manager',
    name: 'Emergency Contact Name',
    email: 'Emergency Contact Email Id',
    notes: 'Notes',
    done: 'Your Out of Home dates have been set successfully',
  },
  postponed: {
    title: 'Inform community manager',
    name: 'Emergency contact Name',
    email: 'Emergency contact Email Id',
    notes: 'Notes (optional)',
    done: 'Your Out of Home dates have been Updated successfully',
  },
}

const idLength = 15
/**
 * Judges a mobile that came from the server and was not typed here. One such as 0502223344, with
 * ten digits, lies within the 7 to 13 allowed.
 */
const storedMobile: Rules = { isRequired: true, phone: true, minLengthDigit: 7, maxLengthDigit: 13 }

interface NoticeFormProps {
  /** The contact of a postponed trip goes as it stands: there the server alone judges it. */
  trip: 'new' | 'postponed'
  times: Read<typeof PlannedTrip>
  units: readonly UnitRecord[]
  /** What a field holds as long as the user has not touched it. It may come late. */
  known: Partial<Notice>
  send: (body: Fields) => Thunk<Promise<Outcome>>
}

/** The screen that tells the manager which unit will stand empty, and whom to call meanwhile. */
export function NoticeForm({ trip, times, units, known, send }: NoticeFormProps) {
  // Set by the trip sheet when it opens either form. It can be absent, hence the optional call in
  // `submit`.
  const { getHolidayback } = useParams<{ getHolidayback: (tab: number) => void }>()
  const close = useClose()
  const id_user = useAppState(({ user }) => user.data.id_user)
  const words = wording[trip]
  const isNew = trip === 'new'
  const notice = useSubmit(send, { accepts: isGranted, success: () => ({ message: words.done }) })

  const typed = useForm({ unitId: {}, name: {}, email: {}, mobile: {}, emirite: {}, notes: {} })
  // Names the fields that the user has touched. Only these take their value from `typed`, so an
  // untouched one does not cover a known value with its own blank.
  const entered = (Object.keys(noNotice) as (keyof Notice)[]).filter((name) => typed.field(name).touched)
  // Later sources win: blanks, then `known`, then what was typed. If "Salem" arrives after "Ana
  // Fernandes" was typed, the name stays "Ana Fernandes", while an untouched mobile takes the
  // stored number.
  const values = { ...noNotice, ...known }
  for (const name of entered) values[name] = typed.values[name]

  // The unit shows its fault as soon as any field is touched. The others do so once touched
  // themselves, or when their value was known beforehand; on a postponed trip, that second reason
  // holds for the mobile alone.
  const showsFault = (name: keyof Notice) => {
    if (name === 'unitId') return entered.length > 0
    return entered.includes(name) || (name in known && (isNew || name === 'mobile'))
  }
  // The fields get the merged values and this wider sense of "touched", but changes still go to
  // `typed`.
  const form: Form<Notice> = { ...typed, values, field: (name) => ({ touched: showsFault(name) }) }

  // Ends with the first touch of the mobile field. From then on the stored number's rules no
  // longer apply and the typed one is judged as a phone field with a required value.
  const isStoredMobile = isNew && !entered.includes('mobile')
  const fields: FieldTable<Notice> = {
    unitId: {
      kind: 'choice',
      label: 'Unit Number',
      options: units.map(({ id_property, unit_name }) => ({ value: String(id_property), title: unit_name })),
      ...mustGive,
    },
    name: {
      kind: 'text',
      label: words.name,
      autoCapitalize: 'words',
      rules: { isRequired: true, minLengthLetter: 3, onlyAlpha: true },
      isTrusted: !isNew,
    },
    email: {
      kind: 'text',
      label: words.email,
      asterisk: true,
      keyboardType: 'email-address',
      autoCapitalize: 'none',
      rules: { isEmail: true },
      isTrusted: !isNew,
    },
    mobile: {
      kind: 'phone',
      label: 'Emergency Contact Mobile No',
      rules: isStoredMobile ? storedMobile : { isRequired: true },
      isTrusted: isStoredMobile && validation(values.mobile, storedMobile).isValid,
      errorText: 'Please enter valid phone number',
    },
    emirite: {
      kind: 'text',
      label: 'Emergency Contact Emirates ID',
      keyboardType: 'numeric',
      rules: { isRequired: true, minLengthLetter: idLength, maxLengthLetter: 20 },
      // Cut by the field itself, one that is pasted with its dashes would lose its last digits.
      also: (written) => ({ emirite: bareId(written).slice(0, idLength) }),
    },
    notes: { kind: 'text', label: words.notes, multiline: true },
  }

  // On a new trip the button stays disabled until the fields are complete. On a postponed one it
  // is always enabled, so a missing unit is caught here.
  const submit = async () => {
    // `values.unitId` is text, while a unit's own id may be a number, so they are compared with
    // `sameId`.
    const unit = units.find(({ id_property }) => sameId(id_property, values.unitId))
    if (!unit) {
      // Writing the blank back makes the unit count as touched, which lets `showsFault` reveal its
      // fault before the form moves to it.
      typed.change({ unitId: '' })
      return showFirstFault()
    }
    const { ok } = await notice.send(bodyOf(id_user, unit, times, values))
    if (!ok) return
    // The sheet is told before this screen closes, so its list is already being loaded again when
    // the user returns to it.
    getHolidayback?.(1)
    close()
  }

  return (
    <View style={styles.screen}>
      <TopBar title={words.title} />
      <FormScroll>
        <FormFields form={form} fields={fields} />
        <KeldButton
          title="Submit"
          active
          disabled={isNew && !isComplete(fields, values)}
          onPress={() => void submit()}
          parentStyle={styles.submit}
        />
      </FormScroll>
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 }, submit: { marginTop: 8 } })
