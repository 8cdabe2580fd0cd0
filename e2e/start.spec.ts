import { globSync, readFileSync } from 'node:fs'
import { basename } from 'node:path'
import { gzipSync } from 'node:zlib'
import type { Page } from '@playwright/test'
import { dayFromNow } from '../demo/dates.ts'
import { expect, signIn, test } from './test.ts'

/** Gzipped bytes: as much as an empty app with the same libraries, and a quarter more. */
const limit = 386_000

/** Libraries that only features need, each by a text that it alone holds. */
const heavyLibraries = {
  animation: '[Reanimated]',
  calendar: 'stylesheet.calendar.header',
  markup: 'TRenderEngineProvider',
  'phone numbers': 'country_calling_codes',
}

test.skip(Boolean(process.env.DEV_SERVER), 'Only a release is split and weighed.')

/** The files of all the scripts that the page asks for, from now on. */
function watchScripts(page: Page) {
  const files: string[] = []
  page.on('request', (request) => {
    if (request.resourceType() === 'script') files.push(`dist${new URL(request.url()).pathname}`)
  })
  return files
}

const librariesIn = (files: string[]) => {
  const code = files.map((file) => readFileSync(file, 'utf8')).join()
  return Object.entries(heavyLibraries).flatMap(([name, mark]) => (code.includes(mark) ? [name] : []))
}

/** The screens that these tables load, by the names that their scripts begin with. */
const screensIn = (tables: string[]) =>
  tables.flatMap((table) =>
    Array.from(readFileSync(table, 'utf8').matchAll(/import\('(.+?)'\)/g), ([, path]) => basename(path!)),
  )
const nameOf = (file: string) => basename(file).replace(/-[0-9a-f]{32}\.js$/, '')

test('the sign-in is light, however many features there are', async ({ page }) => {
  const scripts = watchScripts(page)
  await page.goto('/')
  await page.getByLabel('Email').fill('mariam@example.com')
  await page.waitForLoadState('networkidle')

  const weight = scripts.reduce((sum, file) => sum + gzipSync(readFileSync(file)).length, 0)
  console.log(`The sign-in fetches ${weight} bytes gzipped in ${scripts.length} scripts.`)
  expect(weight).toBeGreaterThan(0)
  expect(weight).toBeLessThanOrEqual(limit)
  expect(scripts.map(nameOf)).not.toContain('featureScreens')
  expect(librariesIn(scripts)).toEqual([])
  // A mark that its library no longer holds would prove nothing.
  expect(librariesIn(globSync('dist/**/*.js'))).toEqual(Object.keys(heavyLibraries))
})

test("the dashboard fetches no other feature's screens, and no library for what is not open", async ({
  page,
  backEnd,
}) => {
  // With so much of his tenancy left, Daniel is asked nothing.
  backEnd.town.tenures.find(({ id_user }) => id_user === '1002')!.end = dayFromNow(300)
  const scripts = watchScripts(page)
  await page.goto('/')
  await signIn(page, 'Daniel')
  await expect(page.getByText('Total Services')).toBeVisible()

  const fetched = scripts.map(nameOf)
  const others = screensIn(globSync('src/features/!(home)/routes.ts'))
  expect(fetched).toContain('Overview')
  expect(others).toContain('ServiceRequest')
  expect(fetched.filter((name) => others.includes(name))).toEqual([])
  expect(fetched).not.toContain('HolidayModal')
  expect(librariesIn(scripts)).toEqual(['animation'])
})
