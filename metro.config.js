import { getDefaultConfig } from 'expo/metro-config'
import { withBackEnd } from './demo/middleware.ts'

const config = getDefaultConfig(import.meta.dirname)
// In development the stand-in back end answers on the bundler's own address, to browsers and phones alike.
config.server.enhanceMiddleware = withBackEnd

export default config
