import { useState, type ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import FileText from 'lucide-react-native/icons/file-text'
import House from 'lucide-react-native/icons/house'
import { theme } from '@/core/theme'
import { BlueButton } from './buttons/BlueButton'
import { KeldButton } from './buttons/KeldButton'
import { LinkButton } from './buttons/LinkButton'
import { TmButtonBright } from './buttons/TmButtonBright'
import { Card } from './cards/Card'
import { CommunityUtilityButton } from './cards/CommunityUtilityButton'
import { DocumentCard } from './cards/DocumentCard'
import { GraphAccountSummury } from './cards/GraphAccountSummury'
import { NoData } from './cards/NoData'
import { RequestButton } from './cards/RequestButton'
import { SwitchTab } from './cards/SwitchTab'
import { MarkedCalendar } from './calendar/MarkedCalendar'
import { CustomText } from './CustomText'
import { DetailRows } from './DetailRows'
import { AlertPopModel } from './dialogs/AlertPopModel'
import { ConfirmationModal } from './dialogs/ConfirmationModal'
import { FailurePopUp } from './dialogs/FailurePopUp'
import { GeneralModal } from './dialogs/GeneralModal'
import { PopupModal } from './dialogs/PopupModal'
import { showAlert } from './dialogs/showAlert'
import { showResult } from './dialogs/showResult'
import { SuccessPopUp } from './dialogs/SuccessPopUp'
import { CheckBox, DisabledCheck } from './forms/CheckBox'
import { DateField } from './forms/DateField'
import { DateInput } from './forms/DateInput'
import { Documents, type DocumentFiles, type DocumentRow } from './forms/Documents'
import { InputText } from './forms/InputText'
import { Numaric } from './forms/Numaric'
import { OptionPicker } from './forms/OptionPicker'
import { PhoneNumberInput } from './forms/PhoneNumberInput'
import { RentalRadio, ServiceRadio } from './forms/RadioRow'
import { useForm } from './hooks/useForm'
import { Loader } from './Loader'
import { Sheet } from './sheets/Sheet'
import { TermsAndCondition } from './sheets/TermsAndCondition'

const nothing = () => undefined
const nationalities = ['Emirati', 'Indian', 'French', 'Filipino', 'Egyptian', 'British'].map((title, i) => ({
  title,
  value: i + 1,
  ...(i === 3 && { disabled: 'Not offered here' }),
}))
const terms =
  '<h5>House rules</h5><p>Quiet hours are from ten to seven.</p><ol><li>Pets on a lead</li><li>No parking on the lawn</li></ol>'

const Shelf = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={{ gap: 12, marginBottom: 28 }}>
    <CustomText look="headH5" role="heading">
      {name}
    </CustomText>
    {children}
  </View>
)

const papers: DocumentRow<'passport' | 'lease'>[] = [
  { key: 'passport', title: 'Passport copy', required: true, limit: 2_000_000 },
  { key: 'lease', title: 'Tenancy contract', note: 'Only PDF, JPG, and PNG files are allowed' },
]

type Shown = 'sheet' | 'terms' | 'question' | 'success' | 'failure' | 'general' | 'accept' | 'notice' | null

