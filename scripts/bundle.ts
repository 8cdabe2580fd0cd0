// Makes the browser build in dist/, unless the one there was made from the same sources and settings.
import { spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, globSync, readFileSync, writeFileSync } from 'node:fs'

/**
 * Lies inside dist/, so deleting that folder also brings on a new build.
 */
const stamp = 'dist/.sources'

function hashOfSources() {
  const hash = createHash('sha256')
  // Sorted, so that the order of listing does not change the hash. The path counts as well as the
  // content, so a renamed file means a new build.
  for (const file of globSync(['{src,assets}/**/*.*', '*.{ts,js,json}', '.env*']).sort())
    hash.update(file).update(readFileSync(file))
  for (const [name, value] of Object.entries(process.env).sort())
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${value}\n`)
  return hash.digest('hex')
}

const hash = hashOfSources()
if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== hash) {
  console.log('Building the browser app, which takes a minute or two …')
  const { status } = spawnSync('expo', ['export', '--platform', 'web'], {
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1' },
    stdio: ['ignore', 'ignore', 'inherit'],
  })
  if (status !== 0) process.exit(1)
  // Written only after a successful export, so a failed one is tried again on the next run.
  writeFileSync(stamp, hash)
}
