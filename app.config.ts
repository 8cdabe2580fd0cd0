import { AndroidConfig, withAndroidManifest, withAndroidStyles, withMainActivity } from 'expo/config-plugins'
import type { ExpoConfig } from 'expo/config'

const env = process.env
const identity = 'ae.keldra.homedesk'
const orange = '#EF6A00'
const cream = '#FFF9EC'
const cameraPermission = 'Keldra uses the camera to scan QR codes and to photograph documents and issues.'
/** Never shown. Apple takes no build without it, since three libraries could record; each has to be given it. */
const microphonePermission = 'Keldra records no sound: it uses the camera for QR codes and photos only.'

/** Links to the firm's own pages open in the app. */
const linkServer = env.EXPO_PUBLIC_SERVER_URL && new URL(env.EXPO_PUBLIC_SERVER_URL)

/**
 * The links that the app has a screen for. With all of the host's pages Android would hand the app its own
 * documents back instead of showing them.
 */
const linkPaths = [
  ...['booking', 'course', 'service', 'issue', 'inbox', 'community', 'qrcodegen', 'resetPassword'],
  ...['move_', 'access_pass_', 'tenancy_', 'noc_for_', 'tawtheeq_', 'delivery_disposal_'],
  // UAE PASS leads back by the host, "://" and one of these.
  ...['/success', '/failure'],
].map((word) => ({ pathPrefix: `/${word}` }))
/** The portal's pages may lie deeper. A star ends at the first slash, so each depth has its own pattern. */
const pagePaths = ['/.*', '/.*/.*'].flatMap((above) =>
  ['qrcodegen', 'resetPassword'].map((word) => ({ pathPattern: `${above}/${word}/.*` })),
)

/** An update replaces the app's code, so it is taken only with the signature of a known certificate. */
const updates: ExpoConfig['updates'] =
  env.UPDATES_URL && env.UPDATES_CERTIFICATE
    ? {
        url: env.UPDATES_URL,
        codeSigningCertificate: env.UPDATES_CERTIFICATE,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
        // The app asks by itself when it starts.
        checkAutomatically: 'NEVER',
      }
    : { enabled: false }

const config: ExpoConfig = {
  name: 'Keldra',
  slug: 'homedesk',
  scheme: 'keldra',
  version: '5.0.0',
  runtimeVersion: { policy: 'appVersion' },
  platforms: ['ios', 'android', 'web'],
  orientation: 'portrait',
  icon: './assets/icon.png',
  // Granular: a screen brings only what it needs, and what several need comes with the first of them.
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
  updates,
  ios: {
    bundleIdentifier: identity,
    supportsTablet: false,
    userInterfaceStyle: 'light',
    config: { usesNonExemptEncryption: false },
    // Even an empty list is an entitlement, with which a simulator needs a certificate.
    associatedDomains: linkServer ? [`applinks:${linkServer.host}`] : undefined,
    entitlements: env.APPLE_PAY_MERCHANTS
      ? { 'com.apple.developer.in-app-payments': env.APPLE_PAY_MERCHANTS.split(',') }
      : {},
    infoPlist: {
      LSApplicationQueriesSchemes: ['uaepass'],
      // For "Save Image" in the share sheet.
      NSPhotoLibraryAddUsageDescription: 'Keldra saves the pictures you choose to your photos.',
    },
  },
  android: {
    package: identity,
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: orange },
    googleServicesFile: env.GOOGLE_SERVICES_FILE,
    // What the app keeps about its user stays on the phone.
    allowBackup: false,
    blockedPermissions: [
      'com.google.android.gms.permission.AD_ID',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    intentFilters: linkServer
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            // Android takes a port for part of the name, which then matches nothing.
            data: [...linkPaths, ...pagePaths].map((path) => ({
              scheme: 'https',
              host: linkServer.hostname,
              ...path,
            })),
            category: ['BROWSABLE', 'DEFAULT'],
          },
        ]
      : [],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  plugins: [
    ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 160, backgroundColor: cream }],
    ['expo-notifications', { icon: './assets/notification.png', color: orange, defaultChannel: 'default' }],
    [
      'expo-camera',
      {
        cameraPermission,
        microphonePermission,
        recordAudioAndroid: false,
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: 'Keldra attaches the photos you choose to your requests and your profile.',
        cameraPermission,
        microphonePermission,
      },
    ],
    ['expo-audio', { microphonePermission, recordAudioAndroid: false, enableBackgroundPlayback: false }],
    'expo-video',
    'expo-document-picker',
    'expo-font',
    'expo-updates',
    // Google Pay; the merchants of Apple Pay stand above.
    ['@rnw-community/react-native-payments/app.plugin', { merchantIdentifier: '' }],
  ],
}

/** The app has light colours only: on a phone set to dark, texts and hints without a colour would be white. */
const lightConfig = withAndroidStyles(config, (android) => {
  const theme = android.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme')
  if (theme) theme.$.parent = 'Theme.AppCompat.Light.NoActionBar'
  return android
})

const imports = `
import android.content.Intent
import androidx.appcompat.app.AppCompatDelegate
`
/**
 * The phone's own bar under the white tabs is light too, also on a phone set to dark.
 *
 * Android keeps the link or notification that started the app, and starts the app with it again from the recent apps.
 * What is tapped while the app is still starting is kept in its place, until the app asks for it.
 */
const start = `
    AppCompatDelegate.setDefaultNightMode(AppCompatDelegate.MODE_NIGHT_NO)
    val isFromHistory = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) setIntent(Intent())
    super.onCreate(null)
  }

  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`
const startedConfig = withMainActivity(lightConfig, (android) => {
  android.modResults.contents = android.modResults.contents
    .replace('\n', imports)
    .replace(/\n *super\.onCreate\(null\)\n *\}\n/, start)
  return android
})

export default withAndroidManifest(startedConfig, (android) => {
  // The app is in English: a phone set to Arabic would mirror it, and turn Arabic posts round a second time.
  // A library that says otherwise is overruled, or Gradle would stop at the difference.
  Object.assign(AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults).$, {
    'android:supportsRtl': 'false',
    'tools:replace': 'android:supportsRtl',
  })
  // Android tells whether the national identity's app is installed only to apps that declare the question.
  android.modResults.manifest.queries.push({
    intent: [
      {
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': 'uaepass' } }],
      },
    ],
  })
  return android
})
