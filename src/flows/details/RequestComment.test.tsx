import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { pickFile } from '@/platform/pickFile'
import { connectBackEnd, renderInApp } from '@/testing/inApp'
import { pickedFile } from '@/testing/pickedFile'
import { RequestComment } from './RequestComment'

jest.mock('@/platform/pickFile')
const backEnd = connectBackEnd()

const record = {
  id_service_req: '30417',
  id_service_category: '6',
  assigned_to: '9001',
  status: '57',
  serv_status: 'Open',
  id_user: '1001',
}
const press = (name: string) => fireEvent.press(screen.getByText(name))
const close = () => fireEvent.press(screen.getByLabelText('Close'))
const attach = async () => {
  await press('Add Comment')
  await press('UPLOAD ATTACHMENT')
  await press('Choose from Gallery')
  await waitFor(() => screen.getByLabelText('Delete Photo 1'))
}

test('a comment that fails is kept with its papers; a closed one is forgotten', async () => {
  await renderInApp(<RequestComment record={record} onSent={jest.fn()} />)
  jest.mocked(pickFile).mockResolvedValue(pickedFile('card.png', 'Y2FyZA=='))

  await attach()
  await close()
  await attach()
  await fireEvent.changeText(screen.getByTestId('AddComment-Comment'), 'Two please')

  backEnd.faults.next('updatesrvdetails', {
    body: { status: 'fail', message: 'The office is moving', data: [] },
  })
  await press('Submit')
  await waitFor(() => screen.getByText('The office is moving'))
  await close()
  await press('Submit')
  await waitFor(() => expect(screen.queryByText('Submit')).toBeNull())
  const [refused, accepted] = backEnd.calls.map(({ body }) => body)
  expect(accepted).toEqual(refused)
  expect(accepted).toEqual({
    id_service_request: '30417',
    assign_to: '9001',
    comment: 'Two please',
    status: '57',
    id_user: '1001',
    file_attachment: 'data:image/png;base64,Y2FyZA==',
    loginhistory_id: 0,
  })
})
