/*
 * Plays one whole tenancy request on the rendered screen: the dates, an upload, the terms, and
 * last the body that reached the test back end.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { pickFile } from '@/platform/pickFile'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import { pickedFile } from '@/testing/pickedFile'
import TenancyContract from './TenancyContract'

jest.mock('@/platform/pickFile')
// Fixes today, since the form counts its earliest start from it: 31 days before 20 March is 17
// February, the first day picked below.
jest.useFakeTimers({ now: new Date('2026-03-20T12:00'), advanceTimers: true })

const backEnd = connectBackEnd()

const press = (name: string | RegExp) => fireEvent.press(screen.getByLabelText(name))
const pick = async (field: string, day: string) => {
  await press(new RegExp(`^Contract ${field} Date`))
  await press(day)
}

test('a tenant hands in the new contract, whose end leaves with a start that it does not fit', async () => {
  await signInAs('Daniel')
  await renderScreens({ TenancyContract })
  await pick('Start', 'Tuesday, 17 February 2026')
  await pick('End', 'Wednesday, 4 March 2026')
  // One day later the earliest end becomes 18 February + 15 days = 5 March, so the chosen 4 March
  // is emptied and its error shows.
  await pick('Start', 'Wednesday, 18 February 2026')
  screen.getByText('Please Select Contract End Date')
  await pick('End', 'Thursday, 5 March 2026')

  jest.mocked(pickFile).mockResolvedValue(pickedFile('lease.pdf', 'TGVhc2U='))
  // The first upload button belongs to the required paper; the optional one stays without a file
  // and is sent as ''.
  await fireEvent.press(screen.getAllByText('UPLOAD PHOTO')[0]!)
  await fireEvent.press(screen.getByText('Upload a File'))
  await waitFor(() => screen.getByLabelText('lease.pdf'))

  await press('Submit')
  await fireEvent.press(screen.getByText('I AGREE'))
  await waitFor(() => screen.getByText('Success'))
  expect(backEnd.calls.at(-1)!.body).toEqual({
    id_user: '1002',
    id_precinct: '121',
    id_unit: '1212',
    req_type: 'tenancy_extension',
    start_date: '2026-02-18',
    end_date: '2026-03-05',
    file_attachment: 'data:image/pdf;base64,TGVhc2U=',
    file_attachment_2: '',
    loginhistory_id: expect.anything(),
  })
})
