/*
 * Opens the Other Details page under three different answers to the admin fee request and checks
 * which cards appear. Each fault is queued before the screens are rendered, so that it meets the
 * first request.
 */
import { act, screen } from '@testing-library/react-native'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import { go } from '@/ui/navigation/go'
import ServiceCharges from './ServiceCharges'

// Only the sheet's body is rendered, so the texts looked for cannot come from its head or title.
jest.mock('../RisingSheet', () => ({ RisingSheet: ({ children }: { children: unknown }) => children }))

const backEnd = connectBackEnd()

test.each([
  ['none counts as 0', { body: { status: 'success', data: { pm_charges: null } } }, 'AED 0.00', 'Try again'],
  ['one that is refused hides itself alone', { body: { status: 'fail' } }, 'Total Utility', 'Admin Fees'],
  ['one that is not known can be asked for again', { drop: true }, 'Try again', 'Admin Fees'],
])('the admin fee: %s', async (_, fault, shown, missing) => {
  await signInAs('Mariam')
  backEnd.faults.next('nocPMChargeDetails', fault)
  await renderScreens({ Finance: () => null, Service: ServiceCharges })
  // Id 2 selects the page of the other charges, where the fee is listed.
  await act(async () => go('Service', { id: 2 }))
  await screen.findByText(shown)
  expect(screen.queryByText(missing)).toBeNull()
})
