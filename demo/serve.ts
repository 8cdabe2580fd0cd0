// The browser build with the stand-in back end behind it, on one local address.
import { once } from 'node:events'
import type { AddressInfo } from 'node:net'
import { createAdaptorServer } from '@hono/node-server'
import type { HttpBindings } from '@hono/node-server'
import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { compress } from 'hono/compress'
import { createBackEnd, Dropped } from './backEnd.ts'
import { signInList } from './signInList.ts'

const hashed = /[.-][0-9a-f]{32}\./

/** `DEV_SERVER` names a running `npm run dev`: the app then comes from there, as it is now, and not from dist/. */
const developed = process.env.DEV_SERVER

async function fromDevelopment({ url, headers }: Request) {
  const { pathname, search } = new URL(url)
  const answer = await fetch(developed + pathname + search, {
    headers: { accept: headers.get('accept') ?? '' },
  })
  const type = { 'content-type': answer.headers.get('content-type') ?? '' }
  return new Response(answer.body, { status: answer.status, headers: type })
}

/** Port 0 takes any free one. */
export async function serve(port: number, backEnd = createBackEnd()) {
  const site = new Hono<{ Bindings: HttpBindings }>()
  if (developed)
    site.use(async ({ req, env }) => {
      const answer = await backEnd.fetch(req.raw, env)
      return answer.status === 404 && req.method === 'GET' ? fromDevelopment(req.raw) : answer
    })
  site.use(compress())
  site.use(
    serveStatic({
      root: 'dist',
      onFound: (path, { header }) =>
        header('Cache-Control', hashed.test(path) ? 'max-age=31536000, immutable' : 'no-cache'),
    }),
  )
  site.use(async ({ req, env }, next) => {
    const answer = await backEnd.fetch(req.raw, env)
    const wantsPage = req.method === 'GET' && req.header('accept')?.includes('text/html')
    if (answer.status !== 404 || !wantsPage) return answer
    // A page that nobody has is one of the app's own screens.
    await next()
  })
  site.use(serveStatic({ path: 'dist/index.html' }))
  site.onError((error) => {
    // A connection that was broken on purpose is no news.
    if (!(error instanceof Dropped)) console.error(error)
    return new Response('', { status: 500 })
  })

  const server = createAdaptorServer({ fetch: site.fetch })
  server.listen(port, 'localhost')
  await once(server, 'listening')
  return { address: `http://localhost:${(server.address() as AddressInfo).port}`, server }
}

async function serveOnFreePort(port: number): ReturnType<typeof serve> {
  return serve(port).catch((error: NodeJS.ErrnoException) => {
    if (error.code !== 'EADDRINUSE') throw error
    return serveOnFreePort(port + 1)
  })
}

if (import.meta.main) {
  const port = process.env.PORT
  const { address } = await (port ? serve(Number(port)) : serveOnFreePort(8080))
  console.log(`\nKeldra is at ${address}\n\nSign in as\n${signInList}\n`)
}
