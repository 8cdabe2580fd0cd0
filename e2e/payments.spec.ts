import { atGateway, expect, press, signIn, test } from './test.ts'

test('an owner pays for one home: declined first, then paid, and nothing is owed any more', async ({
  page,
}) => {
  await page.goto('/')
  await signIn(page, 'Mariam')
  await press(page, 'Remind me later')

  await page.getByRole('button', { name: 'All Units' }).first().click()
  await page.getByText('Deselect All').click()
  await page.getByText('A-1204').click()
  await press(page, 'Apply')
  await expect(page.getByText('AED 5,424.05')).toBeVisible()

  const payByCard = async (answer: string) => {
    await press(page, 'Pay Now')
    await press(page, 'Pay with Credit / Debit Card')
    await atGateway(page, '5,424.05', answer)
  }
  await payByCard('Let the bank decline')
  await expect(page.getByRole('dialog')).toContainText('Your bank said “no” to this card.')
  await press(page, 'Close')

  await payByCard('Pay')
  await expect(page.getByRole('dialog')).toContainText('Payment Success')
  await press(page, 'Close')
  await expect(page.getByText('AED 0.00')).toBeVisible()
})
