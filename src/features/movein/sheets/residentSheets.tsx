/*
 * Collects the first and the second resident in two sheets that share useResident for the email
 * check, the occupation list and the handing over. On submit StepSheet calls done, which for a
 * resident who gets an account waits for the verdict on the address before it calls
 * parentCallback. The first resident gets one unless account is given, the second if ticked as
 * primary contact. With any verdict but success parentCallback is not called, and confirm has told
 * the user why.
 */
import { useRef } from 'react'
import { View } from 'react-native'
import type { Id } from '@/core/shapes'
import { tenantEmailValidationApi } from '@/server/requests/signIn'
import { emailRow, mustGive } from '@/ui/forms/commonRows'
import { ErrorText } from '@/ui/forms/ErrorText'
import { FieldLabel } from '@/ui/forms/FieldLabel'
import type { Given } from '@/ui/forms/FormFields'
import { useForm } from '@/ui/hooks/useForm'
import type { Contact, Draft, WizardUserType } from '../draft'
import { ExplainedRadio } from '../ExplainedRadio'
import { nameRules, phoneRow, plainNameRules, poBoxRow, type NationalityRow } from '../fields'
import { useEmailCheck } from '../useEmailCheck'
import { OccupationList } from './OccupationList'
import { StepSheet, type Step } from './StepSheet'

/**
 * The id is what the form stores. OCCUPIER is also written out in ResidentInput as the choice for
 * an occupant, so the two have to stay the same.
 */
const ResidentialStatus = [
  {
    id: 'TENANT',
    title: 'I am the Tenant',
    message: 'I have signed the tenancy agreement with the landlord and I am going to live in the unit.',
  },
  {
    id: 'OCCUPIER',
    title: 'My company is the Tenant',
    message: 'I am going to occupy a unit leased by my company.',
  },
  {
    id: 'CORPORATE_TENANT',
    title: 'I am a Corporate Tenant',
    message: 'My company has rented this unit for someone else to live in it.',
  },
]

const StatusField = ({ value, onChangeText, touched, errorText }: Given<string>) => (
  <View role="radiogroup" aria-label="Residential Status" style={{ marginBottom: 12 }}>
    <FieldLabel asterisk>Residential Status</FieldLabel>
    {ResidentialStatus.map(({ id, title, message }) => (
      <ExplainedRadio
        key={id}
        title={title}
        isChosen={id === value}
        onChoose={() => onChangeText(id)}
        explanation={{ title: 'Information', message }}
      />
    ))}
    {touched && errorText ? <ErrorText>{errorText}</ErrorText> : null}
  </View>
)

interface ResidentProps<Payload> extends Step<Payload> {
  nationality: NationalityRow
  unit_id?: Id
  needsOccupation: boolean
}

const person = { name: {}, email: {}, phone: {}, nationality: {}, occupation: {} }

/** What both sheets do alike. Whoever is to get an account needs an address that has none yet. */
function useResident<Payload>(
  { unit_id, needsOccupation, parentCallback }: ResidentProps<Payload>,
  email: string,
  getsAccount: boolean,
) {
  // The unit is part of the body and so of the key that useEmailCheck files a verdict under: the
  // same address is asked about again for another unit. The hook runs for everybody, but sends
  // nothing until the row is left or done asks.
  const address = useEmailCheck(tenantEmailValidationApi, { email, ...(unit_id && { id_unit: unit_id }) })
  const occupationList = useRef<{ focus(): void }>(null)
  return {
    email: { ...emailRow, ...(getsAccount && address.row) },
    leadsToOccupation: { onSubmitEditing: () => occupationList.current?.focus() },
    occupation: {
      kind: 'choice' as const,
      label: 'Occupation',
      options: OccupationList,
      liveSearch: true,
      ref: occupationList,
      ...(needsOccupation && mustGive),
    },
    // The row's own check knows only verdicts that have arrived, so a submit made while the
    // request still runs has to wait here. It joins the request already under way for the same
    // address and unit instead of sending a second one.
    done: async (payload: Payload) => {
      if (!getsAccount || (await address.confirm()) === 'success') parentCallback(payload)
    },
  }
}

interface FirstProps extends ResidentProps<NonNullable<Draft['resident']>> {
  /** Who a signed-in user is cannot be changed here. */
  account?: Contact
  userSignUpType: WizardUserType
}

const fixed = (label: string) => ({ kind: 'text', label, asterisk: true, editable: false }) as const

export function ResidentInput(props: FirstProps) {
  const { isVisible, closeModal, account, userSignUpType, nationality } = props
  // The details of account are laid over these values only on the way to StepSheet, so the form
  // itself does not hold them. residentialStatus starts as OCCUPIER for an occupant and empty for
  // everybody else, who then has to choose.
  const form = useForm({
    ...person,
    residentialStatus: { value: userSignUpType === 'occupant' ? 'OCCUPIER' : '' },
    pobox: {},
  })
  const { email, occupation, leadsToOccupation, done } = useResident(props, form.values.email, !account)
  return (
    <StepSheet<typeof form.values>
      {...{ isVisible, closeModal }}
      parentCallback={done}
      title="Resident #1"
      form={{ ...form, values: { ...form.values, ...account } }}
      names={{ residentialStatus: 'Residential Status' }}
      fields={{
        residentialStatus: !account && { ...mustGive, show: (given) => <StatusField {...given} /> },
        name: account ? fixed('Name') : { kind: 'text', label: 'Name', rules: nameRules },
        email: account ? fixed('Email') : email,
        phone: account ? fixed('Contact Number') : phoneRow,
        pobox: !account && { ...poBoxRow, ...leadsToOccupation },
        occupation,
        nationality,
      }}
    />
  )
}

export function ResidentInput2(
  props: ResidentProps<NonNullable<Draft['resident2']>> & { canBePrimary: boolean },
) {
  const { isVisible, closeModal, canBePrimary, nationality } = props
  const form = useForm({ ...person, isPrimaryContact: { value: false } })
  // Ticking the box adds the email check to the row at once and makes done wait for the verdict.
  // Unticking removes both, so an address already known as taken is then accepted.
  const { email, occupation, leadsToOccupation, done } = useResident(
    props,
    form.values.email,
    form.values.isPrimaryContact,
  )
  return (
    <StepSheet
      {...{ isVisible, closeModal }}
      parentCallback={done}
      title="Resident #2"
      form={form}
      fields={{
        isPrimaryContact: canBePrimary && { kind: 'tick', label: 'Primary contact' },
        name: { kind: 'text', label: 'Name', rules: plainNameRules },
        email,
        phone: { ...phoneRow, ...leadsToOccupation },
        occupation,
        nationality,
      }}
    />
  )
}
