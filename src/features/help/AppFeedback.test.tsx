/*
 * Takes one feedback form from a description that is too short, through a refused send, to an
 * accepted one. The bodies of both sends are compared at the end, which shows that the form kept
 * its values after the refusal.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { pickFile } from '@/platform/pickFile'
import { connectBackEnd, renderInApp } from '@/testing/inApp'
import { pickedFile } from '@/testing/pickedFile'
import AppFeedback from './AppFeedback'

jest.mock('@/platform/pickFile')

const backEnd = connectBackEnd()

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text)

test('feedback is sent once it says something, and kept when it was refused', async () => {
  await renderInApp(<AppFeedback />)
  // The leading blanks do not reach the server: the bodies below say `Bills`.
  await type('Title', '  Bills')
  await type('Description', 'S')
  await fireEvent.press(screen.getByRole('combobox', { name: 'Category' }))
  await fireEvent.press(screen.getByText('Performance Issue'))
  await press('Submit')
  screen.getByText('Please enter at least 2 letters')
  expect(backEnd.calls).toEqual([])

  await type('Description', 'Slow')
  jest.mocked(pickFile).mockResolvedValueOnce(pickedFile('photo.jpeg', '/9j/4AAQ'))
  await press('UPLOAD')
  await press('Choose from Gallery')
  backEnd.faults.next('addAppFeedback', { body: { status: 'fail', msg: 'Come back tomorrow' } })
  await press('Submit')
  await screen.findByText('Come back tomorrow')
  await press('Close')

  // With the picture removed after the refusal, the second body differs from the first only in its
  // `attachment`.
  await press('Delete Photo 1')
  await press('Submit')
  await screen.findByText('Thanks for sparing your valuable time! :)')
  // `loginhistory_id` is not a field of the form; it is added on the way to the server.
  const sent = { category: 'app_performance', title: 'Bills', description: 'Slow', loginhistory_id: 0 }
  expect(backEnd.sent('addAppFeedback')).toEqual([
    { ...sent, attachment: 'data:image/png;base64,/9j/4AAQ' },
    { ...sent, attachment: '' },
  ])
})
