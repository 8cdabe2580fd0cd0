import type { Fields } from '@/core/records'
import { amount, read } from '@/core/shapes'
import { storageCheckStatement } from '@/server/actions/storage'
import { isRefusal } from '@/server/words'
import { useLoad } from '@/ui/hooks/useLoad'
import { payableOf, Statement } from './storage'

/** What a period costs. A refusal may carry figures too, of nought: they would pass for a free contract. */
export function useStatement(period: Fields | null, isShort = false) {
  const check = useLoad(storageCheckStatement, period, Statement)
  const statement = check.reply && isRefusal(check.reply) ? undefined : check.data
  return { check, statement, due: statement && read(amount, payableOf(statement, isShort)) }
}
