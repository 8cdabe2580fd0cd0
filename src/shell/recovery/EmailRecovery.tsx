/*
 * Collects a unit, a user type, personal details and two uploads, and sends them as one request.
 * useForm holds the values and their validity, but two checks live outside it: whether the phone
 * number is well formed, and whether the address already belongs to another account. isComplete
 * joins them all; it fades the Submit action and also stops an early press. A complete form passes
 * the captcha, requestOf flattens it into the body, and a successful answer closes the screen.
 */
import { useRef, useState, type ComponentRef, type ReactNode } from 'react'
import { Platform, StyleSheet, View, type TextInput } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark'
import { logMilestone } from '@/platform/attribution'
import { detectMimeType } from '@/core/files'
import { settings } from '@/core/settings'
import { theme } from '@/core/theme'
import { direct } from '@/server/call'
import { emailRecoveryApi } from '@/server/requests/signIn'
import { BarAction } from '@/ui/buttons/BarAction'
import { CustomText } from '@/ui/CustomText'
import { showResult } from '@/ui/dialogs/showResult'
import { ErrorText } from '@/ui/forms/ErrorText'
import { FieldLabel } from '@/ui/forms/FieldLabel'
import { FormScroll } from '@/ui/forms/FormScroll'
import { InputText } from '@/ui/forms/InputText'
import { PhoneNumberInput } from '@/ui/forms/PhoneNumberInput'
import { isPhoneNumber } from '@/ui/forms/phoneNumber'
import { ServiceRadio } from '@/ui/forms/RadioRow'
import { useForm, type FormValues } from '@/ui/hooks/useForm'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { TopBar } from '@/ui/TopBar'
import { Touch } from '@/ui/Touch'
import { UploadWidgetV2 } from '@/ui/uploads/UploadWidgetV2'
import { solveCaptcha } from '../captcha/solveCaptcha'
import { MoveInComponent } from '@/flows/place/MoveInComponent'
import { UnitDetailsModal, type UnitChoice } from '@/flows/place/UnitDetailsModal'
import { emailTaken, useTakenEmail } from './useTakenEmail'

/**
 * The first word of a pair is what the form stores and the request carries as user_type. 'tenant'
 * also decides the title of the contract upload and which row explains itself, so a changed word
 * has to change there too.
 */
const userTypes = [
  ['tenant', 'I am a Tenant'],
  ['owner', 'I am an Owner'],
] as const
const tenant = {
  title: 'Tenant',
  message: 'A Tenant is the person/entity who signs the lease agreement.',
}
const fileHint = 'Only PDF, GIF, JPG, and PNG files are allowed'
const contractNote =
  'Copy of the Valid Tenancy Contract. In the absence of a tenancy contract, the occupier must provide an authorization letter from the landlord / legal tenant.'

const isRequired = { rules: { isRequired: true } }
/**
 * contact carries no rule, so the form's valid says nothing about it; isComplete adds
 * isPhoneNumber for that. The unit and both files start at null, and the casts widen them to what
 * they hold later.
 */
const fields = {
  unit: { ...isRequired, value: null as UnitChoice | null },
  user_type: isRequired,
  name: { rules: { isRequired: true, minLengthLetter: 3, isName: true } },
  email: { rules: { isEmail: true } },
  contact: {},
  idProof: { ...isRequired, value: null as string | null },
  contract: { ...isRequired, value: null as string | null },
}

const recoverEmail = direct(emailRecoveryApi)

/** The server tells a document from a picture by its name. */
const attachment = (field: string, name: string, content: string | null) => ({
  [field]: content,
  [`${field}_name`]: `${name}.${detectMimeType(content) === 'application/pdf' ? 'pdf' : 'png'}`,
})

/**
 * Turns the form into the flat body that the server expects. Each upload becomes two fields: a PDF
 * as idProof gives file_attachment with the content and file_attachment_name 'idProof.pdf', while
 * a file of another type is named 'idProof.png'. The ids of the unit are optional here because the
 * type allows null, though submit does not get this far with an invalid form.
 */
