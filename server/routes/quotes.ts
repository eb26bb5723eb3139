import { Hono } from 'hono'
import { quoteFields } from '../contractItems'
import { optionalUser } from '../guards'
import { createQuote } from '../quote'
import { readBody } from '../readBody'
import { strippedRecord } from '../schemas'
import type { ServerState } from '../state'

/** What a booking would cost, before it is asked for. */
export function quoteRoutes(state: ServerState) {
  const app = new Hono()

  app.post('/v1/contracts/:kind{request|inquiry}/guest/quote', optionalUser, async (c) => {
    const answer = createQuote(state, await readBody(c, strippedRecord(quoteFields)), c.var.userId)
    return c.json(answer, 'message' in answer ? 400 : 200)
  })
  return app
}
