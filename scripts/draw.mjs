// Renders the app's drawings to the pictures it ships: `node scripts/draw.mjs [name ...]`, all of them without a name.
import { execFileSync } from 'node:child_process'
import { mkdirSync } from 'node:fs'
import { dirname } from 'node:path'
import { chromium } from '@playwright/test'
import { appPictures } from '../assets/drawings/app.mjs'
import { brandPictures } from '../assets/drawings/brand.mjs'
import { eventPictures } from '../demo/pictures/source/events.mjs'
import { placePictures } from '../demo/pictures/source/places.mjs'
import { portraitPictures } from '../demo/pictures/source/portraits.mjs'
import { tutorialPictures } from '../demo/pictures/source/tutorials.mjs'

/**
 * Each key is the picture's path within its folder, extension included. Where two sets share a
 * name, the one spread later wins.
 */
const folders = [
  ['assets', { ...brandPictures, ...appPictures }],
  ['demo/pictures', { ...placePictures, ...eventPictures, ...tutorialPictures, ...portraitPictures }],
]

const wanted = process.argv.slice(2)
const browser = await chromium.launch({
  executablePath: execFileSync('which', ['chromium'], { encoding: 'utf8' }).trim(),
})
const page = await browser.newPage()

for (const [folder, pictures] of folders) {
  for (const [name, { width, height, svg, quality = 82 }] of Object.entries(pictures)) {
    // A word matches the start of a name, so one word can pick a whole group.
    if (wanted.length > 0 && !wanted.some((word) => name.startsWith(word))) continue
    const path = new URL(`../${folder}/${name}`, import.meta.url).pathname
    mkdirSync(dirname(path), { recursive: true })
    // The drawing fills the viewport, so this sets the picture's size in pixels.
    await page.setViewportSize({ width, height })
    await page.setContent(`<style>body{margin:0}svg{display:block;width:100vw;height:100vh}</style>${svg}`)
    // Without this wait, text could be drawn in a fallback font.
    await page.evaluate(() => document.fonts.ready)
    // A PNG keeps its transparent background and takes no quality. Any other name becomes a JPEG,
    // at 82 unless the drawing says otherwise.
    await page.screenshot(
      name.endsWith('.png') ? { path, omitBackground: true } : { path, type: 'jpeg', quality },
    )
  }
}
await browser.close()
