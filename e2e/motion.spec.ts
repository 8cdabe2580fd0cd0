/*
 * Measures dialogs frame by frame. `framesAfter` clicks inside the page, so no frame passes unseen
 * between the click and the first measurement, and it stops once the document has no animations
 * left. With motion, the first and last edges tell the direction; without it, the number of frames
 * tells that nothing moved.
 */
import type { Page } from '@playwright/test'
import { expect, test } from './test.ts'

/** Presses a button and gives the dialog's top edge in each frame, until nothing moves any more. */
const framesAfter = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).evaluate(async (button: HTMLElement) => {
    const nextFrame = () => new Promise(requestAnimationFrame)
    const tops: number[] = []
    button.click()
    do {
      await nextFrame()
      const dialog = document.querySelector('[role=dialog]')
      // Frames without a dialog add nothing, so a dialog that closes at once gives an empty list.
      if (dialog) tops.push(dialog.getBoundingClientRect().top)
    } while (document.getAnimations().length > 0)
    return tops
  })

test.describe('with motion', () => {
  test.use({ contextOptions: { reducedMotion: 'no-preference' } })

  test('a dialog slides in, takes the keyboard, slides out and leaves nothing behind', async ({ page }) => {
    await page.goto('/')
    const rising = await framesAfter(page, 'Login')
    expect(rising[0]).toBeGreaterThan(rising.at(-1)!)
    await expect(page.getByRole('dialog')).toBeFocused()

    const sinking = await framesAfter(page, 'Close')
    expect(sinking[0]).toBeCloseTo(rising.at(-1)!, 0)
    await expect(page.locator('[role=dialog], [inert]')).toHaveCount(0)
  })
})

test('without motion a dialog is there at once, and gone at once', async ({ page }) => {
  await page.goto('/')
  expect(await framesAfter(page, 'Login')).toHaveLength(1)
  expect(await framesAfter(page, 'Close')).toEqual([])
})
