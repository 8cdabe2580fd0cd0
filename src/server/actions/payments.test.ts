/*
 * Sends one express payment through the real store to a demo back end, then looks at what reached
 * the server's log. The log is written beside the payment, so the test has to wait for it.
 */
import { waitFor } from '@testing-library/react-native'
import { store } from '@/core/store'
import { createBackEnd } from '../../../demo/backEnd'
import { expressPay } from './payments'

test('the log of a payment holds the server’s answer without the gateway’s keys', async () => {
  const backEnd = createBackEnd()
  global.fetch = (url, init) => backEnd.fetch(new Request(url as string, init))
  // Both names contain "key" in some case, which is enough for them to be dropped. They lie three
  // levels down in the body, so the test also shows that nested records are cleaned.
  const billing_details = { payment_trans_id: 'PT-1', api_secret_key: 'hidden', merchantSKey: 'hidden' }
  const body = { status: 'success', data: { status: 'success', data: { billing_details } } }
  backEnd.faults.next('expresspay', { body })
  expect((await store.dispatch(expressPay({ payable_amount: 5 }))).ok).toBe(true)

  // The payment resolves without waiting for the log, so the call may not have arrived yet when
  // dispatch returns.
  const log = await waitFor(() => {
    const sent = backEnd.calls.find(({ path }) => path.endsWith('apiLogger'))
    expect(sent).toBeDefined()
    return sent!
  })
  expect(log.body).toMatchObject({
    api_url: '/finance/expresspay',
    payload_data: { payable_amount: 5 },
    response_data: { status: 'success', data: { data: { billing_details: { payment_trans_id: 'PT-1' } } } },
  })
  // Searches the whole call as text, so a value that slipped through under another name would fail
  // the test as well.
  expect(JSON.stringify(log)).not.toContain('hidden')
})
