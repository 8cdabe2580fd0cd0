import { execSync, spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'

/** The browser that the journeys run in: the one that CHROMIUM names, else the first on the PATH. */
export function findChromium() {
  const { stdout } = spawnSync('which', ['chromium', 'chromium-browser', 'google-chrome'], {
    encoding: 'utf8',
  })
  return process.env.CHROMIUM || stdout.split('\n')[0]
}

if (import.meta.main && !findChromium()) {
  if (process.getuid?.() !== 0 || !existsSync('/etc/debian_version')) {
    console.log('The journeys need Chromium: install it, or name the program in CHROMIUM.')
    process.exit(1)
  }
  execSync('apt-get update && apt-get install --yes --no-install-recommends chromium', {
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    stdio: 'inherit',
  })
}
