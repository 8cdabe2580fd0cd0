/*
 * Answers maintenance calls from fixed lists of services, types and packages. A client reads the
 * services for its units, then the types of one service, and files a request with ids from both
 * answers. Filing looks the unit and the type up again before it adds a letter to the town's mail,
 * the one piece of shared state changed here.
 */
import { Refusal, required } from '../route.ts'
import type { Routes } from '../route.ts'
import { unitsOf } from '../town.ts'
import type { Town } from '../town.ts'

/** Gardens are looked after at villas only. */
const services = [
  { name: 'Air Conditioning', picture: 'lumira-heights', types: ['Not cooling', 'Leaking', 'Filter change'] },
  { name: 'Plumbing', picture: 'swimming', types: ['Blocked drain', 'Dripping tap', 'Water heater'] },
  { name: 'Painting', picture: 'kids-painting', types: ['One room', 'Whole home'] },
  { name: 'Gardening', picture: 'garden-concert', types: ['Lawn', 'Irrigation'], forVillas: true },
].map((service, index) => ({ ...service, id: `${301 + index}` }))

/**
 * A type's id is the service id followed by its position from 1, so '302' gives '3021' for Blocked
 * drain up to '3023' for Water heater. Reordering a list therefore changes what an id means. An
 * unknown service gives an empty list.
 */
const typesOf = (id: string) =>
  services.find((one) => one.id === id)?.types.map((name, index) => ({ id: `${id}${index + 1}`, name })) ?? []

const group = (label: string, icon: string, ...items: string[]) => ({
  label,
  data: items.map((item) => ({ icon, label: item })),
})
const packages = [
  {
    label: 'Essential',
    price: '149',
    data: [
      group('Visits', 'clock.svg', 'Two visits a year'),
      group('Covered', 'tick.svg', 'Air conditioning', 'Plumbing'),
    ],
  },
  {
    label: 'Complete',
    price: '299',
    data: [
      group('Visits', 'clock.svg', 'Four visits a year', 'Emergencies within two hours'),
      group('Covered', 'tick.svg', 'Air conditioning', 'Plumbing', 'Electrics', 'Painting', 'Pest control'),
    ],
  },
  { label: 'On Demand', price: '49.5' },
]

/**
 * The keys must match the icon names used in the packages, which the client asks for by name at
 * the picture route below.
 */
const icons: Record<string, string> = { 'tick.svg': 'M11 18l5 5 9-10', 'clock.svg': 'M17.5 9v9l6 4' }
/**
 * A name without an entry still gives a valid picture: the bare circle with an empty path.
 */
const drawing = (path = '') => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 35 35">
  <circle cx="17.5" cy="17.5" r="17" fill="#FFF1D8"/>
  <path d="${path}" fill="none" stroke="#EF6A00" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`

/** The maintenance services and packages, and the requests for them, which the resident gets a letter about. */
export function maintenance(town: Town): Routes {
  return {
    '/GeneralMethods/maintenancerequest': ({ list }) => {
      // One villa among the units asked about is enough to offer gardening, and a villa is told by
      // how its name begins.
      const hasVilla = town.units.some(
        (unit) => list('id_units').includes(unit.id_property) && unit.unit_name.startsWith('Villa'),
      )
      return {
        ZTservices: services
          .filter(({ forVillas }) => hasVilla || !forVillas)
          .map(({ id, name, picture }) => ({
            id_zt_service: `9${id}`,
            id_master_data: id,
            service_name: name,
            image: `/pictures/${picture}.jpg`,
          })),
      }
    },
    '/GeneralMethods/maintenancegetsubcategory': ({ text }) => typesOf(text('id_parent')),
    '/GeneralMethods/packages': () => packages,
    '/GeneralMethods/mantainservicerequest': ({ text }) => {
      const unit = required(
        unitsOf(town, text('id_user')).find((one) => one.id_property === text('id_property')),
        'Please choose one of your units',
      )
      // The type has to belong to the chosen category: '3021' passes with '302' but is refused
      // with '301'.
      const type = required(
        typesOf(text('id_main_category')).find(({ id }) => id === text('sub_category')),
        'Please choose a type',
      )
      // This comes before the letter is written, so an incomplete request leaves nothing in the
      // mail.
      if (
        ['preferred_date', 'preferred_time', 'contact_name', 'contact_number'].some((field) => !text(field))
      )
        throw new Refusal('Please tell us when to come and whom to call')
      const msg = `We will call you about ${text('preferred_date')}, ${text('preferred_time')}.`
      town.mail.push({ to: text('contact_number'), text: `${unit.unit_name}, ${type.name}: ${msg}` })
      return { status: 'success', msg }
    },
    'GET pictures/theme/keldraUI/:name': ({ params: { name = '' } }) =>
      new Response(drawing(icons[name]), { headers: { 'content-type': 'image/svg+xml' } }),
  }
}
