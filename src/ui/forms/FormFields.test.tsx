/*
 * Tests when a form counts as complete, then plays a sheet through from first press to submit. The
 * table calls isComplete directly on forms of one field, with nothing rendered. The second test
 * uses the real useForm, so presses and typing pass through FormFields into the form's values, and
 * Save reads them from there.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { renderInApp } from '@/testing/inApp'
import { useForm } from '../hooks/useForm'
import { isComplete, type Field } from './FormFields'
import { FormSheet } from './FormSheet'

const rules = { isRequired: true }
const tick = { kind: 'tick', label: 'I agree', rules } as const
const documents = {
  kind: 'documents',
  rows: [{ key: 'deed', asterisk: true }, { key: 'letter' }],
} as const
const file = { img: 'QQ==', typeOfImg: 'pdf' }

// Each row holds a name, a field, its value and whether the form is complete. What counts as empty
// depends on the kind: false is nothing for a tick but an answer for a radio, and 0 is nothing for
// a counter.
test.each<[string, Field<object, unknown>, unknown, boolean]>([
  ['an unticked box', tick, false, false],
  ['a ticked box', tick, true, true],
  ['"No" of a radio', { kind: 'radio', options: [], rules }, false, true],
  ['four characters for a number', { kind: 'phone', rules: { phone: true } }, '+9715', false],
  ['a whole number', { kind: 'phone', rules }, '+971501234567', true],
  ['an optional number left out', { kind: 'phone' }, '', true],
  ['a count of none', { kind: 'counter', rules }, 0, false],
  ['only the optional document', documents, { letter: file }, false],
  ['the required document', documents, { deed: file }, true],
  ['a value that fails its check', { kind: 'text', check: () => 'Taken' }, 'a', false],
])('%s', (_, field, value, complete) => expect(isComplete({ value: field }, { value })).toBe(complete))

test('a form in a sheet says what it lacks, and finds no fault with a field that nobody has reached', async () => {
  const onSubmit = jest.fn()
  function Guests() {
    const form = useForm({ guests: { value: 1 }, name: {} })
    return (
      <FormSheet
        form={form}
        fields={{
          guests: { kind: 'counter', label: 'Guests', max: 2, also: () => ({ name: '' }) },
          name: { kind: 'text', label: 'Name', rules },
        }}
        action="Save"
        onSubmit={onSubmit}
        onClose={jest.fn()}
      />
    )
  }
  await renderInApp(<Guests />)
  await fireEvent.press(screen.getByLabelText('Guests Plus'))
  // The first press goes from 1 to 2, the max, and this one must leave it there, as the submitted
  // 2 confirms.
  await fireEvent.press(screen.getByLabelText('Guests Plus'))
  // Each accepted change of guests also sets name to "" through `also`. That goes by form.fill and
  // not form.change, so Name must not count as touched.
  expect(screen.queryByText('This field is required')).toBeNull()

  // Save can be pressed while the form is incomplete; it then touches all fields instead of
  // calling onSubmit, hence the single call at the end.
  await fireEvent.press(screen.getByText('Save'))
  screen.getByText('This field is required')
  await fireEvent.changeText(screen.getByLabelText('Name'), 'Lina')
  await fireEvent.press(screen.getByText('Save'))
  expect(onSubmit.mock.calls).toEqual([[{ guests: 2, name: 'Lina' }]])
})
