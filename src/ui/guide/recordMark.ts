import { getText, saveText } from '@/server/session/phoneStorage'

const marksEntry = '@coachMark'

const readNames = async (): Promise<string[]> => {
  const names = await getText(marksEntry)
  return Array.isArray(names) ? names : []
}

/** One after the other, so that marks which come together lose no name. */
let writes: Promise<unknown> = Promise.resolve()

/** Notes that a mark of this name has been placed; true if it is the first. */
export async function recordMark(name: string) {
  const isFirst = !(await readNames()).includes(name)
  if (isFirst)
    writes = writes.then(async () => saveText([...new Set([...(await readNames()), name])], marksEntry))
  return isFirst
}
