/*
 * Plays a form that stores whatever the field tells it and hands it back as `value`, the round
 * trip on which the field's state depends. One run goes through loading, mending a digit, changing
 * the country and loading again, so each step starts from what the last one left.
 */
import { useState } from 'react'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { LayerHost } from '../layers/LayerHost'
import { Touch } from '../Touch'
import { PhoneNumberInput } from './PhoneNumberInput'

test('the form gets the whole number of the chosen country, and can put another one in its place', async () => {
  const told = jest.fn()
  function Form() {
    const [phone, setPhone] = useState('501234567')
    const update = (full: string, isValid: boolean) => {
      told(full, isValid)
      setPhone(full)
    }
    return (
      <LayerHost>
        <PhoneNumberInput label="Mobile" value={phone} onChangeText={update} />
        <Touch accessibilityLabel="Load" onPress={() => setPhone('+971541112233')} />
      </LayerHost>
    )
  }
  await render(<Form />)
  // A function, so that the field is looked up afresh after each change.
  const field = () => screen.getByLabelText('Mobile')
  expect(field().props.value).toBe('50 123 4567')

  // A digit mended in the midst leaves the rest as it stands.
  await fireEvent.changeText(field(), '50 1293 4567')
  expect(field().props.value).toBe('50 1293 4567')
  expect(told).toHaveBeenLastCalledWith('+9715012934567', false)

  // Nothing is listed until something is typed, so the United Kingdom must be searched for first.
  await fireEvent.press(screen.getByLabelText('Country: United Arab Emirates'))
  expect(screen.queryByText(/United Kingdom/)).toBeNull()
  await fireEvent.changeText(screen.getByLabelText('Search'), 'UnitedK')
  await fireEvent.press(screen.getByText('(44) United Kingdom'))
  await fireEvent.changeText(field(), '2079460000')
  expect(told).toHaveBeenLastCalledWith('+442079460000', true)

  // This value is not what the field last told, so it is read anew: the country goes back from GB
  // to AE and the text is spaced again.
  await fireEvent.press(screen.getByLabelText('Load'))
  expect(field().props.value).toBe('54 111 2233')
})
