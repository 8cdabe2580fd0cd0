import type { Context } from 'hono'

/** A call as a route sees it: whatever way its fields came, they read the same. */
export interface Call {
  body: Record<string, unknown>
  text: (field: string) => string
  list: (field: string) => string[]
  request: Request
  origin: string
  params: Record<string, string>
}

/**
 * The calls that a feature answers, written as the app writes them: '/Login/checklogin' is a POST below "api",
 * 'GET /movein/nationality' a GET, and a path without a leading slash lies outside "api".
 * What a route returns goes out as the `data` of a successful reply, a `Reply` or a `Response` as it is.
 */
export type Routes = Record<string, (call: Call) => unknown>

/** A whole reply, for the few calls whose answer is more than its `data`. */
export class Reply {
  readonly body: unknown
  constructor(body: unknown) {
    this.body = body
  }
}

/** Thrown where the back end says no. */
export class Refusal extends Error {
  readonly data: unknown
  constructor(message: string, data: unknown = null) {
    super(message)
    this.data = data
  }
}

/** The rows under this id, or a refusal. */
export function required<Row>(row: Row | undefined, message: string): Row {
  if (row === undefined) throw new Refusal(message)
  return row
}

const asText = (value: unknown) => (value === undefined || value === null ? '' : String(value))

/** Form fields cannot hold lists, so the app numbers them: id_unit[0], id_unit[1]. */
function gatherLists(fields: Record<string, unknown>) {
  const body: Record<string, unknown> = {}
  for (const [name, value] of Object.entries(fields)) {
    const list = /^(.+)\[\d+\]$/.exec(name)?.[1]
    if (list) body[list] = [...((body[list] as unknown[] | undefined) ?? []), value]
    else body[name] = value
  }
  return body
}

async function readFields({ req }: Context): Promise<Record<string, unknown>> {
  if (/form/.test(req.header('content-type') ?? '')) return gatherLists(await req.parseBody())
  const text = await req.text()
  return text ? JSON.parse(text) : req.query()
}

export async function readCall(context: Context): Promise<Call> {
  const body = await readFields(context)
  return {
    body,
    text: (field) => asText(body[field]),
    list: (field) => [body[field] ?? []].flat().map(asText),
    request: context.req.raw,
    origin: new URL(context.req.url).origin,
    params: context.req.param(),
  }
}

/** Pictures and documents are noted without a host, which is known only once somebody asks. */
const withHost = (origin: string) => (_key: string, value: unknown) =>
  typeof value === 'string' && /^\/(pictures|documents|pages)\//.test(value) ? origin + value : value

/** The HTTP server puts a Response of its own in place of the built-in one, so `instanceof` would miss some. */
const isResponse = (value: unknown): value is Response =>
  Object.prototype.toString.call(value) === '[object Response]'

export async function answer(route: Routes[string], call: Call): Promise<Response> {
  let reply: unknown
  try {
    const result = await route(call)
    if (isResponse(result)) return result
    reply =
      result instanceof Reply
        ? result.body
        : { status: 'success', message: 'Success', msg: 'Success', data: result }
  } catch (error) {
    if (!(error instanceof Refusal)) throw error
    reply = { status: 'fail', message: error.message, msg: error.message, data: error.data }
  }
  return new Response(JSON.stringify(reply, withHost(call.origin)), {
    headers: { 'content-type': 'application/json' },
  })
}

export function methodAndPath(name: string): [method: string, path: string] {
  const [path = '', method = 'POST'] = name.split(' ').reverse()
  return [method, path.startsWith('/') ? `/api${path}` : `/${path}`]
}
