/*
 * Simulates identity verification: one route opens a session with a poll counter, and the status
 * route raises it until the user passes. Passing removes the user from `state.unverifiedGuests`,
 * which the listing route reads to tell whether verification is still needed.
 */
import { randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import { sameUser, signedIn } from '../guards'
import type { ServerState } from '../state'

const POLLS_UNTIL_VERIFIED = 3

/** Identity verification of guests. */
export function identityRoutes(state: ServerState) {
  const app = new Hono()

  app.post('/v1/verification/listing', signedIn, (c) => {
    const guest_needs_verification = state.unverifiedGuests.has(c.var.userId)
    return c.json({ data: { guest_needs_verification, metadata: { retry: true } } })
  })

  app.post('/v2/payments/users/:userId/verification', sameUser, (c) => {
    const { userId } = c.var
    // Starting again replaces the session, so the count begins at 0 once more.
    state.identitySessions.set(userId, { polls: 0 })
    const sessionId = randomUUID()
    return c.json({ id: `vs_${sessionId}`, ephemeralKeySecret: `ek_${sessionId}` })
  })

  // The real service needs a moment, too: the first polls return "processing".
  app.get('/v2/payments/users/:userId/verification', sameUser, (c) => {
    const { userId } = c.var
    const session = state.identitySessions.get(userId)
    if (!session) return c.json({ message: 'No such session' }, 404)
    // Raised before the comparison: polls 1 and 2 return "processing", and the third verifies.
    session.polls++
    if (session.polls < POLLS_UNTIL_VERIFIED) return c.json({ verification_status: 'processing' })
    state.unverifiedGuests.delete(userId)
    return c.json({ verification_status: 'verified', retry: false })
  })
  return app
}
