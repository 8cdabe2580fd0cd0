/*
 * Turns a scanned code into the place it stands for. A reply counts as accepted when it is no
 * refusal and holds at least one record, so `ok` means that `areaIn` finds one.
 */
import type { ServerReply } from '@/core/records'
import { id, readAnswer, record, requiredId, rows, text, type Id } from '@/core/shapes'
import { getQrdataCommonArea } from '@/server/actions/issues'
import { isRefusal, reasonOf } from '@/server/words'
import { useSubmit } from '@/ui/hooks/useSubmit'

const AreaCodeRecords = rows(
  record({ id_community: id, id_precinct: requiredId, floor_id: id, area_id: id, asset_name: text }),
)
/**
 * The first record counts; an empty list gives `undefined`.
 */
const areaIn = (reply: ServerReply) => readAnswer(AreaCodeRecords, reply)[0]

const noAccess = 'Please try again!Can not access Community'

function refusalOf(reply: ServerReply) {
  const reason = reasonOf(reply) ?? 'This QR code could not be looked up. Please try again.'
  // The known reason loses its full stop here; others are shown as they come.
  return { message: reason === `${noAccess}.` ? noAccess : reason }
}

/** Asks where a scanned code hangs. Nothing comes back for one that names no place, and the user is told why. */
export function useAreaLookup(id_community?: Id) {
  const { send } = useSubmit(getQrdataCommonArea, {
    accepts: (reply) => !isRefusal(reply) && areaIn(reply) !== undefined,
    failure: refusalOf,
  })
  return async (qr_code: string) => {
    const { ok, reply } = await send({ qr_code, id_community })
    return ok ? areaIn(reply) : undefined
  }
}
