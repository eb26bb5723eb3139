import { Hono } from 'hono'
import { parsePhoneNumberFromString } from 'libphonenumber-js'
import { avatarId } from '../answers/people'
import { isBlockedByReview } from '../owedReviews'
import { creditsOf } from '../quote'
import { people } from '../seed/people'
import { noSession, signedInId, signedInProfile } from '../session'
import type { Profile, ServerState } from '../state'

/** Somebody's whole record, for who may see it. */
const wholeProfile = (profile: Profile) => ({ ...profile, avatar_id: avatarId(profile) })

/** What everybody may see of somebody. */
const publicProfile = (profile: Profile) => ({
  SSOid: profile.SSOid,
  first_name: profile.first_name,
  last_name: profile.last_name.slice(0, 1),
  is_host: profile.is_host,
  avatar_url: profile.avatar_url,
  avatar_id: avatarId(profile),
  profession: profile.profession,
  organization: profile.organization,
  guest_review_count: profile.guest_review_count,
  date_created: profile.date_created,
  email_verified: profile.email_verified,
  phone_verified: profile.phone_verified,
})

const formatPhone = ({ phone, phone_country_code }: Profile) =>
  parsePhoneNumberFromString(`+${phone_country_code}${phone}`)?.formatNational() ?? phone

export function profileRoutes(state: ServerState) {
  const app = new Hono()

  app.get('/v1/profiles/:id/credit', (c) => {
    const id = signedInId(c, state)
    if (!id) return noSession(c)
    if (c.req.query('creation_source') === 'GUEST_REFERRAL_FEE') {
      // Whoever was here before has invited two friends.
      const isNew = people.every(({ SSOid }) => SSOid !== id)
      return c.json(
        isNew ? { count: 0, total_amount_issued: 0 } : { count: 2, total_amount_issued: 100 },
      )
    }
    return c.json({ balance: creditsOf(state, id), currency: { code: 'USD', symbol: '$' } })
  })

  app.get('/v1/profiles/:id/status/transact', (c) => {
    const id = signedInId(c, state)
    if (!id) return noSession(c)
    return c.json({ missing: isBlockedByReview(state, id) ? ['Pending Reviews'] : [] })
  })

  app.get('/v1/profiles/:id', (c) => {
    const own = signedInProfile(c, state)
    const id = c.req.param('id')
    if (own && (id === 'me' || id === own.SSOid)) return c.json(wholeProfile(own))
    const profile = state.profiles.get(id)
    return profile ? c.json(publicProfile(profile)) : c.json({ message: 'No such profile' }, 404)
  })

  app.put('/v1/profiles/:id', async (c) => {
    const own = signedInProfile(c, state)
    if (!own) return noSession(c)
    const {
      SSOid: _id,
      email_verified: _email,
      phone_verified: _phone,
      phone_formatted: _formatted,
      ...changes
    } = await c.req.json()
    if (changes.phone && changes.phone !== own.phone) own.phone_verified = false
    Object.assign(own, changes)
    own.phone_formatted = formatPhone(own)
    return c.json({ profile: wholeProfile(own) })
  })
  return app
}
