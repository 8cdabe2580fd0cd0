/*
 * Builds the rows for the dates, appointments and files of a move, choosing them by the wizard's
 * mode and by earlier answers. Each render works out the limits of the dates and the faults from
 * the draft, and the checks of the rows just read those results. There is no useForm here: a form
 * object made by hand passes the draft and its change function to StepSheet, so Submit has nothing
 * to hand over and only closes the sheet.
 */
import { useState, type ComponentType, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { getTodaysDate } from '@/core/dates'
import { getAppFont, theme } from '@/core/theme'
import { MoveInDetails } from '@/flows/place/MoveInDetails'
import { BlueButton } from '@/ui/buttons/BlueButton'
import { CustomText } from '@/ui/CustomText'
import { ErrorText } from '@/ui/forms/ErrorText'
import { showFirstFault } from '@/ui/forms/FieldScroll'
import { FieldLabel } from '@/ui/forms/FieldLabel'
import type { FieldTable, Given } from '@/ui/forms/FormFields'
import type { UploadItem } from '@/ui/uploads/UploadItem'
import { Uploads } from '@/ui/uploads/Uploads'
import { asksForProofs, daysOf, occupancyFaults, withPeriod, type Appointment, type Draft } from '../draft'
import { fileHint } from '../fields'
import { appointmentText } from '../sections'
import { InspectionPicker, MoveInPicker, type PickerProps, type Schedule } from './AppointmentPicker'
import { StepSheet } from './StepSheet'

interface OccupancyDetailsProps extends Schedule {
  isVisible: boolean
  closeModal: () => void
  /** The wizard has found something missing, so the sheet says at once what. */
  isMarked: boolean
}

const question = 'Would you like to move in?'
/**
 * Keyed by field of the draft. StepSheet uses these names for missing fields that have no label of
 * their own, and the rows below show the same words. The dates are absent because their rows have
 * labels.
 */
const names = {
  inspection: 'Inspection Date',
  moveIn: 'Move-in Date & Time',
  proofs: 'ID Proofs',
  contracts: 'Contract / Agreement Copy',
}

const contractNote =
  'Copy of the Valid Tenancy Contract. In the absence of a tenancy contract, the occupier must provide an authorization letter from the landlord / legal tenant.'

/** The tenancy, the days of the move, and the papers. It writes straight into the draft: closing loses nothing. */
export function OccupancyDetails({ isVisible, closeModal, isMarked, ...schedule }: OccupancyDetailsProps) {
  const { draft, change, situation } = schedule
  const { mode, isManaged } = situation
  // Nothing sets this back to false, so after one refusal the remaining faults stay visible as
  // long as the sheet is mounted, also when it is closed and opened again.
  const [wasRefused, setWasRefused] = useState(false)

  const today = getTodaysDate()
  const days = daysOf(draft, mode, today)
  const faults = occupancyFaults(draft, situation)
  // Holds for register, within and addUnit, which get the dates and the contract; moveIn gets
  // neither.
  const hasTenancy = mode !== 'moveIn'
  // addUnit has a tenancy but gets no question, so its move-in row appears only if the draft
  // already says that wantsMoveIn is true.
  const asksToMove = mode === 'register' || mode === 'within'

  const appointment = (name: 'inspection' | 'moveIn', Picker: ComponentType<PickerProps>) => ({
    check: () => faults[name],
    show: (given: Given<Appointment | null>) => (
      <AppointmentField {...given} label={names[name]} Picker={Picker} schedule={schedule} />
    ),
  })
  const fields: FieldTable<Draft> = {
    wantsMoveIn: asksToMove && {
      show: (given) => <MoveInQuestion {...given} />,
      // NO takes the move-in row away, so an appointment chosen before has to leave the draft as
      // well, or it would stay there unseen. YES changes nothing else.
      also: (wantsMoveIn) => (wantsMoveIn ? {} : { moveIn: null }),
    },
    startDate: hasTenancy && {
      above: asksToMove && <Heading>Occupancy Details</Heading>,
      kind: 'date',
      label: 'Start Date',
      title: 'Tenancy Start Date',
      asterisk: true,
      ...days.start,
      // Without a day of its own a calendar opens at today, not a year ago.
      showCurrentDate: Boolean(draft.startDate),
      check: () => faults.startDate,
      // The draft still holds the old start at this point, so the new day is passed by itself,
      // together with the unchanged end.
      also: (day) => withPeriod(draft, day, draft.endDate),
    },
    endDate: hasTenancy && {
      kind: 'date',
      label: 'End Date',
      title: 'Tenancy End Date',
      asterisk: true,
      ...days.end,
      showCurrentDate: Boolean(draft.endDate) || draft.startDate > today,
      check: () => faults.endDate,
      also: (day) => withPeriod(draft, draft.startDate, day),
    },
    inspection: Boolean(isManaged) && appointment('inspection', InspectionPicker),
    moveIn: (!hasTenancy || draft.wantsMoveIn === true) && appointment('moveIn', MoveInPicker),
    sharesSlot: asksToMove && { kind: 'tick', label: 'Yes, I am willing to share my slot for 30 minutes' },
    proofs: asksForProofs(situation) && {
      above: <Heading>Required Documents</Heading>,
      check: () => faults.proofs,
      show: (given) => (
        <FilesField
          {...given}
          label={hasTenancy ? names.proofs : 'ID Proof/s'}
          button="UPLOAD UAE ID / PASSPORT"
        />
      ),
    },
    contracts: hasTenancy && {
      check: () => faults.contracts,
      show: (given) => (
        <FilesField
          {...given}
          label={names.contracts}
          note={contractNote}
          button="UPLOAD CONTRACT / AGREEMENT COPY"
          multiple={mode !== 'within'}
        />
      ),
    },
  }

  // StepSheet wraps this function: its own flag opens the banner that names what is missing, while
  // the flag set here makes the rows show their faults.
  const touchAll = () => {
    setWasRefused(true)
    showFirstFault()
    return false
  }
  // Takes no field name, since this form keeps no record of which row was visited: either all rows
  // count as touched or none does.
  const field = () => ({ touched: isMarked || wasRefused })
  return (
    <StepSheet
      {...{ isVisible, closeModal, isMarked, fields, names }}
      parentCallback={closeModal}
      title="Occupancy Details"
      open={asksToMove && draft.wantsMoveIn === null ? [question] : undefined}
      action="Submit"
      form={{ values: draft, change, fill: change, touchAll, field }}
    />
  )
}

const Heading = ({ children }: { children: ReactNode }) => (
  <CustomText look="headH6" role="heading" style={styles.heading}>
    {children}
  </CustomText>
)

/**
 * Needs both: a fault in a row that is not yet touched stays silent, and a touched row without a
 * text shows nothing.
 */
const Fault = ({ touched, errorText }: Pick<Given<unknown>, 'touched' | 'errorText'>) =>
  touched && errorText ? <ErrorText>{errorText}</ErrorText> : null

/** Whoever gives no answer only registers, so the reminder holds nobody back. */
const MoveInQuestion = ({ value, onChangeText, touched }: Given<boolean | null>) => (
  <View style={styles.field}>
    <FieldLabel>{question}</FieldLabel>
    <View style={styles.answers}>
      {[true, false].map((answer) => (
        <BlueButton
          key={String(answer)}
          title={answer ? 'YES' : 'NO'}
          blue={value === answer}
          onPress={() => onChangeText(answer)}
          ViewStyle={styles.answer}
        />
      ))}
    </View>
    <Fault touched={touched && value === null} errorText="Please select either one options" />
  </View>
)

interface AppointmentFieldProps extends Given<Appointment | null> {
  label: string
  Picker: ComponentType<PickerProps>
  schedule: Schedule
}

/**
 * The picker is given the schedule and not onChangeText, so a chosen appointment comes back
 * through the draft as value. It is mounted only while isPicking is true and so starts afresh each
 * time it is opened.
 */
function AppointmentField({ label, Picker, schedule, value, touched, errorText }: AppointmentFieldProps) {
  const [isPicking, setIsPicking] = useState(false)
  return (
    <View style={styles.field}>
      <MoveInDetails
        info={label}
        asterisk
        body={value && <CustomText look="headH6">{appointmentText(value)}</CustomText>}
        inValid={touched && Boolean(errorText)}
        onPress={() => setIsPicking(true)}
      />
      <Fault {...{ touched, errorText }} />
      {isPicking && <Picker {...schedule} onClose={() => setIsPicking(false)} />}
    </View>
  )
}

interface FilesFieldProps extends Given<UploadItem[]> {
  label: string
  note?: string
  button: string
  /**
   * Counts as true when left out; the contract row passes false in mode within, where one copy is
   * enough.
   */
  multiple?: boolean
}

const FilesField = ({
  label,
  note,
  button,
  multiple = true,
  value,
  onChangeText,
  ...fault
}: FilesFieldProps) => (
  <View role="group" aria-label={label} style={styles.field}>
    <FieldLabel asterisk>{label}</FieldLabel>
    {note && (
      <CustomText look="body2" style={styles.note}>
        {note}
      </CustomText>
    )}
    <Uploads
      items={value}
      onChange={onChangeText}
      multiple={multiple}
      multipleLimit={5}
      buttonTitle={button}
    />
    <Fault {...fault} />
    <CustomText look="body2" style={styles.hint}>
      {fileHint}
    </CustomText>
  </View>
)

const styles = StyleSheet.create({
  heading: { marginTop: 4, marginBottom: 10, ...getAppFont('SemiBold') },
  field: { gap: 8, marginBottom: 18 },
  answers: { flexDirection: 'row', gap: 12 },
  answer: { width: 80, minHeight: 40, borderRadius: 20 },
  note: { lineHeight: 17 },
  hint: { color: theme.colors.lightGray2 },
})
