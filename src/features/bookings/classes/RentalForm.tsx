/*
 * Books equipment for a number of weeks and goes to the same checkout as a class. Weeks and pieces
 * give the total, which is worked out on each render and shown in a field that can't be edited.
 * For some courses each piece also needs a name, and the number of pieces decides how many name
 * inputs there are.
 */
import type { UnitRecord } from '@/core/records'
import { useAppState } from '@/core/store'
import { validation } from '@/core/validation'
import { FormFields, isComplete, type FieldTable } from '@/ui/forms/FormFields'
import { InputText } from '@/ui/forms/InputText'
import { useForm } from '@/ui/hooks/useForm'
import { BookButton } from '../offer/BookButton'
import { Section } from '../offer/OfferFrame'
import { unitField, unitOf } from '../offer/unitField'
import { useCheckout } from '../offer/useCheckout'
import { countOf, countRules, fitsIn } from '../offer/values'
import { classTill } from './classTill'
import { rentalBody, rentalTotal, type Course } from './course'

/**
 * Also bounds the list of name inputs, as one is drawn for each piece.
 */
const mostPieces = 100
const itemRules = { isRequired: true, minLengthLetter: 3 }

/** How many pieces of equipment, for how many weeks. */
export function RentalForm({ course, units }: { course: Course; units: readonly UnitRecord[] }) {
  const { id_user } = useAppState(({ user }) => user.data)
  const checkOut = useCheckout(classTill)
  const form = useForm({
    unit: { value: units.length === 1 ? String(units[0]!.id_property) : '' },
    weeks: {},
    pieces: {},
    items: { value: [] as string[] },
  })
  const { weeks, pieces, items } = form.values
  // A fee of 50 for 2 weeks and 3 pieces comes to 300. The same value is shown and passed to the
  // checkout as due.
  const total = rentalTotal(course.fees, weeks, pieces)
  // Only a rental marked 'Y' asks for names. Others get an empty list, which draws no inputs and
  // passes the check below.
  const namesFor = (count: number) => (course.rental === 'Y' ? Array.from({ length: count }, () => '') : [])

  const fields: FieldTable<typeof form.values> = {
    unit: unitField('Select Unit', units),
    weeks: {
      kind: 'text',
      label: 'Number of Week(s)',
      keyboardType: 'number-pad',
      maxLength: 3,
      rules: countRules,
    },
    pieces: {
      kind: 'text',
      label: 'Number of Equipment',
      keyboardType: 'number-pad',
      rules: countRules,
      takes: (typed) => fitsIn(mostPieces, typed),
      // A new number of pieces starts with blank names, so names already typed are lost when it
      // changes.
      also: (typed) => ({ items: namesFor(countOf(typed)) }),
    },
    items: {
      // False stands for no fault, and a list without entries has none.
      check: (names) => names.includes('') && 'A name is missing',
      show: ({ touched }) =>
        items.map((item, i) => {
          // Each name is judged by itself for its own message. Leading spaces are cut as it is
          // typed, so a name of spaces alone stays '' and still counts as missing.
          const { isValid, errorMessage } = validation(item, itemRules)
          return (
            <InputText
              key={i}
              label={`Item Name ${i + 1}`}
              asterisk
              value={item}
              valid={isValid}
              touched={touched || item !== ''}
              errorText={errorMessage}
              onChangeText={(name) =>
                form.fill({ items: items.map((other, at) => (at === i ? name.trimStart() : other)) })
              }
            />
          )
        }),
    },
  }
  const isReady = isComplete(fields, form.values)

  const book = () => {
    // Marks the fields first, so an incomplete form shows its faults even though the booking stops
    // below.
    form.touchAll()
    const unit = unitOf(units, form.values.unit)
    if (!isReady || !unit) return
    const body = rentalBody(course, { id_user, id_unit: unit.id_property }, items, weeks)
    void checkOut({ body, terms: course.tnc, due: total, unit })
  }

  return (
    <Section title="Class Booking">
      <FormFields form={form} fields={fields} />
      <InputText
        label="Total Amount(AED)"
        editable={false}
        value={weeks || pieces ? String(total ?? '') : ''}
      />
      <BookButton title="Pay & BooK" isReady={isReady} onPress={book} />
    </Section>
  )
}