const requestOf = ({
  unit,
  name,
  email,
  contact,
  idProof,
  contract,
  user_type,
}: FormValues<typeof fields>) => ({
  id_community: unit?.id_community,
  id_precinct: unit?.id_precinct,
  id_unit: unit?.id_unit,
  name,
  email,
  contact,
  ...attachment('file_attachment', 'idProof', idProof),
  ...attachment('file_attachment_2', 'contract', contract),
  id_service_category: 34,
  status: 57,
  user_type,
  login_source: Platform.OS,
  loginhistory_id: 0,
})

/** Asks the management to put another e-mail address on an account whose own is lost. */
export default function EmailRecovery() {
  const { goBack } = useNavigation()
  const { values, valid, errors, field, change, clear, touchAll } = useForm(fields)
  // isTaken is read while drawing; the rest stays together as otherAccount, to ask about an
  // address and to drop the answer.
  const { isTaken, ...otherAccount } = useTakenEmail()
  const [isChoosingUnit, setIsChoosingUnit] = useState(false)
  // These two refs let the keyboard's next key lead from the name to the e-mail and on to the
  // phone number.
  const emailField = useRef<ComponentRef<typeof TextInput>>(null)
  const phoneField = useRef<ComponentRef<typeof PhoneNumberInput>>(null)
  const { send } = useSubmit(recoverEmail, {
    success: () => ({ title: 'Success', message: 'Success' }),
    failure: { title: 'Fail' },
  })

  const email = field('email')
  const contact = field('contact')
  const hasPhone = isPhoneNumber(values.contact)
  // Three conditions have to hold: the rules in fields, the phone number they leave out, and an
  // address that is not known to be taken.
  const isComplete = valid && hasPhone && !isTaken

  // The last answer was about the old text, so it is dropped with the first keystroke; otherwise a
  // corrected address would still be marked as taken.
  const changeEmail = (text: string) => {
    otherAccount.forget()
    change({ email: text })
  }
  // Runs when the field loses focus. A malformed address is not asked about, and the unit's id
  // goes along, undefined while none is chosen.
  const checkEmail = () => email.valid && otherAccount.check(values.email, values.unit?.id_unit)

  // Receives the choice from the modal. It has to hide the modal as well, because closeModal is a
  // separate callback.
  const chooseUnit = (unit: UnitChoice) => {
    setIsChoosingUnit(false)
    change({ unit })
    // Whether an address is free depends on the unit, so it is asked for again.
    otherAccount.forget()
    clear('email')
  }

  const submit = async () => {
    // An early press marks the fields as touched, which brings out the errors that stay hidden
    // until then.
    if (!isComplete) return touchAll()
    // The captcha comes after the check of the form, so nobody solves one for a form that cannot
    // be sent. If it is not solved, the form stays as it is.
    if (!(await solveCaptcha())) return
    // The request is started here and awaited two lines below, so the milestone is logged while it
    // is under way and does not depend on the answer.
    const sending = send(requestOf(values))
    logMilestone(settings.attribution.emailReEntered)
    // After a failure the screen stays open with its values, ready for another try.
    if ((await sending).ok) goBack()
  }

  /** What is missing, once it was touched. */
  const missing = (name: 'unit' | 'user_type' | 'idProof' | 'contract', message = errors[name]) => {
    // Gives false while there is nothing to report, otherwise the message. The uploads pass their
    // own text in place of the form's.
    const { touched, valid } = field(name)
    return touched && !valid && message
  }

  // In the e-mail field the order of props matters: valid, errorText and onChangeText come after
  // the spread of email and override it. Placed before it, they would lose to the field's own
  // props, the taken address would not be shown and typing would not drop the old answer. The
  // phone field counts as valid until it is touched, so no error greets the user.
  return (
    <View style={styles.screen}>
      <TopBar title="Recover Email">
        <BarAction onPress={submit} faded={!isComplete}>
          Submit
        </BarAction>
      </TopBar>
      <FormScroll contentContainerStyle={styles.form}>
        <Section title="Unit Details " error={missing('unit')}>
          <MoveInComponent
            community_name={values.unit?.community_name ?? 'Select Community'}
            community_id={values.unit?.unit_name ?? 'Unit Number'}
            onTapMoveInComponent={() => setIsChoosingUnit(true)}
            inValid={Boolean(missing('unit'))}
          />
        </Section>

        <Section title="User Details" error={missing('user_type')}>
          <View role="radiogroup" aria-label="User Details">
            <UserType value={values.user_type} onChange={(user_type) => change({ user_type })} />
          </View>
        </Section>

        <View style={styles.fields}>
          <InputText
            label="Name"
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => emailField.current?.focus()}
            {...field('name')}
          />
          <InputText
            ref={emailField}
            label="Email"
            keyboardType="email-address"
            autoCapitalize="none"
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => phoneField.current?.focus()}
            onBlur={checkEmail}
            {...email}
            valid={email.valid && !isTaken}
            errorText={isTaken ? emailTaken : email.errorText}
            onChangeText={changeEmail}
          />
          <PhoneNumberInput
            ref={phoneField}
            label="Contact Number"
            value={contact.value}
            onChangeText={(number) => change({ contact: number })}
            touched={contact.touched}
            valid={!contact.touched || hasPhone}
            errorText="Please enter valid phone number"
          />
        </View>

        <Section title="ID Proof/s " hint={fileHint} error={missing('idProof', 'Please upload ID Proof.')}>
          <FileUpload title="UPLOAD UAE ID / PASSPORT" onChange={(idProof) => change({ idProof })} />
        </Section>

        <Section
          title="Contract / Agreement Copy "
          hint={fileHint}
          error={missing('contract', 'Please upload tenancy contract.')}
        >
          <CustomText look="body" style={styles.note}>
            {contractNote}
          </CustomText>
          <FileUpload
            title={values.user_type === 'tenant' ? 'Tenancy Contract' : 'Title Deed'}
            onChange={(contract) => change({ contract })}
          />
        </Section>
      </FormScroll>
      <UnitDetailsModal
        isVisible={isChoosingUnit}
        closeModal={() => setIsChoosingUnit(false)}
        parentCallback={chooseUnit}
        pmUnits
      />
    </View>
  )
}

