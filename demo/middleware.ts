import type { IncomingMessage, ServerResponse } from 'node:http'
import { getRequestListener } from '@hono/node-server'
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response'
import { createBackEnd } from './backEnd.ts'

type Middleware = (request: IncomingMessage, response: ServerResponse, next: () => void) => void

/** Puts the stand-in back end behind the development server: what neither of them has goes to `next`. */
export function withBackEnd(bundler: Middleware): Middleware {
  const backEnd = createBackEnd()
  return (request, response, next) =>
    bundler(request, response, () =>
      getRequestListener(async (call, connection) => {
        const answer = await backEnd.fetch(call, connection as { outgoing: ServerResponse })
        if (answer.status !== 404) return answer
        next()
        return RESPONSE_ALREADY_SENT
      })(request, response),
    )
}
