/*
 * Runs the cheque screen against a test back end and checks what the user sees as well as what was
 * sent. The cases centre on requests that outlive a change underneath them: another unit chosen, a
 * return from another screen, a status that moved on. Each test signs someone in before it
 * renders, and picks the unit first where the later switch matters.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { store } from '@/core/store'
import { selectUnits } from '@/server/session/choose'
import { connectBackEnd, lookAway, renderScreens, signInAs } from '@/testing/inApp'
import MyCheque from './MyCheque'

const backEnd = connectBackEnd()

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }))
const tick = async (name: string) => fireEvent.press(await screen.findByRole('checkbox', { name }))
/**
 * Reads the units from the store, so a user must be signed in before this is called.
 */
const choose = (id: string) =>
  store.dispatch(
    selectUnits(store.getState().sessions.masterData.units!.filter((unit) => unit.id_property === id)),
  )

test('no second request is begun while one is open', async () => {
  await signInAs('Omar')
  await renderScreens({ MyCheque })
  await tick('Cheque 410031')
  await press('Replace')
  await screen.findByText('You already have an open request of this kind.')
  await press('Close')
  // The sheet's form is asked for only after the check for open requests passes, so here nothing
  // may have been sent.
  expect(backEnd.sent('myChequeReplacementForm')).toEqual([])
})

test('a request stays with the unit of its cheques when another unit is chosen under it', async () => {
  await signInAs('Mariam')
  choose('1213')
  await renderScreens({ MyCheque })
  await tick('Cheque 410022')
  await press('Replace')
  await screen.findByText('Submit & Pay')
  await act(async () => choose('1222'))
  await screen.findByText('Submit & Pay')
  // Exactly one form was asked for, and for the first unit: the switch to 1222 neither reloaded
  // the sheet nor changed its property.
  expect(backEnd.sent('myChequeReplacementForm')).toMatchObject([{ id_property: '1213' }])
})

test('back from another screen, a request is offered as long as its own cheques can be changed', async () => {
  await signInAs('Mariam')
  choose('1213')
  await renderScreens({ MyCheque, Inbox: () => null })
  await tick('Cheque 410022')
  await press('Replace')
  await screen.findByText('Submit & Pay')
  await act(async () => choose('1222'))
  await lookAway()
  await screen.findByText('Submit & Pay')

  const data = { cheques: [{ id: 6102, status: '6' }] }
  // The delay leaves a moment in which the answer is still out, so the next check can see that the
  // button is already gone before the closing message appears.
  backEnd.faults.next('myCheques', { delay: 100, body: { status: 'success', data } }, 2)
  await lookAway()
  expect(screen.queryByText('Submit & Pay')).toBeNull()
  await screen.findByText('This request can no longer be made for these cheques.')
})

test('what a pending cheque waits for can still be read when another unit is chosen under it', async () => {
  await signInAs('Mariam')
  choose('1213')
  const cheques = [{ id: 1, cheque_number: 77, status: '6', name: 'Pending' }]
  const data = { cheques, replacement: [{ id: 1, tracking_id: 445 }] }
  backEnd.faults.next('myCheques', { body: { status: 'success', data } })
  await renderScreens({ MyCheque })
  await press('View Cheque 77')
  await act(async () => choose('1222'))
  // The emptied list lies behind the open detail, hence the search through hidden elements.
  await screen.findByText('No Cheques', { includeHiddenElements: true })
  expect(screen.getByText('445')).toBeTruthy()
})

test('a replacement names the cheques as they were ticked, and waits for every bank and copy', async () => {
  await signInAs('Daniel')
  await renderScreens({ MyCheque })
  await tick('Cheque 410028')
  await tick('Cheque 410026')
  await press('Replace')
  await press('Submit & Pay')
  // Two cheques with two fields each, a bank and a copy, make four messages.
  expect(screen.getAllByText('This field is required.')).toHaveLength(4)
  // The ids follow the ticks: 410028 was ticked first, so 6108 comes before 6106.
  expect(backEnd.sent('myChequeReplacementForm')).toEqual([
    { id_user: '1002', cheque: ['6108', '6106'], id_property: '1212' },
  ])
  expect(backEnd.sent('uploadReplacementCheque')).toEqual([])
})
