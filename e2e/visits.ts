/*
 * Lists the screens to open, with who opens each, its params and what is pressed there. The table
 * has one row per route name, put together from small reusable lists of ways. visitsIn flattens it
 * into a single list, adding the route's name and the default resident to each way, so an empty
 * row yields no visit. Some rows take ids from the town or the demo offerings, others hold fixed
 * ones.
 */
import { amenities, classes, storageUnits } from '../demo/offerings.ts'
import { openTransaction } from '../demo/routes/gateway.ts'
import type { Town } from '../demo/town.ts'
import type { RouteName } from '../src/core/routes.ts'

/**
 * Ids by name, kept as strings because requestsOf compares them strictly with a request's id_user.
 */
export const residents = { nobody: '', Mariam: '1001', Daniel: '1002', Priya: '1003' }
export type Resident = keyof typeof residents

/** One way to open a screen. */
interface Visit {
  name: RouteName
  as: Resident
  /**
   * Any key is accepted here, so the compiler does not notice a misspelt param in the table.
   */
  params?: Record<string, unknown>
  /** What is pressed there to open more of it, where the screen offers it. */
  presses?: string[]
}
/**
 * Each field may be left out: visitsIn supplies the name from the table's key and Mariam as the
 * resident, so even an empty object is a whole way.
 */
type Ways = Partial<Omit<Visit, 'name'>>[]

/**
 * One empty way, which stands for one plain visit by Mariam, unlike `elsewhere`, whose empty list
 * stands for none.
 */
const owner = [{}]
const tenant: Ways = [{ as: 'Daniel' }]
const both = [...owner, ...tenant]
/**
 * Three visits when spread into a row: Mariam, Daniel and Priya.
 */
const everybody: Ways = [...both, { as: 'Priya' }]
/**
 * Spreads `as` in only when it is given. An explicit undefined would overwrite the default in
 * visitsIn, and the visit would have no resident.
 */
const withParams = (params: Visit['params'], as?: Resident): Ways => [{ params, ...(as && { as }) }]
/**
 * One way per name, so pressing('A', 'B') gives two visits with a single press each. Presses that
 * belong to one visit go into one list, as in forHisFlat.
 */
const pressing = (...names: string[]): Ways => names.map((name) => ({ presses: [name] }))
/** The tenant picks his flat, for which the form then asks its questions. */
const forHisFlat = (unitLabel: string): Ways => [
  { as: 'Daniel', presses: ['Community', 'Lumira Heights', unitLabel, 'A-0811'] },
]
/** Another name of a screen that is visited, or the name of a stack. */
const elsewhere: Ways = []

const communityId = '12'
/**
 * The .invalid domain is reserved and never resolves, so no real site can answer for this address.
 */
const page = { url: 'https://homedesk.invalid/pages/donation', title: 'A page' }
/**
 * EventPhotos is handed the whole record and EventPhotosView only its id, so both open the same
 * gallery.
 */
const gallery = { id_community_gallery: '41', event_name: 'National Day' }

/** The details of one request of every kind that somebody has. */
const requestsOf = (town: Town, as: Resident): Ways =>
  [...Map.groupBy(town.requests, (one) => `${one.id_user} ${one.id_service_category}`).values()]
    .map(([one]) => one!)
    .filter(({ id_user }) => id_user === residents[as])
    .map(({ request_id, id_service_category }) => ({
      as,
      params: { request_id, id_service_category, id: `9${request_id}` },
    }))

/**
 * A row's ways become visits one for one: CommunityDetails has nine for selectedId 0 to 8, one
 * that presses a picture and one for an event, so eleven. This is a function because some ids come
 * from the given town. openTransaction runs each time the table is built, even if FABPayment is
 * then not visited. Where a list of the town is empty, `?.` gives an undefined param instead of an
 * error.
 */
