import { everyMarkup, everyWord } from './markup.ts'
import { expect, openWall, read, test } from './test.ts'

test('whatever a post is written with, it stays in its box and can be read on a small phone', async ({
  page,
  backEnd,
}) => {
  const greeting = '<p>Dear neighbours,</p><p>Join us for food &amp; music. It&rsquo;s free</p>'
  const trap =
    '<a href="https://example.com/trap"><div style="transform:translateY(-150px);height:150px"></div></a>'
  backEnd.town.posts.find(({ topic }) => topic.startsWith('Sunset'))!.description =
    trap + greeting + everyMarkup
  await page.setViewportSize({ width: 320, height: 568 })
  await openWall(page)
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
