/*
 * Reports issues the way residents do: from a scanned code in a common area, or against another
 * unit with a photo. `holdUp` replaces the camera inside the page, so a scan needs no device and
 * can be refused at will. `openIssues` brings Daniel to the reporting tab. The tests then file a
 * report and look it up in the list by its number or its text, and the back end's record shows how
 * many requests it took.
 */
import type { Page } from '@playwright/test'
import { toQR } from 'toqr'
import { choose, expect, openFromMore, press, read, signIn, test } from './test.ts'

/** From now on the camera sees this code, or is refused. */
const holdUp = (page: Page, code: string | null) =>
  page.evaluate(
    (dots) => {
      // The replacement lasts until the page is loaded anew. It has to be in place before the
      // scanner opens, and a later call simply swaps the code.
      navigator.mediaDevices.getUserMedia = async () => {
        // This is the error a browser raises when the user denies the camera.
        if (!dots) throw new DOMException('Permission denied', 'NotAllowedError')
        const canvas = Object.assign(document.createElement('canvas'), { width: 480, height: 640 })
        const paper = canvas.getContext('2d')!
        const side = Math.sqrt(dots.length)
        // The stream is taken before anything is drawn, because a canvas stream sends a frame when
        // the canvas changes.
        const stream = canvas.captureStream()
        paper.fillStyle = 'white'
        paper.fillRect(0, 0, 480, 640)
        paper.fillStyle = 'black'
        // The dots form a square listed row by row. With 21 to a side, dot 22 is column 1 of row 1
        // and is painted at 164, 244. Such a code is 168 wide, which leaves 156 on the left and
        // right and 236 above and below.
        dots.forEach(
          (dot, i) => dot && paper.fillRect(156 + (i % side) * 8, 236 + Math.floor(i / side) * 8, 8, 8),
        )
        return stream
      }
    },
    code === null ? null : [...toQR(code)],
  )

async function openIssues(page: Page) {
  await page.goto('/')
  await signIn(page, 'Daniel')
  await press(page, 'Renew Later')
  await openFromMore(page, 'Report An Issue')
  await page.getByRole('tab', { name: 'Report an Issue' }).click()
}

test('a tenant scans the code in the gym, reports what is broken there, and writes about it', async ({
  page,
  backEnd,
}) => {
  await openIssues(page)
  await press(page, 'Report an Issue in Common Area')

  await holdUp(page, null)
  await press(page, 'SCAN QR')
  await expect(page.getByText('No access to camera')).toBeVisible()
  await press(page, 'CLOSE')

  await holdUp(page, 'AR-GATE-01')
  await press(page, 'SCAN QR')
  await read(page, 'Can not access Community')

  await holdUp(page, 'MH-B-GYM-01')
  await press(page, 'SCAN QR')
  await expect(page.getByRole('combobox', { name: 'Common Area' })).toHaveText('Gym')
  await page.getByRole('textbox', { name: /Additional Notes/ }).fill('The belt slips')
  await press(page, 'Done')
  // The number links the message to the entry in the list. Had none been found, the next click
  // would look for "#undefined" and fail.
  const number = /SR-\d+/.exec(await read(page, 'has been reported'))?.[0]
  // Two codes were looked up; the attempt without a camera never got as far as the server.
  expect(backEnd.sent('getQrdataCommonArea')).toHaveLength(2)

  await page.getByText(`#${number}`).click()
  await expect(page.getByRole('dialog')).toContainText(/Tower B.*Podium.*Gym.*The belt slips/)
  await page.getByText('Add Comment').click()
  await page.getByRole('textbox', { name: 'Comment' }).fill('It has stopped altogether')
  await press(page, 'Submit')
  await read(page, 'Daniel It has stopped altogether')
})

test('a report against a unit, with a photo, outlasts a lost connection', async ({ page, backEnd }) => {
  await openIssues(page)
  await press(page, 'Report an Issue Against Another Unit')
  // The chooser can open as soon as the option is clicked, so the wait for it begins earlier.
  const chooser = page.waitForEvent('filechooser')
  await press(page, 'UPLOAD PHOTO')
  await page.getByText('Choose from Gallery').click()
  await (await chooser).setFiles('demo/pictures/tenant.png')
  await choose(page, 'Category', 'Parking')
  await choose(page, 'Community', 'Lumira Heights')
  await choose(page, 'Unit', 'A-0811')
  await page.getByRole('textbox', { name: /Additional Notes/ }).fill('A van stands across two bays')

  // With `Infinity` every attempt is dropped until `clear`, so a silent retry by the app cannot
  // succeed either.
  backEnd.faults.next('addcomplaint', { drop: true }, Infinity)
  await press(page, 'Done')
  await read(page, 'check your internet connection')
  backEnd.faults.clear()
  // Pressing Done again is all it takes: the photo and the choices must still be in the form.
  await press(page, 'Done')
  await read(page, 'has been reported')

  await page.getByRole('button', { name: /#SR.*Issue Against Another Unit/ }).click()
  await expect(page.getByRole('dialog')).toContainText(/A-0811.*two bays.*View Attachment/)
})

test('two taps on Done file one issue, which stands in the list of its own community', async ({
  page,
  backEnd,
}) => {
  await page.goto('/')
  await signIn(page, 'Mariam')
  await press(page, 'Remind me later')
  await openFromMore(page, 'Report An Issue')
  await page.getByRole('tab', { name: 'Report an Issue' }).click()
  await press(page, 'Report an Issue Against Another Unit')
  await choose(page, 'Category', 'Noise')
  await choose(page, 'Community', 'Tarfa Grove')
  await choose(page, 'Unit', 'Villa 14')
  await page.getByRole('textbox', { name: /Additional Notes/ }).fill('Drums at night')

  // Both arrive before anything is drawn, and the second in a later second than the first.
  await page.getByRole('button', { name: 'Done' }).evaluate((done: HTMLElement) => {
    done.click()
    const second = new Date().getSeconds()
    // The empty loop holds the page's thread for up to a second, so neither a redraw nor an answer
    // can come between the two clicks.
    while (new Date().getSeconds() === second);
    done.click()
  })
  const number = /SR-\d+/.exec(await read(page, 'has been reported'))?.[0]
  await expect(page.getByRole('button', { name: RegExp(`#${number}`) })).toContainText('Tarfa Grove')
  // One entry means the second click filed nothing. The ids belong to the community and unit
  // chosen in the form, not to the resident's own.
  expect(backEnd.sent('addcomplaint')).toMatchObject([{ id_community: '27', id_unit: '2712' }])
})
