/*
 * Holds what can be booked, and who has booked storage. Small builders fill in the common fields
 * of classes, amenities and storage units, and the tables spread their results and override what
 * differs. The tables are built once on import, so their dates count from that day and stay put
 * while the process runs. Contracts and favourites are kept apart for each `Town` object: the
 * first request creates the collection, and later ones get the same one back, with whatever was
 * added to it.
 */
import { dayFromNow, timeFromNow } from './dates.ts'
import type { Town } from './town.ts'

/** What residents can book: classes, amenities and storage units. The tables never change; contracts do. */

const classTerms = '<p>Please come ten minutes early. Missed sessions are not refunded.</p>'

/**
 * The class is read from the first three characters of the package id: '5011' belongs to class
 * '501'. An id that breaks this pattern would point to the wrong class. Any group other than
 * 'Adults' falls into user group '2'.
 */
const pack = (
  id: string,
  package_name: string,
  group_name: string,
  age: string,
  fees: string,
  n: number,
) => ({
  id_programs_package: id,
  id_programs: id.slice(0, 3),
  package_name,
  user_group: group_name === 'Adults' ? '1' : '2',
  group_name,
  age_range: age,
  fees,
  no_of_session: `${n}`,
})

/** Days count from Sunday, which is 0. A schedule of package '0' is open to all packages. */
const schedule = (id: string, id_package: string, day: number, start_time: string, end_time: string) => ({
  id_program_schedule: id,
  id_package,
  day: `${day}`,
  start_time,
  end_time,
  is_active: 'Y',
})

/**
 * The common ground of a class: no trial, no rental, no packages and no schedules until the entry
 * says otherwise. The casts on the empty lists tell the compiler what they may hold, as an empty
 * literal does not show it.
 */
const course = (id_programs: string, program_name: string, program_image: string) => ({
  id_programs,
  id_community: '12',
  program_name,
  program_image,
  images: [{ pimages: program_image }],
  pstart_date: dayFromNow(-30),
  pend_date: dayFromNow(150),
  url: `/enrollProgram/${id_programs}`,
  tnc: classTerms,
  trial: 'N',
  rental: 'N',
  /** Of a rental: the price of one piece for one week. */
  fees: '0.00',
  packages: [] as ReturnType<typeof pack>[],
  schedules: [] as ReturnType<typeof schedule>[],
})

/**
 * Three shapes to keep covered: 501 has a schedule for each package and one, '50103', for both;
 * 503 is a rental, with a weekly price but neither packages nor schedules; 504 has a package
 * without any schedule.
 */
export const classes = [
  {
    ...course('501', 'Sunrise yoga', '/pictures/yoga.jpg'),
    images: [{ pimages: '/pictures/yoga.jpg' }, { pimages: '/pictures/lumira-heights.jpg' }],
    descriptions: '<p>Tuesdays and Saturdays on the pool deck, for every level.</p>',
    venue: 'Pool deck',
    class_category: 'Fitness',
    service_provider: 'Still Water Studio',
    no_application: '3',
    trial: 'Y',
    packages: [
      pack('5011', 'Monthly', 'Adults', '16 - 80', '300.00', 8),
      pack('5012', 'Neighbours’ morning', 'Adults', '16 - 80', '0.00', 1),
    ],
    schedules: [
      schedule('50101', '5011', 2, '06:30', '07:30'),
      schedule('50102', '5012', 6, '07:00', '08:00'),
      schedule('50103', '0', 4, '18:00', '19:00'),
    ],
  },
  {
    ...course('502', 'Swimming for children', '/pictures/swimming.jpg'),
    descriptions: '<p>Small groups from five years, with a certified coach.</p>',
    venue: 'Family pool',
    class_category: 'Fitness',
    service_provider: 'Little Dolphins',
    no_application: '4',
    packages: [pack('5021', 'Beginners', 'Children', '5 - 12', '420.00', 6)],
    schedules: [
      schedule('50201', '5021', 1, '17:00', '18:00'),
      schedule('50202', '5021', 3, '17:00', '18:00'),
    ],
  },
  {
    ...course('503', 'Kayak rental', '/pictures/lumira-heights.jpg'),
    descriptions: '<p>Single kayaks with paddle and vest, by the week, from the harbour office.</p>',
    venue: 'Harbour',
    class_category: 'Lifestyle',
    service_provider: 'Lumira Watersports',
    no_application: '6',
    rental: 'Y',
    fees: '50.00',
  },
  {
    ...course('504', 'Painting for children', '/pictures/kids-painting.jpg'),
    id_community: '27',
    descriptions: '<p>Paint and aprons are there. The first free Sunday is agreed with the teacher.</p>',
    venue: 'Club room',
    class_category: 'Kids',
    service_provider: 'Atelier Noor',
    no_application: '2',
    packages: [pack('5041', 'Four mornings', 'Children', '4 - 10', '160.00', 4)],
  },
]

