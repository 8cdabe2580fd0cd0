import { appOrigin } from '@/platform/appOrigin'

/**
 * What a build may set, each with a value that runs against the stand-in back end.
 * Expo writes EXPO_PUBLIC_ variables into the bundle, so each is named in full here and nowhere else.
 */
const origin = appOrigin ?? 'https://homedesk.invalid'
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
    /** The host of the test servers' file storage, which cannot make a picture smaller. */
    testBucket: process.env.EXPO_PUBLIC_TEST_BUCKET ?? 'test-files.storage.invalid',
    /** Heads the maintenance services; an address at the picture service. */
    maintenance: process.env.EXPO_PUBLIC_MAINTENANCE_PICTURE ?? `${pictures}/image/upload/v1/tarfa-grove.jpg`,
    staffUser: process.env.EXPO_PUBLIC_STAFF_PICTURE ?? `${pictures}/manager.png`,
  },
  storage: {
    /** Stands for a storage unit without pictures. */
    picture: process.env.EXPO_PUBLIC_STORAGE_PICTURE ?? `${pictures}/lumira-heights.jpg`,
    /** The agreement that whoever books one accepts. */
    terms: process.env.EXPO_PUBLIC_STORAGE_TERMS ?? `${server}documents/storage-agreement.pdf`,
  },
  /** A web page that shows a document to Android phones, which have no reader of their own. */
  documentViewer: process.env.EXPO_PUBLIC_DOCUMENT_VIEWER ?? '',
  /** The rules that a resident agrees to when moving in. */
  communityRules:
    process.env.EXPO_PUBLIC_COMMUNITY_RULES ?? `${server}documents/community-rules-and-regulations.pdf`,
  /** Shown as the sender of the messages that the firm itself writes. */
  noReplySender: process.env.EXPO_PUBLIC_NO_REPLY_SENDER ?? 'no-reply@example.com',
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
  /** The community that the page of outstanding invoices is headed with. */
  outstandingCommunity: process.env.EXPO_PUBLIC_OUTSTANDING_COMMUNITY ?? 'Lumira Heights',
  /** The account under which the staff write in a request's thread; residents see the firm's name instead. */
  adminUserName: process.env.EXPO_PUBLIC_ADMIN_USER_NAME ?? 'admin',
  saleNoc: {
    guide: process.env.EXPO_PUBLIC_SALE_NOC_GUIDE_URL ?? `${server}documents/selling-your-unit.pdf`,
    /** For the communities of owner type U. */
    guideU: process.env.EXPO_PUBLIC_SALE_NOC_GUIDE_URL_U ?? `${server}documents/selling-your-home.pdf`,
    hassantukMail: process.env.EXPO_PUBLIC_HASSANTUK_SUPPORT_EMAIL ?? 'hassantuk@example.com',
  },
  /** For tenants who move out: what the electricity company's letter looks like, and whom to ask about gas. */
  clearances: {
    sample: process.env.EXPO_PUBLIC_CLEARANCE_SAMPLE_URL ?? `${server}documents/clearance-letter.pdf`,
    gasMail: process.env.EXPO_PUBLIC_GAS_PROVIDER_MAIL ?? 'gas.service@example.com',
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
    registered: process.env.EXPO_PUBLIC_ATTRIBUTION_REGISTERED ?? '',
    passwordForgotten: process.env.EXPO_PUBLIC_ATTRIBUTION_PASSWORD_FORGOTTEN ?? '',
  },
} as const
