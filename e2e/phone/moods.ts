type Bend = (value: unknown, name: string) => unknown

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null
/** Without them a row is none, and there would be nothing left to draw. */
const isKey = (name: string) => /^id|id$|^status$/i.test(name)

/** Changes every part of an answer's data, from the inside out. */
const bent = (bend: Bend) => async (answer: () => Promise<Response>) => {
  const reply = await (await answer()).json().catch(() => ({}))
  const data = JSON.parse(JSON.stringify(reply.data ?? null), (name, value) =>
    isKey(name) ? value : bend(value, name),
  )
  return Response.json({ ...reply, data })
}

/** The ways in which a server can answer, each made of the answer that it should have given. */
export const moods: Record<string, (answer: () => Promise<Response>) => Promise<Response>> = {
  'as it should': (answer) => answer(),
  'not at all': () => Promise.reject(new TypeError('Network request failed')),
  'with a refusal': async () => Response.json({ status: 'fail', message: 'Not today' }),
  'with nothing in it': async () => Response.json({ status: 'success', data: [] }),
  'with numbers for texts and records for lists': bent((value) => {
    if (typeof value === 'string') return Number(value) || 7
    return Array.isArray(value) ? { ...value } : value
  }),
  'with null for every value, and among the rows': bent((value) => {
    if (Array.isArray(value)) return [null, ...value]
    return isObject(value) ? value : null
  }),
  'with false for inner lists and records for texts': bent((value, name) => {
    if (Array.isArray(value) && name) return false
    return isObject(value) ? value : { en: value }
  }),
}
