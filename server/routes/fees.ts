/*
 * Stores the billing address and tax record of each user in `state.feeProfiles`. Both writing
 * routes go through `save`, which replaces the profile of the same type and leaves the other
 * alone. POST finds the stored profile by type and PUT by ID.
 */
import { Hono } from 'hono'
import { boolean, string } from 'app/basics/schema'
import { addressFields } from 'app/services/addresses/addressFields'
import { isPostalCode } from 'app/services/addresses/isPostalCode'
import { sameUser, signedIn } from '../guards'
import { readBody } from '../readBody'
import { strippedObject } from '../schemas'
import type { FeeProfile } from '../seed/feeProfiles'
import type { ServerState } from '../state'

/**
 * The state isn't required. Whether a missing zip is acceptable depends on the country, so
 * `isPostalCode` decides.
 */
const isFull = ({ street, city, zip = '', country }: Partial<FeeProfile>) =>
  Boolean(street && city && country) && isPostalCode(country ?? '', zip)

/** The billing addresses and tax records of users, one of each kind. */
export function feeRoutes(state: ServerState) {
  const app = new Hono()
  const profilesOf = (id: string) => state.feeProfiles.get(id) ?? []

  function save(
    userId: string,
    body: Partial<FeeProfile>,
    { _id, type }: Pick<FeeProfile, '_id' | 'type'>,
  ) {
    // `type` and `_id` come after the address fields, so the caller's values win.
    // `has_full_address` is worked out anew on each save.
    const profile = {
      ...strippedObject(addressFields, {})(body),
      type,
      _id,
      has_full_address: isFull(body),
    }
    const others = profilesOf(userId).filter((other) => other.type !== type)
    state.feeProfiles.set(userId, [profile, ...others])
    return profile
  }

  app.get('/v1/fees/profiles/:userId/:type', sameUser, (c) => {
    return c.json(profilesOf(c.var.userId).filter(({ type }) => type === c.req.param('type')))
  })

  app.post('/v1/fees/profiles/:userId', sameUser, async (c) => {
    const { userId } = c.var
    const body = await readBody(
      c,
      strippedObject({ ...addressFields, type: string(), fromCheckout: boolean() }),
    )
    // Anything but `VAT` counts as a billing address.
    const type = body.type === 'VAT' ? 'VAT' : 'BILLING'
    const stored = profilesOf(userId).find((profile) => profile.type === type)
    // The checkout sends only country and state, several times: the stored street must survive that.
    const isSamePlace =
      stored?.country === body.country && (!body.state || stored?.state === body.state)
    // With US and CA stored, a checkout body of US and CA is merged and keeps the street. With US
    // and NY the body stands alone, so an old street never ends up in a new state.
    const whole = body.fromCheckout && isSamePlace ? { ...stored, ...body } : body
    // The ID survives later saves; a first one looks like `fee-u1-BILLING`.
    return c.json(save(userId, whole, { type, _id: stored?._id ?? `fee-${userId}-${type}` }))
  })

  app.put('/v1/fees/profiles/:id', signedIn, async (c) => {
    const { userId } = c.var
    // Searches only the user's own profiles, so another user's ID gives 404.
    const stored = profilesOf(userId).find(({ _id }) => _id === c.req.param('id'))
    return stored
      ? c.json(
          save(
            userId,
            { ...stored, ...(await readBody(c, strippedObject(addressFields))) },
            stored,
          ),
        )
      : c.json({ message: 'No such address' }, 404)
  })
  return app
}
