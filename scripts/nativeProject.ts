// Makes the native project in android/ or ios/, unless the one there was made from the same settings and packages.
// `expo run` alone takes whichever project it finds, with the links, merchants and updates of an earlier run.
// Making it deletes the folder first, so the script stops where something of the developer's would go with it.
import { execFileSync, spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, globSync, readdirSync, readFileSync, realpathSync, writeFileSync } from 'node:fs'
import { join, relative } from 'node:path'
import type { ExpoConfig } from 'expo/config'

const platform = process.argv[2]
if (platform !== 'android' && platform !== 'ios') throw new Error('Name the platform: android or ios')
/** Holds the hash of the sources, and then those of the keys that came with the project. */
const stamp = `${platform}/.sources`

function refuse(reason: string): never {
  console.error(`${reason}\nNothing was changed.`)
  process.exit(1)
}

function hashOf(files: string[], text = '') {
  const hash = createHash('sha256').update(text)
  for (const file of files) hash.update(readFileSync(file))
  return hash.digest('hex')
}

const isInProject = (file: string) => /^(android|ios)[\\/]/.test(relative('.', file))

/** The file that a setting names, if it names one. It has to outlast the native projects. */
function namedBy(setting: string, file?: string) {
  if (!file) return []
  if (!existsSync(file)) refuse(`${setting} names ${file}, which is not there.`)
  if (isInProject(file) || isInProject(realpathSync.native(file)))
    refuse(`${setting} names ${file}, but android/ and ios/ are deleted and made anew. Keep it elsewhere.`)
  return [file]
}

function hashOfSources() {
  const settings = execFileSync('expo', ['config', '--json'], { encoding: 'utf8' })
  const { android, updates }: ExpoConfig = JSON.parse(settings)
  const files = [
    ...globSync(['app.config.ts', 'package-lock.json', 'assets/*.png']).sort(),
    ...namedBy('GOOGLE_SERVICES_FILE', android?.googleServicesFile),
    ...namedBy('UPDATES_CERTIFICATE', updates?.codeSigningCertificate),
  ]
  return hashOf(files, settings)
}

/** Android Studio saves a keystore without any ending unless one is typed. */
const mayBeKey =
  /keystore|^key\.|^google-services\.|\.([jb]?ks|p12|pfx|pk?8|pem|key|crt|[cd]er|mobileprovision)$|^[^.]+$/i
const builtByTools = /^(build|Pods|DerivedData|\.gradle|\.cxx|\.kotlin|\.idea)$/

const keysIn = (folder: string): string[] =>
  readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name)
    if (entry.isDirectory()) return builtByTools.test(entry.name) ? [] : keysIn(path)
    return entry.isFile() && mayBeKey.test(entry.name) ? [path] : []
  })

function checkBeforeDeleting(folder: string, ownKeys: string[]) {
  if (ownKeys.length === 0)
    refuse(`This script has no record of making ${folder}/, and would delete it. Move it away, or delete it.`)
  const keys = keysIn(folder).filter((key) => !ownKeys.includes(hashOf([key])))
  if (keys.length > 0)
    refuse(
      `${folder}/ has to be made anew, which would delete ${keys.join(', ')}. Move that out of it first.`,
    )
}

const sources = hashOfSources()
const [madeFrom, ...ownKeys] = existsSync(stamp) ? readFileSync(stamp, 'utf8').split('\n') : []
if (madeFrom !== sources) {
  if (existsSync(platform)) checkBeforeDeleting(platform, ownKeys)
  // `expo run` installs the pods itself.
  const { status } = spawnSync('expo', ['prebuild', '--platform', platform, '--no-install'], {
    stdio: 'inherit',
  })
  // What a failed run leaves behind is ours too, and is made anew at the next.
  if (existsSync(platform))
    writeFileSync(
      stamp,
      [status === 0 ? sources : '', ...keysIn(platform).map((key) => hashOf([key]))].join('\n'),
    )
  if (status !== 0) process.exit(1)
}
