// Makes the native project in android/ or ios/, unless the one there was made from the same settings and packages.
// `expo run` alone takes whichever project it finds, with the links, merchants and updates of an earlier run.
import { execFileSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, globSync, readFileSync, writeFileSync } from 'node:fs'
import type { ExpoConfig } from 'expo/config'

const platform = process.argv[2]
if (platform !== 'android' && platform !== 'ios') throw new Error('Name the platform: android or ios')
const stamp = `${platform}/.sources`

function hashOfSources() {
  const settings = execFileSync('expo', ['config', '--json'], { encoding: 'utf8' })
  const { android, updates }: ExpoConfig = JSON.parse(settings)
  const files = [
    ...globSync(['app.config.ts', 'package-lock.json', 'assets/*.png']).sort(),
    android?.googleServicesFile,
    updates?.codeSigningCertificate,
  ]
  const hash = createHash('sha256').update(settings)
  for (const file of files) if (file) hash.update(readFileSync(file))
  return hash.digest('hex')
}

const hash = hashOfSources()
if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== hash) {
  // `expo run` installs the pods itself.
  execFileSync('expo', ['prebuild', '--platform', platform, '--no-install'], { stdio: 'inherit' })
  writeFileSync(stamp, hash)
}