interface SectionProps {
  title: string
  /**
   * Takes false as well, since missing answers with it when all is well.
   */
  error?: string | false
  hint?: string
  children: ReactNode
}

/**
 * The asterisk is fixed, which suits the sections above: each stands for a required field. Spaces
 * at the end of a title are trimmed before it is drawn.
 */
const Section = ({ title, error, hint, children }: SectionProps) => (
  <View style={styles.section}>
    <FieldLabel asterisk>{title.trim()}</FieldLabel>
    {children}
    {error && <ErrorText>{error}</ErrorText>}
    {hint && (
      <CustomText look="body2" style={styles.hint}>
        {hint}
      </CustomText>
    )}
  </View>
)

/**
 * Returns a bare list of rows, so the radiogroup role and its label have to come from the View
 * around it. The question mark is a button of its own beside the radio, so pressing it explains
 * the word without choosing it.
 */
const UserType = ({ value, onChange }: { value: string; onChange: (type: string) => void }) =>
  userTypes.map(([id, title]) => (
    <View key={id} style={styles.row}>
      <ServiceRadio title={title} value={id === value} change={() => onChange(id)} />
      {id === 'tenant' && (
        <Touch
          onPress={() => showResult({ icon: 'info', ...tenant })}
          accessibilityLabel="What is a tenant?"
          hitSlop={12}
        >
          <CircleQuestionMark size={18} color={theme.colors.lightGray2} />
        </Touch>
      )}
    </View>
  ))

/**
 * With multiple off, an update is taken as the content of one file or null, and goes into the form
 * unchanged.
 */
const FileUpload = ({ title, onChange }: { title: string; onChange: (content: string | null) => void }) => (
  <UploadWidgetV2 multiple={false} buttonTitle={title} onImagesUpdate={onChange} />
)

/**
 * The form's gap of 28 shrinks around the inputs to 28 - 14 = 14 above and 28 - 16 = 12 below.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  form: { gap: 28 },
  section: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  // They bring room of their own above and below.
  fields: { marginTop: -14, marginBottom: -16 },
  note: { lineHeight: 20 },
  hint: { color: theme.colors.lightGray2 },
})
