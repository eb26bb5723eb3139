import { Hono } from 'hono'
import { quoteFields } from '../contractItems'
import { visitor } from '../doors'
import { createQuote } from '../quote'
import { readBody } from '../readBody'
import { only } from '../shapes'
import type { ServerState } from '../state'

/** What a booking would cost, before it is asked for. */
export function quoteRoutes(state: ServerState) {
  const app = new Hono()

  app.post('/v1/contracts/:kind{request|inquiry}/guest/quote', visitor, async (c) => {
    const answer = createQuote(state, await readBody(c, only(quoteFields)), c.var.userId)
    return c.json(answer, 'message' in answer ? 400 : 200)
  })
  return app
}
