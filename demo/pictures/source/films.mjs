// Records the sample films: `node demo/pictures/source/films.mjs`.
import { execFileSync } from 'node:child_process'
import { readFileSync, writeFileSync } from 'node:fs'
import { chromium } from '@playwright/test'

/**
 * A name serves twice, for the still that is read (.jpg) and the film that is written (.mp4). A
 * caption stays for three seconds, so three of them make a film of nine.
 */
const films = {
  'tutorial-pay': ['Open My Finance', 'Choose what you want to pay', 'Pay by card, and you are done'],
  'tutorial-services': ['Open Services', 'Fill in the request', 'Follow it under My Requests'],
}
const folder = new URL('../', import.meta.url)

/** Runs in the browser: the picture comes slowly nearer while the steps go by. */
async function record([picture, steps]) {
  const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 480 })
  const image = Object.assign(new Image(), { src: picture })
  await image.decode()
  const pen = canvas.getContext('2d')
  const seconds = 3 * steps.length
  const draw = (time) => {
    // Zoom grows from 1 to 1.12. At the end the picture is 716.8 wide and starts at x -38.4, so
    // its centre stays at 320.
    const zoom = 1 + (0.12 * time) / seconds
    pen.drawImage(image, 320 - 320 * zoom, 240 - 240 * zoom, 640 * zoom, 480 * zoom)
    pen.fillStyle = 'rgba(61, 57, 54, 0.85)'
    pen.fillRect(0, 404, 640, 76)
    const step = Math.min(steps.length - 1, Math.floor(time / 3))
    // Fades a new caption in over a third of a second: at 3.1 seconds, step is 1 and alpha about
    // 0.3.
    pen.globalAlpha = Math.min(1, (time - 3 * step) * 3)
    pen.fillStyle = '#ffffff'
    pen.font = '600 26px system-ui, sans-serif'
    pen.textAlign = 'center'
    pen.fillText(`${step + 1}. ${steps[step]}`, 320, 451)
    pen.globalAlpha = 1
  }
  draw(0)
  const recorder = new MediaRecorder(canvas.captureStream(25), {
    mimeType: 'video/mp4;codecs=avc1.42E01E',
    videoBitsPerSecond: 250_000,
  })
  const parts = []
  recorder.ondataavailable = ({ data }) => parts.push(data)
  // The recorder hands over its last data before it fires stop, so parts is complete once this
  // resolves.
  const stopped = new Promise((resolve) => (recorder.onstop = resolve))
  recorder.start()
  const start = performance.now()
  const timer = setInterval(() => {
    const time = (performance.now() - start) / 1000
    if (time < seconds) return draw(time)
    clearInterval(timer)
    recorder.stop()
  }, 40)
  await stopped
  const bytes = new Uint8Array(await new Blob(parts).arrayBuffer())
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''))
}

const browser = await chromium.launch({
  executablePath: execFileSync('which', ['chromium'], { encoding: 'utf8' }).trim(),
})
const page = await browser.newPage()
for (const [name, steps] of Object.entries(films)) {
  const picture = readFileSync(new URL(`${name}.jpg`, folder)).toString('base64')
  // record is sent to the page as source text, so it can use its argument and browser globals, but
  // not films or folder.
  const film = await page.evaluate(record, [`data:image/jpeg;base64,${picture}`, steps])
  writeFileSync(new URL(`${name}.mp4`, folder), film, 'base64')
}
await browser.close()
