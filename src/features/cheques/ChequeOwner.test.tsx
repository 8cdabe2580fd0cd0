/*
 * Runs the owner's cheque screen against a back end under the test's control, with a signed-in
 * user and the real store. Faults queued for a path stand in for its next replies, so a test can
 * let one call fail and the following one succeed.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { store } from '@/core/store'
import { selectUnits } from '@/server/session/choose'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import { getLayers } from '@/ui/layers/layers'
import ChequeOwner from './ChequeOwner'

const backEnd = connectBackEnd()

/**
 * findByRole waits for the button, so a press may directly follow a step that loads something.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }))

test('fees come first; the cheques of another unit are requested at the second try, and that unit is reloaded', async () => {
  await signInAs('Mariam')
  const { units = [] } = store.getState().sessions.masterData
  // Narrows the selection before rendering, because the screen takes its units from it and starts
  // with the first.
  store.dispatch(selectUnits(units.filter(({ unit_name }) => ['A-1204', 'B-0702'].includes(unit_name))))
  await renderScreens({ ChequeOwner })
  await screen.findByText('#520011')
  await press('Request Cheques')
  await screen.findByText('You have pending property mangement fees. Please pay first.')
  // Closes the topmost layer as the back button would, leaving the fees unpaid.
  await act(async () => getLayers().at(-1)!.onBack())

  await fireEvent.press(await screen.findByRole('combobox', { name: 'Unit Number' }))
  await fireEvent.press(await screen.findByRole('radio', { name: 'B-0702' }))
  await screen.findByText('#520014')
  await press('Request Cheques')
  // Holds for one call only: the first Submit is refused, and the second gets the usual answer.
  backEnd.faults.next('requestOwnerCheques', { body: { status: 'fail', data: [], message: 'Not today' } })
  for (const said of ['Not today', 'Your cheques are ready at the office.']) {
    await press('Submit')
    await screen.findByText(said)
    await press('Close')
  }
  // The last request must carry the ids of the unit picked second, with its cheques joined into
  // one text.
  expect(backEnd.sent('requestOwnerCheques').at(-1)).toMatchObject({
    id_property: '1222',
    id_precinct: '122',
    aramex: '0',
    chequeIds: '7304,7305',
  })
  // The status comes from the server, so three of them can only appear after the list has been
  // loaded again.
  await waitFor(() => expect(screen.getAllByText('Requested')).toHaveLength(3))
})

test('a tracking that failed is tried again', async () => {
  const answer = (path: string, data: object) =>
    backEnd.faults.next(path, { body: { status: 'success', data } })
  answer('/ownerCheques', { cheques: [], shiping_details: [{ tracking_id: 445 }] })
  // Faults on one path are used in order: the first tracking is dropped, the retry gets the answer
  // below.
  backEnd.faults.next('trackMyshipment', { drop: true })
  answer('trackMyshipment', { TrackingResult: [{ UpdateDateTime: '2024-03-05T14:07:00' }] })
  await signInAs('Mariam')
  await renderScreens({ ChequeOwner })
  await fireEvent.press(await screen.findByText('Track'))
  await press('Try again')
  await screen.findByText('14:07')
  // Two identical calls prove the retry. The id arrived as the number 445 and is sent as text.
  expect(backEnd.sent('trackMyshipment')).toEqual([{ trackid: '445' }, { trackid: '445' }])
})
