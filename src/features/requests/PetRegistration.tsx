/*
 * Collects a pet's details and three papers for a chosen unit and sends them as one service
 * request. Small row builders give the fields their common shape, `useForm` holds what is typed,
 * and `RequestForm` passes the values to `petBody`, which renames them to the server's keys. The
 * unit is looked up at sending, by the value in the form.
 */
import type { UnitRecord, UserRecord } from '@/core/records'
import type { Rules } from '@/core/validation'
import { useUnitChoice } from '@/flows/place/useUnitChoice'
import { RequestForm } from '@/flows/request/RequestForm'
import { myServiceRequestAction } from '@/server/actions/services'
import { mustGive } from '@/ui/forms/commonRows'
import { noFile } from '@/ui/forms/FormFields'
import { useForm, type FormValues } from '@/ui/hooks/useForm'
import { dataUrlOfContent } from '@/ui/uploads/UploadItem'
import { askerOf, aName, isRequired } from './fields'
import { petTerms } from './terms'

const blank = {
  type: {},
  gender: {},
  breed: {},
  chip: {},
  name: {},
  age: {},
  colour: {},
  weight: {},
  photo: noFile,
  records: noFile,
  petId: noFile,
}

/**
 * The ids leave as numbers through `askerOf`, the pet's figures just as the form holds them. The
 * papers are read with a `!`, so their `isRequired` rules must have held before.
 */
export function petBody(pet: FormValues<typeof blank>, unit: UnitRecord, user: UserRecord) {
  return {
    ...askerOf(unit, user),
    req_type: 'pet_registration',
    pet_type: pet.type,
    pet_breed: pet.breed,
    pet_Name: pet.name,
    pet_gender: pet.gender,
    pet_colour: pet.colour,
    pet_microchip_number: pet.chip,
    pet_Age: pet.age,
    pet_weight: pet.weight,
    // The server counts the files in another order than the form shows them.
    file_attachment: dataUrlOfContent(pet.records!.img),
    file_attachment_2: dataUrlOfContent(pet.petId!.img),
    file_attachment_3: dataUrlOfContent(pet.photo!.img),
  }
}

/**
 * The title is shown and its lower-case form is sent: 'Dog' gives 'dog'. `mustGive` comes last, so
 * it wins over a key of the same name above.
 */
const eitherRow = (label: string, ...titles: string[]) => ({
  kind: 'radio' as const,
  label,
  testID: `PetReg-${label}`,
  inRow: true,
  options: titles.map((title) => ({ title, value: title.toLowerCase() })),
  ...mustGive,
})
const textRow = (label: string, rules: Rules) => ({
  kind: 'text' as const,
  label,
  testID: `PetReg-${label}`,
  rules,
})
/**
 * The keyboard only suggests digits; a pasted text can still hold other characters, hence the
 * checks with `also` on age and weight.
 */
const figureRow = (label: string, rules: Rules) => ({
  ...textRow(label, rules),
  keyboardType: 'numeric' as const,
})

/** A dog or a cat, with its papers. */
export default function PetRegistration() {
  const units = useUnitChoice()
  const form = useForm({ unit: units.start, ...blank })
  // The values before the key that is being typed. `also` gives them back to undo it: with age
  // '2', typing '0' makes 20, which is not below 20, so '2' returns; '19' stays.
  const { age, weight } = form.values
  return (
    <RequestForm
      title="Pet Registration"
      testID="PetReg"
      form={form}
      fields={{
        unit: { ...units.row, label: 'Unit', testID: 'PetReg-Unit' },
        type: eitherRow('Pet Type', 'Dog', 'Cat'),
        gender: eitherRow('Pet Gender', 'Male', 'Female'),
        breed: textRow('Breed', aName),
        chip: figureRow('Microchip Number', isRequired),
        name: textRow('Pet Name', aName),
        // A key that makes too much of a figure, or no figure at all, is taken back.
        age: { ...figureRow('Pet Age', isRequired), also: (typed) => (Number(typed) < 20 ? {} : { age }) },
        colour: textRow('Pet Colour', aName),
        weight: {
          ...figureRow('Pet Weight', { isRequired: true, maxLengthDigit: 4 }),
          // A text that is no figure becomes NaN, which fails the comparison, so it is taken back
          // too. '99' stays and '100' returns to '10'; an emptied field counts as 0 and may stay
          // empty.
          also: (typed) => (Number(typed) <= 99 ? {} : { weight }),
        },
        photo: { kind: 'file', label: 'Pet Photo', rules: isRequired },
        records: {
          kind: 'file',
          label: 'Copy of Historic Medical records (Vaccinations details, Sterilization details etc.)',
          rules: isRequired,
        },
        petId: {
          kind: 'file',
          label:
            'Copy of Valid Pet ID (with Electronic Chip Details, as applicable and issued by UAE Local Authorities)',
          rules: isRequired,
        },
      }}
      send={myServiceRequestAction}
      body={(pet, _, user) => petBody(pet, units.find(pet.unit)!, user)}
      terms={petTerms}
      accepted="Record Inserted"
      leavesAfter={1500}
    />
  )
}
