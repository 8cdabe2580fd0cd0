/*
 * Takes one form through a refused send and then an accepted one, with the test playing the
 * server. Pressing Send dispatches a thunk whose promise stays open until `reply` settles it, so
 * the loader can be checked in between. `told` records the final ok, and the first round expects
 * it only after Close is pressed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { store, type Thunk } from '@/core/store'
import type { Outcome } from '@/server/call'
import { KeldButton } from '../buttons/KeldButton'
import { LayerHost } from '../layers/LayerHost'
import { useSubmit } from './useSubmit'

/**
 * Filled in by the promise that `ask` makes, so a press has to come before each `reply`; the
 * second press puts a new resolver here.
 */
let answer: (outcome: Outcome) => void
const ask = (): Thunk<Promise<Outcome>> => () => new Promise((resolve) => (answer = resolve))
const reply = (outcome: Outcome) => act(async () => answer(outcome))

const told = jest.fn()
function Form() {
  const { send } = useSubmit(ask, { success: () => ({ title: 'Sent', message: 'We will call you.' }) })
  return <KeldButton title="Send" active onPress={() => void send().then(({ ok }) => told(ok))} />
}

test('a refusal shows the words of the server, and the second try ends well', async () => {
  await render(
    <Provider store={store}>
      <LayerHost>
        <Form />
      </LayerHost>
    </Provider>,
  )
  const press = () => fireEvent.press(screen.getByText('Send', { includeHiddenElements: true }))

  await press()
  expect(screen.getByLabelText('Loading')).toBeTruthy()
  await reply({ ok: false, reply: { status: 'fail', data: { msg: 'The office is closed' } } })
  expect(screen.queryByLabelText('Loading')).toBeNull()
  expect(screen.getByText('The office is closed')).toBeTruthy()
  expect(told).not.toHaveBeenCalled()
  await fireEvent.press(screen.getByLabelText('Close'))
  expect(told).toHaveBeenLastCalledWith(false)

  await press()
  await reply({ ok: true, reply: { status: 'success' } })
  expect(screen.getByText('We will call you.')).toBeTruthy()
  await fireEvent.press(screen.getByLabelText('Close'))
  expect(told).toHaveBeenLastCalledWith(true)
})