/**
 * Free and bookable unless the entry overrides it. Amounts are text with two decimals, and flags
 * are 'Y' or 'N'.
 */
const amenity = (id_community_asset: string, assets_name: string, image: string) => ({
  id_community_asset,
  id_community: '12',
  assets_name,
  image,
  created: timeFromNow(-400, '09:00'),
  terms_and_conditions: '<p>Please leave the place as you would like to find it.</p>',
  is_paid: 'N',
  amount: '0.00',
  /** Prices of single weekdays, from Sunday as 1, each with the id of that price. */
  week_amount: {} as Record<string, [price: string, id: string]>,
  max_members_unit: '0',
  is_bookable: 'Y',
  is_active: 'Y',
})

/**
 * The terrace costs 100.00, but 150.00 on days 6 and 7. With Sunday as 1 these are Friday and
 * Saturday, whereas class schedules count Sunday as 0 and call the same days 5 and 6. The price
 * ids are the amenity's id followed by the day: '6026', '6027'.
 */
export const amenities = [
  {
    ...amenity('601', 'Tennis court', '/pictures/tennis-court.jpg'),
    description: '<p>Floodlit, by the hour. Rackets at the reception.</p>',
    location: 'Podium, Tower B',
    max_members: '4',
  },
  {
    ...amenity('602', 'Barbecue terrace', '/pictures/bbq-area.jpg'),
    id_community: '27',
    description: '<p>Room for twenty guests, with charcoal and shade.</p>',
    location: 'Palm garden',
    max_members: '20',
    is_paid: 'Y',
    amount: '100.00',
    week_amount: { 6: ['150.00', '6026'], 7: ['150.00', '6027'] } as Record<string, [string, string]>,
  },
  {
    ...amenity('603', 'Club room', '/pictures/kids-painting.jpg'),
    description: '<p>For birthdays and meetings, with a small kitchen.</p>',
    location: 'Tower B, first floor',
    max_members: '30',
    max_members_unit: '12',
    is_paid: 'Y',
    amount: '80.00',
  },
  {
    ...amenity('604', 'Family pool', '/pictures/swimming.jpg'),
    description: '<p>Open every day from 6:00 to 22:00. No booking is needed.</p>',
    location: 'Pool deck',
    max_members: '40',
    is_bookable: 'N',
  },
]

/**
 * Both validity dates are 'YYYY-MM-DD', so comparing them as text also compares the days.
 */
interface Offer {
  percentage: number
  no_of_days: number
  within_contract: 'Y' | 'N'
  validity_from: string
  validity_to: string
  min_duration: number
}

/**
 * Takes 5% VAT out of the yearly rent: 2520 gives a `rent_wo_vat` of '2400.00'. Below 4 square
 * metres a unit is a 'Cage', from exactly 4 a 'Room'. A number that does not start with 'A' is
 * placed in Tower B.
 */
const store = (id: string, storage_number: string, area: number, rent: number, min_duration: number) => ({
  id_community_storage: id,
  id_community: '12',
  storage_name: `Store ${storage_number}`,
  storage_number,
  location: storage_number.startsWith('A') ? 'Tower A, basement 1' : 'Tower B, basement 2',
  features: 'Dry and lit, open day and night',
  store_type: area < 4 ? 'Cage' : 'Room',
  image_name: '/pictures/lumira-heights.jpg',
  /** In square metres. */
  store_width_hight: `${area}`,
  /** For a year, with VAT. */
  rent: rent.toFixed(2),
  rent_wo_vat: (rent / 1.05).toFixed(2),
  is_vat_included: 'Y',
  deposit: '500.00',
  min_duration: `${min_duration}`,
  no_of_keys: '2',
  is_active: 'Y',
  offer: null as Offer | null,
})

/**
 * Units 652 and 654 hold this very object, so a change made through one would show in the other.
 */
