import { mmmmDateYear } from '@/core/dates'
import {
  occupancyFaults,
  type Appointment,
  type Contact,
  type Draft,
  type Mode,
  type People,
  type Situation,
} from './draft'

export type SectionId =
  | 'representative'
  | 'people'
  | 'resident'
  | 'resident2'
  | 'vehicles'
  | 'emergency'
  | 'documents'
  | 'occupancy'
  | 'moveIn'

/** One card of the wizard. */
export interface Section {
  id: SectionId
  name: string
  /** Stands on the empty card, where that is not its name. */
  placeholder?: string
  /** What it holds; nothing while it is empty. */
  summary?: string | false | null
  /** Under the summary, where that is not its name. */
  title?: string
  tag?: string
  /** Whether the request cannot be sent because of it. */
  isMissing?: boolean
}

const counted = (count: number, one: string, more: string) => `${count} ${count > 1 ? more : one}`

export const peopleTitle = ({ adult, children, senior, determination }: People) =>
  [
    counted(adult, 'Adult', 'Adults'),
    children && counted(children, 'Child', 'Children'),
    senior && counted(senior, 'Senior', 'Seniors'),
    determination && counted(determination, 'Person of Determination', 'People of Determination'),
  ]
    .filter(Boolean)
    .join(', ')

/** The hours stand on a line of their own, where a narrow card cannot break them in two. */
export const appointmentText = (appointment: Appointment | null) =>
  appointment ? `${mmmmDateYear(appointment.day)}\n${appointment.slot?.label ?? ''}`.trim() : ''

const lines = (contact?: Contact | null) =>
  contact && [contact.name, contact.email, contact.phone].filter(Boolean).join('\n')

const rank = (isPrimary: boolean) =>
  isPrimary ? { title: 'Adult#1', tag: 'Primary Contact' } : { title: 'Adult#2' }

function occupancySummary({ startDate, endDate, moveIn, inspection, proofs }: Draft, mode: Mode) {
  if (mode !== 'moveIn')
    return startDate && endDate && `${mmmmDateYear(startDate)} to ${mmmmDateYear(endDate)}`
  if (!moveIn && !inspection && proofs.length === 0) return null
  const day = moveIn ? mmmmDateYear(moveIn.day) : 'Date not selected'
  return moveIn?.slot ? appointmentText(moveIn) : `${day} / Time not selected`
}

const household: SectionId[] = ['people', 'resident', 'resident2', 'vehicles', 'emergency', 'documents']
const order: Record<Mode, SectionId[]> = {
  register: ['representative', ...household, 'occupancy'],
  moveIn: [...household, 'occupancy'],
  within: ['people', 'resident', 'resident2', 'emergency', 'occupancy', 'moveIn'],
  addUnit: ['resident', 'occupancy'],
}

/** The cards under the unit's, top to bottom. `known` is the resident as far as the account tells. */
export function sectionsOf(draft: Draft, situation: Situation, known?: Contact): Section[] {
  const { mode, userType, needsContract, hasOneUnit } = situation
  const { representative: agent, people, resident, resident2, vehicles, emergency, documents } = draft
  const isSecondPrimary = Boolean(resident2?.isPrimaryContact)
  const faults = occupancyFaults(draft, situation)

  const table: Record<SectionId, Omit<Section, 'id'> | false> = {
    representative: userType === 'representative' && {
      name: 'Representative Details',
      summary: agent && lines({ ...agent, name: `${agent.name} ${agent.company}` }),
    },
    people: {
      name: 'Number of People',
      placeholder: 'Select Number of People',
      summary: people && peopleTitle(people),
      isMissing: !people,
    },
    resident: {
      name: 'Resident Details 1',
      summary: lines(resident ?? known),
      ...rank(!isSecondPrimary),
      isMissing: !resident,
    },
    resident2: { name: 'Resident Details 2', summary: lines(resident2), ...rank(isSecondPrimary) },
    vehicles: userType !== 'occupant' && {
      name: 'Number of Vehicles',
      summary: vehicles.length > 0 && `${vehicles.length} Vehicle Plate Details Updated`,
    },
    emergency: { name: 'Emergency Contact', summary: lines(emergency), isMissing: !emergency },
    documents: {
      name: 'Documents',
      summary:
        documents &&
        `${counted(Object.values(documents).filter(Boolean).length, 'image', 'images')} uploaded`,
      isMissing: needsContract && !documents?.ejariReceipt,
    },
    occupancy: {
      name: 'Occupancy Details',
      summary: occupancySummary(draft, mode),
      // Within the community the move has a card of its own to be marked on.
      isMissing: Object.values({ ...faults, ...(mode === 'within' && { moveIn: false }) }).some(Boolean),
    },
    moveIn: {
      name: 'Move-in Date & Time',
      summary: appointmentText(draft.moveIn),
      isMissing: Boolean(faults.moveIn) || (hasOneUnit && !draft.moveIn),
    },
  }
  return order[mode].flatMap((id) => (table[id] ? [{ id, ...table[id] }] : []))
}
