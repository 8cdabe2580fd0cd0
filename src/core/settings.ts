/**
 * What a build may set, each with a value that runs against the stand-in back end.
 * Expo writes EXPO_PUBLIC_ variables into the bundle, so each is named in full here and nowhere else.
 */
const origin = globalThis.location?.origin ?? 'https://homedesk.invalid'
const server = process.env.EXPO_PUBLIC_SERVER_URL ?? `${origin}/`
const pictures = process.env.EXPO_PUBLIC_PICTURE_URL ?? `${server}pictures`
const uaePass = process.env.EXPO_PUBLIC_UAE_PASS_URL ?? server.slice(0, -1)

export const settings = {
  /** Base address of the server, ending in "/". */
  server,
  testServers: process.env.EXPO_PUBLIC_TEST_SERVERS?.split(',') ?? [],
  /** Lets the sign-in screen offer a choice of servers. */
  serverChoice: process.env.EXPO_PUBLIC_SERVER_CHOICE === '1',
  pictures: {
    server: pictures,
    defaultUser: process.env.EXPO_PUBLIC_DEFAULT_USER_PICTURE ?? `${pictures}/default-user.png`,
    staffUser: process.env.EXPO_PUBLIC_STAFF_PICTURE ?? `${pictures}/manager.png`,
  },
  /** Scrambles what is kept on the phone. A build reads only what was written with the same key. */
  scramblerKey: process.env.EXPO_PUBLIC_SCRAMBLER_KEY ?? 'demo-demo-demo-demo',
  uaePass: {
    origin: uaePass,
    clientId: process.env.EXPO_PUBLIC_UAE_PASS_CLIENT_ID ?? 'homedesk',
    clientSecret: process.env.EXPO_PUBLIC_UAE_PASS_CLIENT_SECRET ?? '',
    redirectUri: process.env.EXPO_PUBLIC_UAE_PASS_REDIRECT ?? `${server}uaepass/return`,
  },
  /** The app's name at the service that sends its notifications. */
  pushProject: process.env.EXPO_PUBLIC_PUSH_PROJECT ?? '',
  /** Analytics stay silent until they have a key. */
  analytics: {
    key: process.env.EXPO_PUBLIC_ANALYTICS_KEY ?? '',
    host: process.env.EXPO_PUBLIC_ANALYTICS_HOST,
  },
  /** The attribution service's name for this app and for the milestones it counts. */
  attribution: {
    app: process.env.EXPO_PUBLIC_ATTRIBUTION_APP ?? '',
    signedIn: process.env.EXPO_PUBLIC_ATTRIBUTION_SIGNED_IN ?? '',
    signInRefused: process.env.EXPO_PUBLIC_ATTRIBUTION_SIGN_IN_REFUSED ?? '',
    emailReEntered: process.env.EXPO_PUBLIC_ATTRIBUTION_EMAIL_RE_ENTERED ?? '',
    passwordForgotten: process.env.EXPO_PUBLIC_ATTRIBUTION_PASSWORD_FORGOTTEN ?? '',
  },
} as const