const offer: Offer = {
  percentage: 10,
  no_of_days: 15,
  within_contract: 'N',
  validity_from: dayFromNow(-10),
  validity_to: dayFromNow(50),
  min_duration: 6,
}

/**
 * `offer` must follow the spread, or the null from `store` would replace it. G-01 gives its own
 * location, since its letter would otherwise put it in Tower B.
 */
export const storageUnits = [
  store('651', 'A-01', 2.5, 2520, 3),
  { ...store('652', 'A-02', 6, 5040, 3), offer },
  store('653', 'B-01', 10, 7560, 12),
  { ...store('654', 'B-02', 3, 3150, 1), offer },
  store('655', 'B-03', 4, 3780, 3),
  store('656', 'A-03', 2.5, 2520, 1),
  { ...store('657', 'G-01', 8, 6300, 3), id_community: '27', location: 'Behind the gate house' },
]

/** A storage unit in somebody's hands. Dates are "YYYY-MM-DD". */
export interface StorageContract {
  id_storage_booking: string
  id_community_storage: string
  id_user: string
  id_unit: string
  created_at: string
  check_in: string
  check_out: string
  storage_movein_date: string
  /**
   * In months, as text: the sample contracts of '6' cost half a yearly rent.
   */
  duration: string
  payable_amount: string
  description: string
  req_payment_status: 'Y' | 'N'
  is_renewed: 'Y' | 'N'
  is_short_term: '0' | '1'
  /** The contract that this one renews, or '0'. */
  renewal_booked_id: string
  /** Requests to end it early. Status: 57 open, 66 approved, 67 rejected. */
  terminations: { created_at: string; status: number; comments: string; move_out_date: string }[]
}

/**
 * Counts back from `end`, in days from today. With 12, the contract began 170 days ago, the
 * move-in was two days later and it ends in 12 days. Store 654 costs 3150 a year, so '1575.00' is
 * payable. The store must exist in `storageUnits`, or the amount reads 'NaN'.
 */
const contract = (id: string, store: string, user: string, unit: string, end: number): StorageContract => ({
  id_storage_booking: id,
  id_community_storage: store,
  id_user: user,
  id_unit: unit,
  created_at: timeFromNow(end - 182, '10:20'),
  check_in: dayFromNow(end - 182),
  check_out: dayFromNow(end),
  storage_movein_date: dayFromNow(end - 180),
  duration: '6',
  payable_amount: (Number(storageUnits.find((one) => one.id_community_storage === store)?.rent) / 2).toFixed(
    2,
  ),
  description: 'Bicycles and suitcases',
  req_payment_status: 'Y',
  is_renewed: 'N',
  is_short_term: '0',
  renewal_booked_id: '0',
  terminations: [],
})

/**
 * Keyed weakly by the town object: another town starts with its own contracts, and a town that is
 * dropped can take its list with it.
 */
const contracts = new WeakMap<Town, StorageContract[]>()

/** Mariam has one that ends soon and one that runs on; Omar's ended three days ago. New ones are added here. */
export function storageContracts(town: Town) {
  // The right side of `??` runs only on the first request for a town, so the sample dates count
  // from that moment.
  const all = contracts.get(town) ?? [
    contract('8301', '654', '1001', '1213', 12),
    {
      ...contract('8302', '655', '1001', '1222', 120),
      terminations: [
        {
          created_at: timeFromNow(-20, '09:00'),
          status: 67,
          comments: 'We need less room',
          move_out_date: dayFromNow(-5),
        },
      ],
    },
    contract('8303', '656', '1004', '1223', -3),
  ]
  contracts.set(town, all)
  // The live list, not a copy: what a caller pushes is there on the next call.
  return all
}

/** The paid contract under which a storage unit is held now, if any. */
export const holderOf = (town: Town, id_community_storage: string) =>
  storageContracts(town).findLast(
    (one) => one.id_community_storage === id_community_storage && one.req_payment_status === 'Y',
  )

const favourites = new WeakMap<Town, Set<string>>()

/** The classes that residents keep as favourites, each as "id_user/id_programs". */
export function favouriteClasses(town: Town) {
  // A set, so marking a class twice leaves one entry. The first class of user 1001 would be
  // '1001/501'.
  const all = favourites.get(town) ?? new Set<string>()
  favourites.set(town, all)
  return all
}
