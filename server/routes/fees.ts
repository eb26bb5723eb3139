import { Hono } from 'hono'
import { isPostalCode } from 'app/services/addresses/isPostalCode'
import type { FeeProfile } from '../seed/feeProfiles'
import { noSession, signedInId } from '../session'
import type { ServerState } from '../state'

const fields = ['street', 'unit', 'city', 'state', 'zip', 'country'] as const

type Saved = Partial<FeeProfile> & { fromCheckout?: boolean }

const isFull = ({ street, city, zip = '', country }: Saved) =>
  Boolean(street && city && country) && isPostalCode(country ?? '', zip)

/** The billing addresses and tax records of users, one of each kind. */
export function feeRoutes(state: ServerState) {
  const app = new Hono()
  const profilesOf = (id: string) => state.feeProfiles.get(id) ?? []

  function save(userId: string, body: Saved, { _id, type }: Pick<FeeProfile, '_id' | 'type'>) {
    const known = Object.fromEntries(fields.map((name) => [name, body[name]]))
    const profile = { ...known, type, _id, has_full_address: isFull(body) }
    const others = profilesOf(userId).filter((other) => other.type !== type)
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
    const body: Saved = await c.req.json()
    const type = body.type === 'VAT' ? 'VAT' : 'BILLING'
    const stored = profilesOf(userId).find((profile) => profile.type === type)
    // A checkout knows the country alone, and sends it again and again: the street stays.
    const isSamePlace =
      stored?.country === body.country && (!body.state || stored?.state === body.state)
    const whole = body.fromCheckout && isSamePlace ? { ...stored, ...body } : body
    return c.json(save(userId, whole, { type, _id: stored?._id ?? `fee-${userId}-${type}` }))
  })

  app.put('/v1/fees/profiles/:id', async (c) => {
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    const stored = profilesOf(userId).find(({ _id }) => _id === c.req.param('id'))
    return stored
      ? c.json(save(userId, { ...stored, ...(await c.req.json()) }, stored))
      : c.json({ message: 'No such address' }, 404)
  })
  return app
}
