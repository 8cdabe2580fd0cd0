// What Android Studio and Xcode are given to build.
import assert from 'node:assert/strict'
import { execFileSync } from 'node:child_process'
import * as fs from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { test, type TestContext } from 'node:test'

interface Linked {
  name: string
  version: string
}

/**
 * The major version: "1.2.3" gives "1". Packages that differ only in the later parts count as one
 * SDK.
 */
const sdkOf = ({ version }: Linked) => version.split('.')[0]

for (const platform of ['android', 'ios'])
  void test(`${platform} links every package once, and those of Expo from one SDK`, () => {
    // It ends well whatever it finds.
    const report = execFileSync('expo-modules-autolinking', ['verify', '--json', '--platform', platform])
    const { duplicates, dependencies }: Record<'duplicates' | 'dependencies', Linked[]> = JSON.parse(
      String(report),
    )
    assert.deepEqual(duplicates, [])

    // The version of `expo` itself is the measure. If it were not among the dependencies, taking
    // its version would throw and fail the test.
    const sdk = sdkOf(dependencies.find(({ name }) => name === 'expo')!)
    const strangers = dependencies.filter((one) => /^(expo-|@expo\/)/.test(one.name) && sdkOf(one) !== sdk)
    assert.deepEqual(strangers, [])
  })

/** A folder of its own, away from any native project that a developer has here, and from their settings. */
function scratchCopy(context: TestContext) {
  const cwd = fs.mkdtempSync(join(tmpdir(), 'native-'))
  // Runs whether the test passes or fails. Removing the folder deletes the link to node_modules,
  // not what it points to.
  context.after(() => fs.rmSync(cwd, { recursive: true }))
  for (const name of ['package.json', 'app.config.ts', 'assets'])
    fs.cpSync(name, join(cwd, name), { recursive: true })
  // Linked, since a copy for each test would be slow. The three entries above are real copies, so
  // a script that changes them leaves the repository alone.
  fs.symlinkSync(resolve('node_modules'), join(cwd, 'node_modules'))
  // Only these variables are handed on, so a setting exported in the developer's shell cannot
  // change a result. A test's own settings are spread last and win over the rest.
  const machine = { PATH: process.env.PATH, HOME: process.env.HOME, NODE_ENV: process.env.NODE_ENV }
  return {
    path: (file: string) => join(cwd, file),
    read: (file: string) => fs.readFileSync(join(cwd, file), 'utf8'),
    make: (platform: string, settings: Record<string, string> = {}) =>
      execFileSync('node', [resolve('scripts/nativeProject.ts'), platform], {
        cwd,
        stdio: 'pipe',
        env: { ...machine, CI: '1', EXPO_OFFLINE: '1', ...settings },
      }),
  }
}

const realServer = {
  EXPO_PUBLIC_SERVER_URL: 'https://residents.example.com/',
  APPLE_PAY_MERCHANTS: 'merchant.example',
}

void test('iOS asks for no certificate with nothing set, and gets the settings of a later run', (context) => {
  const { make, read } = scratchCopy(context)
  const entitlements = () => read('ios/Keldra/Keldra.entitlements')
  make('ios')
  assert.doesNotMatch(entitlements(), /associated-domains|in-app-payments/)
  for (const use of ['PhotoLibraryAdd', 'Microphone'])
    assert.match(read('ios/Keldra/Info.plist'), new RegExp(`<key>NS${use}UsageDescription</key>`))

  // Runs in the same folder as before, so the entitlements written without settings have to be
  // brought up to date, not merely created.
  make('ios', realServer)
  assert.match(entitlements(), /applinks:residents\.example\.com/)
  assert.match(entitlements(), /merchant\.example/)
})

void test('Android keeps what it has built until a setting changes', (context) => {
  const { make, read, path } = scratchCopy(context)
  make('android')
  // An empty folder serves as the mark: it is still there after a second run with equal settings
  // only if the project was not made afresh.
  fs.mkdirSync(path('android/build'))
  make('android')
  assert.ok(fs.existsSync(path('android/build')))

  make('android', realServer)
  assert.match(read('android/app/src/main/AndroidManifest.xml'), /android:host="residents\.example\.com"/)
})

void test('Android shows the app light and not mirrored, lets it record nothing, and opens no old link', (context) => {
  const { make, read } = scratchCopy(context)
  make('android')
  const manifest = read('android/app/src/main/AndroidManifest.xml')
  assert.match(manifest, /android:supportsRtl="false"/)
  assert.match(manifest, /RECORD_AUDIO" tools:node="remove"/)

  const activity = read('android/app/src/main/java/ae/keldra/homedesk/MainActivity.kt')
  // The line breaks on both sides demand a whole import line, so a longer name that starts the
  // same does not count.
  for (const imported of ['android.content.Intent', 'androidx.appcompat.app.AppCompatDelegate'])
    assert.ok(activity.includes(`\nimport ${imported}\n`))
  // `[^}]*` allows no closing brace in between, so the night mode has to be set before
  // `super.onCreate(null)` and in the same block. The two patterns below are stricter: only white
  // space may part the statements.
  assert.match(activity, /MODE_NIGHT_NO\)[^}]*super\.onCreate\(null\)/)
  assert.match(activity, /isFromHistory\) setIntent\(Intent\(\)\)\s+super\.onCreate\(null\)/)
  assert.match(activity, /setIntent\(intent\)\s+super\.onNewIntent\(intent\)/)
})

void test('what a developer keeps in a native project stops the script, and stays', (context) => {
  const { make, read, path } = scratchCopy(context)
  // Puts a file in the way, expects the script to fail with the given words, and checks that the
  // file is untouched. The words are found because the error of a failed `execFileSync` includes
  // what the script wrote to stderr. The file is removed at the end, so that each case meets only
  // its own obstacle.
  const stops = (file: string, settings: Record<string, string>, words: RegExp) => {
    fs.writeFileSync(path(file), 'mine')
    assert.throws(() => make('android', settings), words)
    assert.equal(read(file), 'mine')
    fs.rmSync(path(file))
  }
  fs.mkdirSync(path('android'))
  stops('android/build.gradle', {}, /no record of making android\//)
  // `rmdirSync` removes only an empty folder, so this also fails if the refused run left anything
  // behind.
  fs.rmdirSync(path('android'))

  make('android')
  const firebase = 'android/app/google-services.json'
  stops(firebase, { GOOGLE_SERVICES_FILE: firebase }, /GOOGLE_SERVICES_FILE names .* Keep it elsewhere/)
  // The project was made without settings, so `realServer` is a change that calls for making it
  // anew, and that is when these files would be lost.
  for (const key of ['upload.keystore', 'upload', 'debug.keystore'])
    stops(`android/app/${key}`, realServer, new RegExp(`would delete android/app/${key}\\. Move`))
  // With the files gone the same settings go through: the refusals have not left the project
  // stuck.
  make('android', realServer)
})
