/*
 * Lets residents report issues in common areas or against other units, and lists what they
 * reported. The select calls hand out ids for precincts, floors, areas and categories, and
 * `addcomplaint` looks the same ids up again before it opens a case in `town.issues`. The sample
 * issues are added once, when `issues` is called, and the maintenance calls are merged into the
 * same set of routes.
 */
import { openCase } from '../cases.ts'
import { timeFromNow } from '../dates.ts'
import { Refusal, required } from '../route.ts'
import type { Call, Routes } from '../route.ts'
import { unitsOf } from '../town.ts'
import type { Case, Town } from '../town.ts'
import { keepFiles } from '../uploads.ts'
import { maintenance } from './maintenance.ts'
import { statusWords } from './services.ts'

const pageSize = 10

/**
 * Spread into a new case as they are. The id of the second one also tells `addcomplaint` which
 * kind of report has come in.
 */
const inCommonArea = { id_service_category: '12', service_category: 'Issue in Common Area' }
const againstUnit = { id_service_category: '11', service_category: 'Issue Against Another Unit' }

/**
 * Ids follow from the position: starting at 76, the four categories get '76' to '79'. A name put
 * in the middle would shift the ids after it.
 */
const numbered = (first: number, names: string[]) => names.map((name, i) => ({ id: `${first + i}`, name }))
const categories = numbered(76, ['Landscaping', 'Street lighting', 'Waste collection', 'Playground'])
const nuisances = numbered(142, [
  'Noise',
  'Residents Behaviour',
  'Smoking in Unauthorized Areas',
  'Parking',
  'Security',
  'Maintenance and Cleaning',
  'Pets',
  'Other',
])

/** Both towers are built alike. A floor's id begins with its building's, an area's with its floor's. */
const storeys = {
  Basement: ['Car park', 'Waste room'],
  'Ground Floor': ['Lobby', 'Lifts'],
  Podium: ['Pool deck', 'Gym'],
}
/**
 * Precinct 122 with the third storey, Podium, gives floor 1223, and its second area, Gym, gives
 * 12232. The QR code rows below use these very ids, so reordering the storeys or areas would make
 * them point elsewhere.
 */
const floors = ['121', '122'].flatMap((id_precinct) =>
  Object.entries(storeys).map(([floor_name, areas], i) => ({
    id: `${id_precinct}${i + 1}`,
    id_precinct,
    floor_name,
    areas: areas.map((area_name, j) => ({ id_common_area: `${id_precinct}${i + 1}${j + 1}`, area_name })),
  })),
)

/** What the QR codes on the walls say, and where they hang. */
const codes = [
  {
    sap_code: 'MH-B-GYM-01',
    id_community: 12,
    id_precinct: 122,
    floor_id: 1223,
    area_id: 12232,
    asset_name: 'Treadmill 2',
  },
  {
    sap_code: 'AR-GATE-01',
    id_community: 27,
    id_precinct: 271,
    floor_id: null,
    area_id: null,
    asset_name: 'Main gate',
  },
]

/**
 * For reports that have no floor or area: both fields are present but null.
 */
const nowhere = { floor_name: null, area_name: null }

/**
 * Gives the issues already in the town their details, then opens thirteen more, from 14 months
 * back to 2. They are opened oldest first, in keeping with the list call, which reverses the
 * stored order.
 */
function addSamples(town: Town) {
  const said = [
    {
      floor_name: 'Ground Floor',
      area_name: 'Lobby',
      comment: '<p>The lobby has been warm since&nbsp;Monday.</p>',
      file_attachment: 'thermostat.pdf',
    },
    { ...nowhere, category_name: 'Street lighting', comment: 'Three lamps along the palm walk are out.' },
    { floor_name: 'Podium', area_name: 'Gym', comment: 'The showers only trickle.' },
  ]
  // Details are matched by position, so `said` must follow the order of `town.issues`; issues
  // beyond its end get an empty record. This has to run before the loop below adds cases with
  // records of their own.
  town.issues.forEach((one, i) => town.files.set(one.request_id, { record: said[i] ?? {} }))
  town.comments.set('41208', [
    {
      first_name: 'Noura',
      message: '<p>Thank you. A technician is on the way.</p>',
      attachment: 'work-order.pdf',
      attachment_name: 'Work order',
      created: timeFromNow(-1, '09:10'),
      id_user_type: '2',
    },
  ])
  // Khalid has reported more than a page holds.
  for (let month = 14; month > 1; month--)
    openCase(
      town,
      {
        ...inCommonArea,
        id_user: '1005',
        id_property: '1212',
        status: 61,
        created_at: timeFromNow(-30 * month, '08:15'),
      },
      { record: { floor_name: 'Basement', area_name: 'Car park', comment: 'The barrier does not open.' } },
      town.issues,
    )
}

/** The app calls every photo a PDF; its first bytes tell better. */
const trueType = (photo: string) =>
  photo.replace('image/pdf', photo.includes(',iVBOR') ? 'image/png' : 'image/jpeg')

