// Installs the packages unless they are already those of package-lock.json. Runs on whatever Node.js the
// machine has; every other script runs on the one that this installs.
import { execSync } from 'node:child_process'
import { readFileSync } from 'node:fs'

function packagesIn(lock) {
  try {
    return JSON.parse(readFileSync(new URL(`../${lock}`, import.meta.url), 'utf8')).packages
  } catch {
    return {}
  }
}

const installed = packagesIn('node_modules/.package-lock.json')
const isInstalled = ([path, { version, optional }]) =>
  !path || optional || installed[path]?.version === version

if (!Object.entries(packagesIn('package-lock.json')).every(isInstalled)) {
  console.log('Installing the packages, which takes a minute or two …')
  execSync('npm ci --no-audit --no-fund --loglevel=error', {
    cwd: new URL('..', import.meta.url),
    stdio: 'inherit',
  })
}