const table = (town: Town): Record<RouteName, Ways> => ({
  Auth: elsewhere,
  MainTabRoute: elsewhere,
  Community: elsewhere,
  More: elsewhere,

  Login: [{ as: 'nobody' }],
  OtpVerificationScreen: owner,
  ForgotPassword: [{ as: 'nobody' }],
  ForgotPasswordUpdate: withParams(page, 'nobody'),
  EmailRecovery: [{ as: 'nobody', presses: ['Select Community - Unit Number'] }],
  DocWebView: withParams(page, 'nobody'),
  VisitorQrCode: withParams(page),
  Register: [{ as: 'nobody' }],
  MoveInAuth: ['tenant', 'owner', 'representative'].flatMap((userId) => withParams({ userId }, 'nobody')),

  Overview: [...everybody, ...pressing('Out of Home Mode')],
  SideMenu: everybody,
  CustomDashboard: withParams({ rearrangeView: true }),
  DocumentView: withParams(page),
  Holidays: owner,
  InformManager: owner,
  InformEditManager: owner,
  AppFeedback: owner,
  TutorialVideos: owner,
  TutorialVideosPlayer: withParams({ _videourl: 'https://homedesk.invalid/pictures/tutorial-pay.mp4' }),

  Finance: everybody,
  Service: [...both, ...[1, 2].flatMap((id) => withParams({ id }))],
  Bills: owner,
  Outstanding: owner,
  Statements: both,
  PaymentHistory: both,
  OtherPaymentMode: owner,
  MyCheque: tenant,
  ChequeOwner: owner,
  GenrelPayment: withParams({ paymentDetails: { payable_amount: 10, id_user: '7101', id_unit: '1213' } }),
  FABPayment: withParams({ paymentBookings: { id_user: '1001', transaction_id: openTransaction(town, 10) } }),
  GenrelPaymentSide: elsewhere,
  Payment: elsewhere,
  ApplePaycomponent: elsewhere,

  ServiceRequest: [
    ...everybody,
    ...pressing('New Service Request'),
    ...requestsOf(town, 'Mariam'),
    ...requestsOf(town, 'Daniel'),
  ],
  MoveOut: both,
  MoveOutReq: elsewhere,
  AccessPassRequest: both,
  AccsessPassReq: elsewhere,
  TenancyContract: tenant,
  TenancyExtension: elsewhere,
  DeliveryDisposalRequest: both,
  DeliveryDisposalReq: elsewhere,
  NocForUnitAlteration: owner,
  NocForUnitAlterationReq: elsewhere,
  EmailOrMobileUpdateRequest: owner,
  GuestRegistration: both,
  RegisterResidentDomesticHelp: owner,
  NocTrafficPoliceDamageProperty: owner,
  PetRegistration: both,

  NocForSaleReq: owner,
  NocForUnitSale: elsewhere,
  NocUtility: [...owner, ...forHisFlat('Unit')],
  NocForUtilities: elsewhere,
  TawtheeqContract: [...owner, ...forHisFlat('Unit Number')],
  TawtheeqReq: elsewhere,
  TawtheeqNoc: [...owner, ...forHisFlat('Unit')],

  MoveIn: everybody,
  MoveInReq: elsewhere,
  MoveInMore: elsewhere,
  MoveInforTenent: tenant,
  AddUnit_MoveInUserType: [{ as: 'Priya' }],
  AddUnit_MoveIn: withParams({ userId: 'tenant' }, 'Priya'),

  Rental: ['I will renew', 'I would like to renew on different terms'].map((answer) => ({
    as: 'Daniel',
    presses: [answer],
  })),
  OwnerRental: owner,
  FuturePayment: tenant,
  SecurityDepositRefund: tenant,
  SDExists: tenant,

  CommunityList: [...owner, { as: 'Priya' }],
  CommunityGrid: withParams({ id: communityId }),
  CommunityDirGrid: withParams({ id: communityId }, 'Daniel'),
  CommunityDetails: [
    ...[0, 1, 2, 3, 4, 5, 6, 7, 8].flatMap((selectedId) =>
      withParams({ community: communityId, selectedId }),
    ),
    { params: { community: communityId, selectedId: 5 }, presses: ['Picture 1'] },
    ...withParams({ id_community: communityId, selectedId: 6, eventId: town.posts[0]?.id_discussion }),
  ],
  GalleryImageView: withParams({ idImage: '1', index: 0, images: [{ image: '/pictures/yoga.jpg' }] }),
  EventGallery: owner,
  EventPhotos: [{ params: { item: gallery } }, { params: { item: gallery }, presses: ['Picture 1'] }],
  EventPhotosView: withParams({ idImage: gallery.id_community_gallery, index: 0 }),
  EventNotificationsListing: owner,
  CommunityListingWall: owner,
  ClassListPage: owner,
  Gallery: owner,
  WebViewComponent: withParams(page),

  MyBookings: [
    ...everybody,
    ...[
      [20, '8110'],
      [21, '8202'],
      [3, '8302'],
    ].flatMap(([service_req_category, request_id]) =>
      withParams({ request_id, service_req_category, community: communityId }),
    ),
  ],
  ClassDetails: classes.flatMap(({ id_programs: id }) => withParams({ id, communityId })),
  AmenityDetails: amenities.flatMap(({ id_community_asset: id }) => withParams({ id, communityId })),
  StorageDetails: withParams({ id_community_storage: storageUnits[0]?.id_community_storage }),
  RenewalStorage: withParams({ id_community_storage: '654', id_storage_booking: '8301', id_unit: '1213' }),
  BookClassDetails: owner,
  QRGeneratedForClass: withParams({ bookingID: '8202' }),
  FeedBackForClasses: withParams({ detailsId: '8202' }),

  MyProfile: [
    ...everybody,
    ...pressing(
      'My Details',
      'Update Notification Preference',
      'Residence Details',
      'My Documents',
      'Delete My Account',
      'Digital ID',
    ),
  ],
  Inbox: [...both, ...withParams({ id: town.messages[0]?.id })],

  ReportAnIssue: [
    ...everybody,
    ...pressing('Report an Issue'),
    ...withParams({ request_id: town.issues[0]?.request_id, selected: 1, community: communityId }),
  ],
  ReportAnIssueAgainstAnotherUn: owner,
  MyService: owner,
  MaintenanceRequest: [...owner, ...pressing('VIEW PACKAGES')],
  MaintenancePackages: owner,
})

/** Every screen of the app, opened as the app opens it. A new name does not compile until it has its row. */
export const visitsIn = (town: Town): Visit[] =>
  Object.entries(table(town)).flatMap(([name, ways]) =>
    ways.map((way) => ({ name: name as RouteName, as: 'Mariam', ...way })),
  )
