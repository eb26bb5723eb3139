import { Hono } from 'hono'
import { noSession, signedInId } from '../session'
import type { ServerState } from '../state'

/** Whether a guest has to prove who they are. */
export function identityRoutes(state: ServerState) {
  const app = new Hono()

  app.post('/v1/verification/listing', (c) => {
    const id = signedInId(c, state)
    if (!id) return noSession(c)
    const guest_needs_verification = state.unverifiedGuests.has(id)
    return c.json({ data: { guest_needs_verification, metadata: { retry: true } } })
  })
  return app
}
