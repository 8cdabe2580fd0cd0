import type { Fields } from '@/core/records'
import { mapped, readAnswer } from '@/core/shapes'
import type { Recheck } from '@/flows/details/useRecheck'
import { srvRequest } from '@/server/actions/services'
import { isSurveyDue, keyOf, RequestRows, type RequestRow } from './services'

/** Only its row says whether a request has been rated, so the list that held it is paged up to there. */
export function isUnrated(request: RequestRow, list: Fields): Recheck {
  const isIt = (row: RequestRow) => keyOf(row) === keyOf(request)
  return {
    ask: (body) => async (dispatch) => {
      const seen = new Set<string>()
      for (let page = 1; ; page++) {
        const outcome = await dispatch(srvRequest({ ...body, page }, page))
        const rows = readAnswer(RequestRows, outcome.reply) ?? []
        if (rows.some(isIt) || rows.every((row) => seen.has(keyOf(row)))) return outcome
        for (const row of rows) seen.add(keyOf(row))
      }
    },
    body: list,
    isOpen: mapped(RequestRows, (rows) => rows.some((row) => isIt(row) && isSurveyDue(row))),
  }
}
