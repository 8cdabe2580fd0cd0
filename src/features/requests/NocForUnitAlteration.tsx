/*
 * Gathers the details of planned works together with two required files and sends them as one
 * request. `blank` supplies the starting values and, through `FormValues`, the type that the body
 * builder reads, so a new field has to be added there, in the rows and in the body. The builder
 * takes the unit and both files for granted, which makes it depend on the form's own checks having
 * passed first.
 */
import type { UnitRecord, UserRecord } from '@/core/records'
import { useUnitChoice } from '@/flows/place/useUnitChoice'
import { RequestForm } from '@/flows/request/RequestForm'
import { myServiceReqNOCAction } from '@/server/actions/services'
import { mobileRow } from '@/ui/forms/commonRows'
import { noFile } from '@/ui/forms/FormFields'
import { useForm, type FormValues } from '@/ui/hooks/useForm'
import { dataUrlOfContent } from '@/ui/uploads/UploadItem'
import { askerOf, aName, emailKeys, isRequired, someWords } from './fields'

/**
 * The unit is not listed, because its starting value comes from `useUnitChoice` and is joined in
 * when the form is created.
 */
const blank = {
  type: {},
  contractor: {},
  person: {},
  email: {},
  mobile: {},
  consultant: {},
  layout: noFile,
  licence: noFile,
  notes: {},
}

/**
 * Must not be called before both files are picked: the assertions only quiet the type checker, and
 * reading `img` of an absent file would throw.
 */
export function alterationBody(works: FormValues<typeof blank>, unit: UnitRecord, user: UserRecord) {
  // The two files are told apart only by their keys, the layout going out as `file_attachment` and
  // the licence as `file_attachment_2`.
  return {
    ...askerOf(unit, user),
    req_type: 'unit_alteration',
    type_of_alterations: works.type,
    alteration_name_contractor: works.contractor,
    alteration_contact_person: works.person,
    alteration_contact_number: works.mobile,
    alteration_contact_email: works.email,
    alteration_consultant: works.consultant,
    comment: works.notes,
    file_attachment: dataUrlOfContent(works.layout!.img),
    file_attachment_2: dataUrlOfContent(works.licence!.img),
  }
}

/** Asks for leave to have works done in a unit. */
export default function NocForUnitAlteration() {
  const units = useUnitChoice()
  // The form keeps the unit as a value that `units.find` turns back into a record when the body is
  // built.
  const form = useForm({ unit: units.start, ...blank })
  return (
    <RequestForm
      title=" NOC for Unit Alteration "
      form={form}
      fields={{
        unit: { ...units.row, movesOn: true },
        type: { kind: 'text', label: 'Type of Alteration', rules: aName },
        contractor: { kind: 'text', label: 'Name of Contractor', rules: aName },
        person: { kind: 'text', label: 'Contact Person Name', rules: aName },
        email: { kind: 'text', label: 'Email', asterisk: true, ...emailKeys, rules: { isEmail: true } },
        mobile: mobileRow('Guest Mobile Number'),
        consultant: { kind: 'text', label: 'Consultant Name', rules: aName },
        layout: { kind: 'file', label: 'Proposed Architectural Lay-out for the unit', rules: isRequired },
        licence: {
          kind: 'file',
          label: 'Trade License of the Appoined Contractor/ Consultant',
          rules: isRequired,
        },
        notes: {
          kind: 'text',
          label: 'Additional Notes (Max. 2000 characters)',
          multiline: true,
          rules: someWords,
        },
      }}
      sendsFrom="notes"
      send={myServiceReqNOCAction}
      body={(works, _, user) => alterationBody(works, units.find(works.unit)!, user)}
      accepted="Service request is submitted"
    />
  )
}
