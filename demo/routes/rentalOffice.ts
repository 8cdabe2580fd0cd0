import { Refusal, required } from '../route.ts'
import { tenuresOf } from '../town.ts'
import type { Town } from '../town.ts'

/** How long the office takes to look at something: time enough to see it waiting, and to come back for the answer. */
const officeTime = 30_000

/** The office's desk. What is laid on it is dealt with when somebody asks after its time has come. */
export function createOffice() {
  let desk: { due: number; decide: () => void }[] = []
  return {
    later: (decide: () => void) => void desk.push({ due: Date.now() + officeTime, decide }),
    catchUp() {
      const due = desk.filter((one) => one.due <= Date.now())
      desk = desk.filter((one) => !due.includes(one))
      for (const { decide } of due) decide()
    },
  }
}

export function tenancyOf(town: Town, id_user: string, id_unit?: string) {
  const rented = tenuresOf(town, id_user).find(
    (one) => one.as === 'tenant' && one.id_property === (id_unit ?? one.id_property),
  )
  return required(rented, 'You do not rent this unit')
}

export function demand(isMet: unknown, refusal: string): asserts isMet {
  if (!isMet) throw new Refusal(refusal)
}

export const isFile = (field: unknown) => /^data:image\/png;base64,./.test(String(field))

/** Every file comes as a PNG. Its first bytes tell the documents among them. */
export const trueToType = (file: string) =>
  file.replace(/^data:image\/png(?=;base64,JVBER)/, 'data:image/pdf')

export const uploadsAt = (origin: string) => `${origin}/theme/vorn/uploads/srv_req/`
