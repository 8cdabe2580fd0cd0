/*
 * Mounts a small form with a date field and two pickers and works it through labels and visible
 * text, as a user would. The first send marks the fields as touched, which brings out their
 * messages; the choices then fill the form's values, and the second send hands those over.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useForm } from '../hooks/useForm'
import { LayerHost } from '../layers/LayerHost'
import { Touch } from '../Touch'
import { DateField } from './DateField'
import { PickerField } from './PickerField'

const required = { rules: { isRequired: true } }
const cities = [
  { title: 'Abu Dhabi', value: '1' },
  { title: 'Al Ain', value: '2' },
]

function Form({ send }: { send: (values: object) => void }) {
  const form = useForm({ start: required, city: required })
  return (
    <LayerHost>
      <DateField label="Start" minDate="2024-03-04" {...form.field('start')} />
      <PickerField label="City" options={cities} {...form.field('city')} />
      <PickerField label="Street" />
      <Touch onPress={() => form.touchAll() && send(form.values)} accessibilityLabel="Send" />
    </LayerHost>
  )
}

test('a form is filled from a calendar and a list, and says what is missing once it is sent', async () => {
  const send = jest.fn()
  await render(<Form send={send} />)
  const press = async (label: string) => fireEvent.press(screen.getByLabelText(label))
  const complaints = () => screen.queryAllByText('This field is required')

  expect(complaints()).toHaveLength(0)
  await press('Send')
  // Two and not three: Street gets nothing from the form, so it is never judged.
  expect(complaints()).toHaveLength(2)

  // A message inside a button is heard only as part of its name.
  await press('Start This field is required')
  // With no value yet, the field gives the calendar minDate as its start, so March 2024 is in
  // reach whatever day the test runs.
  await press('Tuesday, 5 March 2024')
  await press('City')
  await fireEvent.press(screen.getByText('Al Ain'))
  expect(complaints()).toHaveLength(0)
  await press('Send')
  // A single call, because touchAll held the first send back. The city arrives as the option's
  // value "2", not its title.
  expect(send.mock.calls).toEqual([[{ start: '2024-03-05', city: '2' }]])

  await press('Street')
  screen.getByText('Nothing to choose from at the moment.')
})
