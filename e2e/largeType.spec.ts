// Those who need large letters set them in their phone: here the texts are drawn at twice their size.
import dayjs from 'dayjs'
import { expect, openForm, openFromMore, press, signIn, test } from './test.ts'

test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    const sizes = ['font-size', 'line-height']
    // Each change to the document goes through all sized elements again. Without this memory a
    // 14px text would grow to 28px, then to 56px, and so on.
    const enlarged = new WeakSet<Element>()
    const enlarge = (element: HTMLElement) => {
      if (enlarged.has(element)) return
      enlarged.add(element)
      for (const size of sizes) {
        // A size that is not set reads as an empty string and gives NaN, which the next line
        // skips; 16px becomes 32px.
        const length = parseFloat(element.style.getPropertyValue(size))
        if (length) element.style.setProperty(size, `${2 * length}px`)
      }
    }
    // It watches for added and removed nodes, not for attributes, so the styles set above do not
    // wake it again.
    new MutationObserver(() =>
      document.querySelectorAll<HTMLElement>('[style*=font-size]').forEach(enlarge),
    ).observe(document, { subtree: true, childList: true })
  }),
)

test('an invoice shows its whole number', async ({ page }) => {
  await page.goto('/')
  await signIn(page, 'Mariam')
  await press(page, 'Remind me later')
  await page.getByRole('tab', { name: 'My Finance' }).click()
  await page.getByRole('button', { name: 'Pay Bills' }).last().click()
  const invoice = page.getByText(/^Invoice INV-/).first()
  await invoice.waitFor()
  expect(await invoice.evaluate((text) => text.scrollHeight - text.clientHeight)).toBeLessThan(3)
  expect(await invoice.evaluate((text) => text.scrollWidth - text.clientWidth)).toBe(0)
})

test('the last day of a month can be reached', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 })
  await page.goto('/')
  await signIn(page, 'Mariam')
  await press(page, 'Remind me later')
  await openFromMore(page, 'My Services')
  await openForm(page, 'Guest Registration')
  await page.getByLabel('Check In Date').click()
  // A month that takes six weeks.
  let month = dayjs().startOf('month')
  // Counts from Sunday as 0. A month of 31 days that starts on a Friday gives 5 + 31 = 36 and
  // needs a sixth row; one of 30 days gives 35 and is passed over. Each step also turns the
  // calendar, which keeps it in line with `month`.
  for (; month.day() + month.daysInMonth() <= 35; month = month.add(1, 'month'))
    await press(page, 'Next month')
  const lastDay = page.getByRole('button', { name: month.endOf('month').format('dddd, D MMMM YYYY') })
  // Without this the check after scrolling would prove nothing.
  await expect(lastDay).not.toBeInViewport({ ratio: 1 })
  await page.getByTestId('Calender').hover()
  await page.mouse.wheel(0, 900)
  await expect(lastDay).toBeInViewport({ ratio: 1 })
})
