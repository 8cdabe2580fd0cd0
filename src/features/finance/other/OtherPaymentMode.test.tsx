/*
 * Walks through the whole form for a bank payment with a photo as proof, and counts how often
 * onSent is called for each fate of the report.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { pickFile } from '@/platform/pickFile'
import { connectBackEnd, renderInScreen, signInAs } from '@/testing/inApp'
import { pickedFile } from '@/testing/pickedFile'
import OtherPaymentMode from './OtherPaymentMode'

jest.mock('@/platform/pickFile')
/**
 * Jest hoists the mock factory above this line and lets it refer only to outside variables whose
 * names begin with mock.
 */
const mockParams = { onSent: jest.fn() }
jest.mock('@/ui/navigation/useParams', () => ({ useParams: () => mockParams }))
beforeEach(() => mockParams.onSent.mockClear())

const backEnd = connectBackEnd()
const press = async (words: string | RegExp) => fireEvent.press(await screen.findByText(words))

// A refusal sits in the inner data while the outer status still says success. A dropped answer
// counts as known, since the report may have arrived.
test.each([
  ['taken', {}, 1],
  ['refused', { body: { status: 'success', data: { status: 'fail' } } }, 0],
  ['lost', { drop: true }, 1],
])('the office may know of a payment whose report was %s', async (_, fault, known) => {
  jest.mocked(pickFile).mockResolvedValue(pickedFile('proof.png', 'cHJvb2Y='))
  await signInAs('Mariam')
  backEnd.faults.next('saveCharges', fault)
  await renderInScreen(<OtherPaymentMode />)
  await fireEvent.press(await screen.findByLabelText('Select Payment Mode'))
  await fireEvent.press((await screen.findAllByRole('radio'))[0]!)
  await press('UPLOAD PHOTO')
  await press('Choose from Gallery')
  await screen.findByLabelText('Delete Photo 1')
  await press(/^I understand and agree/)
  await press('Submit')
  await fireEvent.press(await screen.findByLabelText('Close'))
  // The count waits until Close is gone, so an expected 0 is not read too early.
  await waitFor(() => expect(screen.queryByLabelText('Close')).toBeNull())
  expect(mockParams.onSent).toHaveBeenCalledTimes(known)
})
