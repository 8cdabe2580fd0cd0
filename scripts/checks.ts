// Runs all checks, or those named: `npm test -- types unit`.
import { exec } from 'node:child_process'
import { promisify } from 'node:util'

/** The iOS bundle goes through the compiler of the phones' engine; the Android one stays as Node.js can run it. */
const phones = [
  'expo export --platform ios --output-dir build/phones/ios',
  'expo export --platform android --no-bytecode --no-minify --output-dir build/phones/android',
].join(' && ')

const stages: Record<string, string>[] = [
  {
    types: 'tsc',
    lint: 'eslint . --max-warnings 0',
    format: 'prettier --check .',
    browser: 'node scripts/bundle.ts',
    phones,
    prebuild: 'node --test e2e/phone/nativeProjects.ts',
    chromium: 'node scripts/chromium.ts',
  },
  // These have the machine to themselves: they fail when an answer takes too long.
  { unit: 'jest' },
  { phone: 'node --test --test-force-exit e2e/phone/journey.ts e2e/phone/everyScreen.ts' },
  { journeys: 'node scripts/bundle.ts && playwright test' },
]

const env = { ...process.env, CI: '1', NO_COLOR: '1' }
const run = (command: string) => promisify(exec)(`(${command}) 2>&1`, { env, maxBuffer: Infinity })

async function passes([name, command]: [string, string]) {
  const start = performance.now()
  const tell = (result: string) => {
    const seconds = (performance.now() - start) / 1000
    console.log(`${result} ${name.padEnd(8)} ${seconds.toFixed(1).padStart(6)} s`)
  }
  try {
    await run(command)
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
