// Runs all checks, or those named: `npm test -- types unit`.
import { exec } from 'node:child_process'
import { readFileSync } from 'node:fs'
import { promisify } from 'node:util'
import { gzipSync } from 'node:zlib'

/** What a signed-out user downloads: as much as an empty app with the same libraries, and a quarter more. */
const entryLimit = 327_000 * 1.25

async function bundleForBrowser() {
  await run('node scripts/bundle.ts')
  const page = readFileSync('dist/index.html', 'utf8')
  const scripts = Array.from(page.matchAll(/<script src="([^"]+)"/g), ([, path]) =>
    readFileSync(`dist${path}`),
  )
  const size = scripts.reduce((sum, script) => sum + gzipSync(script).length, 0)
  if (size === 0 || size > entryLimit)
    throw new Error(`The entry bundle has ${size} bytes gzipped; the limit is ${entryLimit}.`)
}

/** Makes the two native projects in a folder of their own, away from any that a developer has here. */
const prebuild = [
  'scratch=$(mktemp -d)',
  `trap 'rm -rf "$scratch"' EXIT`,
  'cp -r package.json app.config.ts assets "$scratch"',
  'ln -s "$PWD/node_modules" "$scratch"',
  'cd "$scratch"',
  'expo prebuild --no-install',
].join(' && ')

/** The iOS bundle goes through the compiler of the phones' engine; the Android one stays as Node.js can run it. */
const phones = [
  'expo export --platform ios --output-dir build/phones/ios',
  'expo export --platform android --no-bytecode --no-minify --output-dir build/phones/android',
].join(' && ')

type Check = string | (() => Promise<void>)

const stages: Record<string, Check>[] = [
  {
    types: 'tsc',
    lint: 'eslint . --max-warnings 0',
    format: 'prettier --check .',
    browser: bundleForBrowser,
    phones,
    prebuild,
    chromium: 'node scripts/chromium.ts',
  },
  // These have the machine to themselves: they fail when an answer takes too long.
  { unit: 'jest' },
  { phone: 'node --test --test-force-exit e2e/phone/journey.ts' },
  { journeys: 'node scripts/bundle.ts && playwright test' },
]

const env = { ...process.env, CI: '1', NO_COLOR: '1' }
const run = (command: string) => promisify(exec)(`(${command}) 2>&1`, { env, maxBuffer: Infinity })

async function passes([name, check]: [string, Check]) {
  const start = performance.now()
  const tell = (result: string) => {
    const seconds = (performance.now() - start) / 1000
    console.log(`${result} ${name.padEnd(8)} ${seconds.toFixed(1).padStart(6)} s`)
  }
  try {
    await (typeof check === 'string' ? run(check) : check())
    tell('✓')
    return true
  } catch (error) {
    tell('✗')
    console.log((error as { stdout?: string }).stdout ?? String(error))
    return false
  }
}

const wanted = process.argv.slice(2)
const results: boolean[] = []
for (const stage of stages) {
  const checks = Object.entries(stage).filter(([name]) => wanted.length === 0 || wanted.includes(name))
  results.push(...(await Promise.all(checks.map(passes))))
}
const passed = results.filter(Boolean).length
console.log(`${passed} passed, ${results.length - passed} failed`)
process.exitCode = passed > 0 && passed === results.length ? 0 : 1
