/*
 * Drives the three pickers as a user would, against the test back end, and reads the resulting ids
 * from a text beside them.
 */
import { useState } from 'react'
import { Text } from 'react-native'
import { fireEvent, screen } from '@testing-library/react-native'
import { connectBackEnd, renderInApp, signInAs } from '@/testing/inApp'
import { idsOf, type Place } from './place'
import { PlacePickers } from './PlacePickers'

connectBackEnd()

/**
 * The pickers hold no choice of their own, so this form keeps it and passes it back.
 */
function Form() {
  const [place, setPlace] = useState<Place>({})
  return (
    <>
      <PlacePickers value={place} onChange={setPlace} touched />
      <Text testID="ids">{Object.values(idsOf(place.unit)).join()}</Text>
    </>
  )
}

async function choose(label: string, title: string) {
  await fireEvent.press(screen.getByRole('combobox', { name: label }))
  await fireEvent.press(screen.getByRole('radio', { name: title }))
}

test('a unit brings its own ids, and another community takes it away', async () => {
  await signInAs('Mariam')
  await renderInApp(<Form />)
  await choose('Community', 'Lumira Heights')
  await choose('Precinct', 'Tower B')
  await choose('Unit', 'B-0702')
  expect(screen.getByTestId('ids')).toHaveTextContent('12,122,1222')

  // This community has a single precinct, which is chosen without a tap. `getByText` throws when
  // nothing matches, so the next two lines are checks too.
  await choose('Community', 'Tarfa Grove')
  screen.getByText('Garden Row')
  screen.getByText('Please Select Unit')
  // `join` turns undefined into an empty string, so three missing ids leave two commas.
  expect(screen.getByTestId('ids')).toHaveTextContent(',,')
})
