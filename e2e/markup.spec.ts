/*
 * Writes markup into the description of one post, opens the wall on a screen 320 pixels wide and
 * checks what the opened post shows. The first test scrolls to each word that the samples have to
 * show, then presses a button of the post, which fails if something lies over it. The second
 * measures boxes to see that tables and pictures keep their form. Both change the post before the
 * wall is opened, so that the app meets the new text from the start.
 */
import type { Locator } from '@playwright/test'
import { everyMarkup, everyWord } from './markup.ts'
import { expect, openWall, read, test } from './test.ts'

test('whatever a post is written with, it stays in its box and can be read on a small phone', async ({
  page,
  backEnd,
}) => {
  const greeting = '<p>Dear neighbours,</p><p>Join us for food &amp; music. It&rsquo;s free</p>'
  // An empty link, 150 pixels high and moved up by its own height. Unless the post holds it in, it
  // lies over whatever stands above the description.
  const trap =
    '<a href="https://example.com/trap"><div style="transform:translateY(-150px);height:150px"></div></a>'
  backEnd.town.posts.find(({ topic }) => topic.startsWith('Sunset'))!.description =
    trap + greeting + everyMarkup
  await page.setViewportSize({ width: 320, height: 568 })
  await openWall(page)
  // The wall shows the greeting as plain text: its paragraphs are joined by a space, and its
  // entities have become & and ’.
  await page.getByTestId('Post').getByText('Dear neighbours, Join us for food & music. It’s free').click()

  const post = page.getByRole('dialog', { name: 'Events' })
  for (const word of everyWord) {
    const shown = post.getByText(word).first()
    await shown.evaluate((words) => {
      words.scrollIntoView({ block: 'center', inline: 'center' })
      // A script scrolls even a box that cuts its content off, which no finger can.
      for (let box = words.parentElement; box; box = box.parentElement)
        if (getComputedStyle(box).overflowX === 'hidden') box.scrollLeft = 0
    })
    await expect(shown, word).toBeInViewport({ ratio: 0.99 })
  }

  await post.getByLabel('GOING', { exact: true }).click()
  await read(page, 'Interest Recorded')
})

const boxOf = async (part: Locator) => (await part.boundingBox())!

test('a newsletter keeps the columns of its timetable, and the marks and pictures of its lists', async ({
  page,
  backEnd,
}) => {
  const picture = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" width="600" height="300"><rect width="600" height="300" fill="teal"/></svg>')}`
  backEnd.town.posts.find(({ topic }) => topic.startsWith('Sunset'))!.description = `
    <table style="font-size:16px">
      <tr><td>Harbour news<td>January
      <tr><td colspan=2><table>
        <tr><th>Pool<th>Ladies<th>Families
        <tr><td>Monday<td>8-10<td>10-18
      </table>
      <tr><td colspan=2><ol><li>Shower first<li>No glass</ol><ul><li><img alt="The deck" src="${picture}"></ul>
      <tr><td>Do come along<td><table><tr><td>When<td>Friday<tr><td>Where<td>Community hall</table>
      <tr><td>800 123<td>example.com
    </table>
    <table style="font-size:16px">
      <tr><th>Rules<th>Gym<th>Court
      <tr><td><ol type=a start=3><li><p>Wipe</p><ul><li>mats<ul><li>twice</ul></ul><li>Rack</ol><td>6-22<td>7-21
    </table>`
  await page.setViewportSize({ width: 320, height: 568 })
  await openWall(page)
  await page.getByTestId('Post').getByText('Harbour news').click()

  const post = page.getByRole('dialog', { name: 'Events' })
  const words = (text: string) => post.getByText(text, { exact: true })
  await expect(words('1.')).toBeVisible()
  await expect(words('2.')).toBeVisible()
  // Letters that start at 3 give c and d. Here a marker and the words of its item form one text.
  for (const item of ['c. Wipe', '• twice', 'd. Rack']) await expect(words(item)).toBeVisible()

  const [ladies, monday, hours] = await Promise.all(
    ['Ladies', 'Monday', '8-10'].map((cell) => boxOf(words(cell))),
  )
  // With 0 digits `toBeCloseTo` allows less than half a pixel: the hours stand in Monday's row and
  // in the column of Ladies.
  expect(hours!.y).toBeCloseTo(monday!.y, 0)
  expect(hours!.x).toBeCloseTo(ladies!.x, 0)

  const [where, hall] = await Promise.all(['Where', 'Community hall'].map((cell) => boxOf(words(cell))))
  expect(hall!.y).toBeCloseTo(where!.y, 0)
  expect(hall!.x + hall!.width).toBeLessThan(320)

  const { x, width } = await boxOf(post.getByRole('img', { name: 'The deck' }))
  // The picture is 600 pixels wide by nature. It has to shrink to fit, but not to the width of a
  // narrow column.
  expect(width).toBeGreaterThan(200)
  expect(x + width).toBeLessThan(320)
})
