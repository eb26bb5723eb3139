/*
 * Prices a booking or an inquiry, for signed-in users and others alike, by handing the body, the
 * user and the accepted languages to `createQuote`.
 */
import { Hono } from 'hono'
import { quoteFields } from '../contractItems'
import { optionalUser } from '../guards'
import { createQuote } from '../quote'
import { readBody } from '../readBody'
import { strippedObject } from '../schemas'
import type { ServerState } from '../state'

/** The price of a booking before it is requested. */
export function quoteRoutes(state: ServerState) {
  const app = new Hono()

  app.post('/v1/contracts/:kind{request|inquiry}/guest/quote', optionalUser, async (c) => {
    const body = await readBody(c, strippedObject(quoteFields))
    const quote = createQuote(state, body, c.var.userId, c.req.header('accept-language'))
    // `createQuote` reports a problem as an object with a `message`, which makes the status 400.
    return c.json(quote, 'message' in quote ? 400 : 200)
  })
  return app
}
