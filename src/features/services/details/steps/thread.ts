import { sameId } from '@/core/records'
import { id, mapped, pairs, record, rows, text, type Read } from '@/core/shapes'

/** A document that was handed in or asked for, or a word of the staff. */
const Entry = record({
  id_document: id,
  issue: text,
  comments: text,
  document: text,
  status: text,
  first_name: text,
  created_at: text,
  /** Whose document it is. */
  id_role: text,
  /** 1 where the tenant has left it to the owner. */
  tenant_req: text,
})
export type Entry = Read<typeof Entry>

/** What went to and fro, exchange by exchange. The first is what came with the request. */
export const Thread = mapped(pairs(rows(Entry)), (groups) =>
  groups.map(([key, entries]) => ({ key, entries })),
)
export type Thread = Read<typeof Thread>

/** Its file is still to come. */
export const isWanted = ({ status }: Entry) => sameId(status, 0)
