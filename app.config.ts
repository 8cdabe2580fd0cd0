import type { ExpoConfig } from 'expo/config'

const env = process.env
const identity = 'ae.keldra.homedesk'

const config: ExpoConfig = {
  name: 'Keldra',
  slug: 'homedesk',
  scheme: 'keldra',
  version: '5.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  experiments: { reactCompiler: true },
  platforms: ['ios', 'android', 'web'],
  ios: { bundleIdentifier: identity, supportsTablet: false },
  android: { package: identity },
  web: { bundler: 'metro', output: 'single' },
}

export default config
