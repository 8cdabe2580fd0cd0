import { registerRootComponent } from 'expo'
import { App } from './src/App'

// While developing, the browser shows every piece of the kit at /kit. Releases do not even hold it.
const isKit = __DEV__ && globalThis.location?.pathname === '/kit'
// eslint-disable-next-line @typescript-eslint/no-require-imports
const { KitApp } = __DEV__ ? (require('./src/KitApp') as typeof import('./src/KitApp')) : {}

registerRootComponent((isKit && KitApp) || App)