/** Issues in common areas and against other units, and maintenance. */
export function issues(town: Town): Routes {
  addSamples(town)

  // A case holds only its unit, so the community is found through that. An unknown unit gives
  // undefined, which matches no community in the list call.
  const communityOf = ({ id_property }: Case) => {
    const unit = town.units.find((one) => one.id_property === id_property)
    return town.communities.find((one) => one.id_community === unit?.id_community)
  }

  // Turns the ids of a common area report into the names that are stored. It takes one of two
  // forms, a category for the precinct as a whole or a floor with an area, and refuses ids that
  // don't belong together.
  function commonAreaOf({ text }: Call) {
    const { precinct_name } = required(
      town.precincts.find(
        (one) => one.id_precinct === text('id_precinct') && one.id_community === text('id_community'),
      ),
      'Please select a precinct',
    )
    // Despite its name, this field carries the id of a category, and when it is filled no floor or
    // area is looked at.
    if (text('id_common_area')) {
      const category = required(
        categories.find(({ id }) => id === text('id_common_area')),
        'Please select a category',
      )
      return { ...nowhere, precinct_name, category_name: category.name }
    }
    // The floor must belong to the chosen precinct, not merely exist.
    const { floor_name, areas } = required(
      floors.find((one) => one.id === text('id_floor') && one.id_precinct === text('id_precinct')),
      'Please select a floor',
    )
    // In this form `id_main_category` holds the id of an area; for a report against a unit,
    // nuisanceOf reads a category from the same field.
    const area = required(
      areas.find((one) => one.id_common_area === text('id_main_category')),
      'Please select a common area',
    )
    return { precinct_name, floor_name, area_name: area.area_name }
  }

  const nuisanceOf = ({ text }: Call) => ({
    ...nowhere,
    report_unit_name: text('unit_name'),
    category_name: required(
      nuisances.find(({ id }) => id === text('id_main_category')),
      'Please select a category',
    ).name,
  })

  return {
    ...maintenance(town),

    '/ReportIssue/issuesreported': ({ text }) => {
      // Page 1 starts at 0 and page 2 at 10.
      const first = (Number(text('page')) - 1) * pageSize
      // The filter yields a new array, so `reverse` doesn't turn `town.issues` itself round.
      const services = town.issues
        .filter(
          (one) => one.id_user === text('id_user') && communityOf(one)?.id_community === text('id_community'),
        )
        .reverse()
        .slice(first, first + pageSize)
        .map((one) => ({
          id_service_req: one.request_id,
          service_num: one.request_number,
          created_at: one.created_at,
          serv_status: statusWords[one.status],
          service_category: one.service_category,
          community_name: communityOf(one)?.reference_number,
        }))
      return { services }
    },

    '/ReportIssue/getmasterdatacommonarea': ({ text }) => ({
      precinct: town.precincts.filter((one) => one.id_community === text('accessCommunity')),
      complain_category: categories,
    }),
    '/ReportIssue/getmastersubcategory': () => [],
    '/ReportIssue/selectprecinctfloor': ({ text }) =>
      floors
        .filter((one) => one.id_precinct === text('id_precinct'))
        .map(({ id, floor_name }) => ({ id, floor_name })),
    '/ReportIssue/selectfloorcommonarea': ({ text }) =>
      floors.find(({ id }) => id === text('id_floor'))?.areas ?? [],
    '/ReportIssue/getQrdataCommonArea': ({ text }) => {
      const code = required(
        codes.find(({ sap_code }) => sap_code === text('qr_code')),
        'This QR code is not one of ours',
      )
      // The code's community is a number and the call's is text, so it is made text before
      // comparing.
      if (`${code.id_community}` !== text('id_community'))
        throw new Refusal('Please try again!Can not access Community.')
      return [code]
    },

    '/ReportIssue/addcomplaint': (call) => {
      const { text } = call
      const id_user = text('request_by')
      // A report is filed under one of the reporter's own units, even when it is about another
      // unit.
      const { id_property } = required(
        unitsOf(town, id_user).find((one) => one.id_property === text('id_unit')),
        'Please select a unit',
      )
      const isAgainstUnit = text('id_service_category') === againstUnit.id_service_category
      // Built before the case is opened, so a wrong choice or missing description leaves no
      // half-made case. Trimming and `|| undefined` make a comment of nothing but spaces count as
      // missing.
      const record = {
        ...(isAgainstUnit ? nuisanceOf(call) : commonAreaOf(call)),
        comment: required(text('comment').trim() || undefined, 'Please describe the issue'),
      }
      const kind = isAgainstUnit ? againstUnit : inCommonArea
      const one = openCase(town, { ...kind, id_user, id_property }, { record }, town.issues)
      // The file is kept under the case's request id, which exists only after openCase. Its result
      // is therefore added to the same record object afterwards.
      Object.assign(
        record,
        keepFiles(town, one.request_id, { file_attachment: trueType(text('file_attachment')) }),
      )
      return { status: 'success', msg: `Your issue ${one.request_number} has been reported.` }
    },
  }
}
