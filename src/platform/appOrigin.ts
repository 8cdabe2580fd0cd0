import { TurboModuleRegistry, type TurboModule } from 'react-native'

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL: string | null }
}

const { scriptURL } = TurboModuleRegistry.getEnforcing<SourceCode>('SourceCode').getConstants()

/** Where the app's code was fetched from: while developing, the bundler as this phone reaches it. A release has none. */
export const appOrigin = scriptURL?.match(/^https?:\/\/[^/]+/)?.[0]
