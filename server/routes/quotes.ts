import { Hono } from 'hono'
import { createQuote } from '../quote'
import { signedInId } from '../session'
import type { ServerState } from '../state'

/** What a booking would cost, before it is asked for. */
export function quoteRoutes(state: ServerState) {
  const app = new Hono()

  // Also for those who are not signed in.
  app.post('/v1/contracts/:kind{request|inquiry}/guest/quote', async (c) => {
    const answer = createQuote(state, await c.req.json(), signedInId(c, state))
    return c.json(answer, 'message' in answer ? 400 : 200)
  })
  return app
}
