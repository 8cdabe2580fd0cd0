/*
 * Drives CalendarComponent through a LayerHost as a user would: it taps days inside and outside
 * the bounds, turns the month, closes the sheet, and checks which callback ran. The steps share
 * one rendered tree and the same two mocks, so their order matters and call counts add up.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { LayerHost } from '../layers/LayerHost'
import { CalendarComponent } from './DateSheet'

const save = jest.fn()
const back = jest.fn()
const sheet = (isVisible: boolean) => (
  <LayerHost>
    <CalendarComponent
      isVisible={isVisible}
      minDate="2024-03-04"
      maxDate="2024-04-10"
      closeOnSelect
      saveDate={save}
      backToMainModal={back}
    />
  </LayerHost>
)
const press = async (label: string) => fireEvent.press(screen.getByLabelText(label))

test('hands over one day within the bounds, and hides until it is asked for again', async () => {
  const { rerender } = await render(sheet(true))
  expect(screen.queryByLabelText('Previous month')).toBeNull()
  // The calendar opens on minDate, 4 March, so the day before it is on view but closed.
  await press('Sunday, 3 March 2024')
  expect(save).not.toHaveBeenCalled()

  await press('Next month')
  expect(screen.queryByLabelText('Next month')).toBeNull()
  await press('Thursday, 11 April 2024')
  expect(save).not.toHaveBeenCalled()
  await press('Wednesday, 10 April 2024')
  expect(save.mock.calls).toEqual([['2024-04-10']])
  expect(screen.queryByText('Calendar')).toBeNull()

  // Passing true again is no change; only false and then true reopens the sheet.
  await rerender(sheet(true))
  expect(screen.queryByText('Calendar')).toBeNull()
  await rerender(sheet(false))
  await rerender(sheet(true))
  await press('Close')
  expect(screen.queryByText('Calendar')).toBeNull()
  expect(back).toHaveBeenCalledTimes(1)
  expect(save).toHaveBeenCalledTimes(1)
})
