import { Hono } from 'hono'
import type { FeeProfile } from '../seed/feeProfiles'
import { noSession, signedInId } from '../session'
import type { ServerState } from '../state'

const fields = ['type', 'street', 'unit', 'city', 'state', 'zip', 'country'] as const

const isFull = ({ street, city, zip, country }: Partial<FeeProfile>) =>
  Boolean(street && city && zip && country)

/** The billing addresses and tax records of users, one of each kind. */
export function feeRoutes(state: ServerState) {
  const app = new Hono()
  const profilesOf = (id: string) => state.feeProfiles.get(id) ?? []

  function save(userId: string, body: Partial<FeeProfile>, id: string) {
    const known = Object.fromEntries(fields.map((name) => [name, body[name]]))
    const profile = { type: 'BILLING', ...known, _id: id, has_full_address: isFull(body) }
    const others = profilesOf(userId).filter(({ type }) => type !== profile.type)
    state.feeProfiles.set(userId, [profile, ...others])
    return profile
  }

  app.get('/v1/fees/profiles/:id/:type', (c) => {
    const userId = signedInId(c, state)
    if (!userId || userId !== c.req.param('id')) return noSession(c)
    return c.json(profilesOf(userId).filter(({ type }) => type === c.req.param('type')))
  })

  app.post('/v1/fees/profiles/:id', async (c) => {
    const userId = signedInId(c, state)
    if (!userId || userId !== c.req.param('id')) return noSession(c)
    const body = await c.req.json()
    return c.json(save(userId, body, `fee-${userId}-${body.type}`))
  })

  app.put('/v1/fees/profiles/:id', async (c) => {
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    const id = c.req.param('id')
    const stored = profilesOf(userId).find(({ _id }) => _id === id)
    return stored
      ? c.json(save(userId, { ...stored, ...(await c.req.json()) }, id))
      : c.json({ message: 'No such address' }, 404)
  })
  return app
}
