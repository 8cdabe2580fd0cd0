import { Hono } from 'hono'
import { cors } from 'hono/cors'
import { createFaults, faultyAnswer, wait } from './faults.ts'
import type { Fault } from './faults.ts'
import { answer, methodAndPath, readCall } from './route.ts'
import { features } from './routes/index.ts'
import { createTown } from './town.ts'

/** One call as it arrived, for tests that ask what the app sent. */
interface ReceivedCall {
  method: string
  path: string
  body: Record<string, unknown>
}

/** What an HTTP server hands along with a request; needed only to break the connection. */
interface Connection {
  outgoing?: { destroy: () => void }
}

export class Dropped extends TypeError {}

/** A stand-in for the firm's server: a small town in memory, new each time. */
export function createBackEnd() {
  const faults = createFaults()
  const calls: ReceivedCall[] = []
  let town = createTown()
  let app = serve()

  function reset() {
    faults.clear()
    calls.length = 0
    town = createTown()
    app = serve()
  }

  function serve() {
    // Some addresses come with a doubled slash: the base ends with one and the path begins with one.
    const server = new Hono<{ Bindings: Connection | undefined }>({
      getPath: (request) => new URL(request.url).pathname.replace(/^\/+/, '/'),
    })
    server.use(cors())

    // For tests in a browser, which reach the faults and the calls only over HTTP.
    server.get('/demo/calls', (context) => context.json(calls))
    server.post('/demo/reset', (context) => {
      reset()
      return context.json({})
    })
    server.post('/demo/faults', async (context) => {
      const plan = await context.req.json<{ call: string; fault: Fault; times?: number | null }>()
      // JSON has no Infinity and writes null.
      faults.next(plan.call, plan.fault, plan.times === null ? Infinity : plan.times)
      return context.json({})
    })

    server.use(async (context, next) => {
      const { method, path } = context.req
      calls.push({ method, path, body: (await readCall(context)).body })
      const fault = faults.take(path)
      if (fault.delay) await wait(fault.delay)
      if (fault.drop) {
        context.env?.outgoing?.destroy()
        throw new Dropped('Network request failed')
      }
      const faulty = faultyAnswer(fault)
      if (faulty) return faulty
      await next()
    })
    for (const feature of features) {
      for (const [name, route] of Object.entries(feature(town))) {
        const [method, path] = methodAndPath(name)
        server.on(method, path, async (context) => answer(route, await readCall(context)))
      }
    }
    server.notFound(
      ({ req }) => new Response(`The stand-in back end has no ${req.method} ${req.path}`, { status: 404 }),
    )
    server.onError((error) => {
      if (error instanceof Dropped) throw error
      console.error(error)
      return new Response('', { status: 500 })
    })
    return server
  }

  return {
    /** Answers in-process; an HTTP server passes its connection as the second argument. */
    fetch: async (request: Request, connection?: Connection): Promise<Response> =>
      app.fetch(request, connection),
    faults,
    calls,
    /** What was sent to the calls whose path ends like this. */
    sent: (call: string) => calls.filter(({ path }) => path.endsWith(call)).map(({ body }) => body),
    reset,
    get town() {
      return town
    },
  }
}
