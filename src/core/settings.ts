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
  /** A build that points at this server lets in one account for each platform and nobody else. */
  closedServer: {
    address: process.env.EXPO_PUBLIC_CLOSED_SERVER,
    android: process.env.EXPO_PUBLIC_CLOSED_SERVER_ANDROID_ACCOUNT,
    ios: process.env.EXPO_PUBLIC_CLOSED_SERVER_IOS_ACCOUNT,
  },
  pictures: {
    server: pictures,
    defaultUser: process.env.EXPO_PUBLIC_DEFAULT_USER_PICTURE ?? `${pictures}/default-user.png`,
    staffUser: process.env.EXPO_PUBLIC_STAFF_PICTURE ?? `${pictures}/manager.png`,
  },
  /** A web page that shows a document to Android phones, which have no reader of their own. */
  documentViewer: process.env.EXPO_PUBLIC_DOCUMENT_VIEWER ?? '',
  /** Scrambles what is kept on the phone. A build reads only what was written with the same key. */
  scramblerKey: process.env.EXPO_PUBLIC_SCRAMBLER_KEY ?? 'demo-demo-demo-demo',
  uaePass: {
    origin: uaePass,
    clientId: process.env.EXPO_PUBLIC_UAE_PASS_CLIENT_ID ?? 'keldra_mobileapp_prod',
    clientSecret: process.env.EXPO_PUBLIC_UAE_PASS_CLIENT_SECRET ?? '',
    redirectUri: process.env.EXPO_PUBLIC_UAE_PASS_REDIRECT ?? `${server}oauth/uaepass`,
    /** Where the UAE PASS app's links back to this app begin. */
    returnOrigin: process.env.EXPO_PUBLIC_UAE_PASS_RETURN ?? server.slice(0, -1),
  },
  /** The service that tells people from robots. */
  captcha: {
    origin: process.env.EXPO_PUBLIC_CAPTCHA_URL ?? server.slice(0, -1),
    /** The address that the service knows the page by; on the firm's own portal. */
    page: process.env.EXPO_PUBLIC_CAPTCHA_PAGE ?? server,
    siteKey: process.env.EXPO_PUBLIC_CAPTCHA_SITE_KEY ?? 'demo',
    secret: process.env.EXPO_PUBLIC_CAPTCHA_SECRET ?? 'demo',
  },
  /** The residents' web portal, without a slash at the end. */
  portal: process.env.EXPO_PUBLIC_PORTAL_URL ?? server.slice(0, -1),
  cardGateway: {
    /** Its hosted payment pages, without a slash at the end. */
    pages: process.env.EXPO_PUBLIC_CARD_GATEWAY_URL ?? `${server}gateway`,
    /** The host name of its API, which charges what a wallet pays. */
    apiHost: process.env.EXPO_PUBLIC_CARD_GATEWAY_API_HOST ?? 'gateway.invalid',
  },
  /** Whom the residents of two communities turn to while online payment is closed, by id. */
  paymentOffices: {
    33: { mail: process.env.EXPO_PUBLIC_PAYMENT_MAIL_33 ?? 'payments.33@example.com' },
    34: {
      mail: process.env.EXPO_PUBLIC_PAYMENT_MAIL_34 ?? 'payments.34@example.com',
      phones: process.env.EXPO_PUBLIC_PAYMENT_PHONES_34 ?? '+971 2 000 0034, +971 2 000 0035',
    },
  },
  /** The app's name at the service that sends its notifications. */
  pushProject: process.env.EXPO_PUBLIC_PUSH_PROJECT ?? '',
  /** Where the stores tell which version of the app they hold, and show its page. */
  stores: {
    appleLookup: process.env.EXPO_PUBLIC_APPLE_LOOKUP ?? 'https://itunes.apple.com',
    apple: process.env.EXPO_PUBLIC_APPLE_STORE ?? 'https://apps.apple.com',
    /** The app's own page there, which goes by a number that Apple gives it. */
    applePage: process.env.EXPO_PUBLIC_APPLE_STORE_PAGE ?? 'https://apps.apple.com',
    google: process.env.EXPO_PUBLIC_GOOGLE_STORE ?? 'https://play.google.com',
  },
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