/** Every piece of the kit on one page, to look at while working on it. */
export function KitPage() {
  const form = useForm({
    name: { rules: { isRequired: true, isName: true } },
    email: { rules: { isEmail: true }, value: 'sara@' },
    phone: { value: '+971501234567' },
    day: { rules: { isRequired: true } },
    papers: { value: {} as DocumentFiles<'passport' | 'lease'> },
    nationality: { rules: { isRequired: true }, value: null as number | null },
    people: { value: 2 as number },
    tab: { value: 1 as number },
    terms: { value: true as boolean },
  })
  const { values, change, field } = form
  const [shown, setShown] = useState<Shown>(null)
  const hide = () => setShown(null)
  const open = (what: NonNullable<Shown>) => (
    <KeldButton key={what} title={what} onPress={() => setShown(what)} />
  )

  return (
    <ScrollView style={{ backgroundColor: theme.colors.white }} contentContainerStyle={{ padding: 20 }}>
      <Shelf name="Buttons">
        <KeldButton
          title="Submit"
          active
          onPress={() => void showResult({ title: 'Done', message: 'We have your request.' })}
        />
        <KeldButton
          title="Cancel"
          onPress={() =>
            void showAlert({ title: 'Logout Alert', message: 'Leave?', buttons: ['Cancel', 'logout'] })
          }
        />
        <KeldButton title="Pay Now" active disabled disabledMessage="Nothing is due" />
        <TmButtonBright title="Login" onPress={nothing} />
        <TmButtonBright title="Register" inverted onPress={nothing} />
        <View style={{ flexDirection: 'row', gap: 10, alignItems: 'center' }}>
          <BlueButton title="GOING" blue onPress={nothing} />
          <BlueButton title="MAYBE" onPress={nothing} />
          <BlueButton title="NOT GOING" red onPress={nothing} />
          <LinkButton onPress={nothing}>Forgot?</LinkButton>
        </View>
      </Shelf>
      <Shelf name="Fields">
        <InputText label="Name" asterisk {...field('name')} />
        <InputText label="Email" {...field('email')} />
        <InputText label="Unit" value="Marina Heights 1204" editable={false} />
        <OptionPicker
          label="Nationality"
          liveSearch
          options={nationalities}
          value={values.nationality}
          onSelect={({ value }) => change({ nationality: value })}
        />
        <PhoneNumberInput label="Phone Number" {...field('phone')} />
        <DateField label="Move-in date" asterisk {...field('day')} />
        <DateInput label="Contract date" Date="2027-01-05" />
        <DateInput label="Move-out date" valid={false} errorText="This field is required" />
        <Numaric
          people="Adults"
          number={values.people}
          max={4}
          onIncrement={() => change({ people: Math.min(4, values.people + 1) })}
          onDecrement={() => change({ people: values.people - 1 })}
        />
        <View style={{ flexDirection: 'row', gap: 16 }}>
          <CheckBox label="Terms" active={values.terms} onChange={() => change({ terms: !values.terms })} />
          <DisabledCheck />
          <ServiceRadio title="Owner" value={values.terms} change={() => change({ terms: true })} />
          <RentalRadio name="Tenant" value={!values.terms} onPress={() => change({ terms: false })} />
        </View>
        <KeldButton title="Check the form" onPress={form.touchAll} />
      </Shelf>
      <Shelf name="Files and days">
        <Documents
          rows={papers}
          value={values.papers}
          onChange={(files) => change({ papers: files })}
          touched={!values.terms}
        />
        <MarkedCalendar minDate="2027-01-05" disabledWeekends={[{ days: 5 }]} onDayPress={nothing} />
      </Shelf>
      <Shelf name="Pop-ups and sheets">
        {(['sheet', 'terms', 'question', 'success', 'failure', 'general', 'accept', 'notice'] as const).map(
          open,
        )}
      </Shelf>
      <Shelf name="Cards">
        <SwitchTab
          value={[
            { id: 1, val: 'Services' },
            { id: 2, val: 'My requests' },
          ]}
          selected={values.tab}
          onChange={({ id }) => change({ tab: id })}
        />
        <RequestButton title="Report an Issue in Common Area" onPress={nothing} />
        <Card viewStyle={{ padding: 18 }}>
          <DetailRows
            rows={[
              ['Request', 'SR-10482'],
              ['Status', 'Open'],
              ['Community', 'Marina Heights'],
            ]}
          />
        </Card>
        <View style={{ flexDirection: 'row', gap: 20 }}>
          <CommunityUtilityButton
            icons={<House size={20} color={theme.colors.black} />}
            title="Services"
            onPress={nothing}
          />
          <CommunityUtilityButton
            icons={<House size={20} color={theme.colors.black} />}
            showTwoLine
            line1="Classes &"
            line2="Offerings"
            onPress={nothing}
          />
          <DocumentCard
            title="Community handbook 2027"
            size="1.2 MB"
            url="https://keldra.example/handbook.pdf"
            icon={<FileText color={theme.colors.red} />}
            color={theme.colors.lightRed}
          />
        </View>
        <GraphAccountSummury
          progressGraphData={0.26}
          total={26}
          Breakdown="Cleaning"
          Cost="1,250"
          color={theme.colors.lightGreen}
          backgroundStyle={{ backgroundColor: theme.colors.lightGreen }}
        />
        <NoData message="No Documents" height={260} />
        <Loader height={80} color={theme.colors.primary} />
      </Shelf>

      <Sheet
        open={shown === 'sheet'}
        onClose={hide}
        title="Filter"
        action={{ title: 'Apply', onPress: hide }}
      >
        <View style={{ padding: 20 }}>
          <InputText label="Search" {...field('name')} />
          <OptionPicker label="Nationality" options={nationalities} value={values.nationality} />
        </View>
      </Sheet>
      <TermsAndCondition isVisible={shown === 'terms'} closeModal={hide} data={terms} />
      <ConfirmationModal
        isVisible={shown === 'question'}
        closeModal={hide}
        modalTitle="Are you an existing customer?"
        buttonTitle1="Yes"
        onYesTapped={hide}
        buttonTitle3="No"
        ontryAgain={hide}
      />
      <SuccessPopUp
        isVisible={shown === 'success'}
        closeModal={hide}
        SuccessTitle="Success"
        SuccessMessage="Request added."
      />
      <FailurePopUp
        isVisible={shown === 'failure'}
        closeModal={hide}
        ErrorTitle="Error"
        ErrorMessage="SLOT IS TAKEN"
      />
      <GeneralModal
        isVisible={shown === 'general'}
        closeModal={hide}
        headerText="Tenancy Renewal Process"
        detailText="Please complete the renewal contract request."
        buttonText="Renew Now"
        navigateTo={hide}
        cancelText="Renew Later"
      />
      <PopupModal
        isVisible={shown === 'accept'}
        closeModal={hide}
        onTcTapped={() => setShown('terms')}
        onSubmitTapped={hide}
      />
      <AlertPopModel
        isVisible={shown === 'notice'}
        closeModal={hide}
        message="info"
        information="Your building takes no move-outs on Fridays."
      />
    </ScrollView>
  )
}
