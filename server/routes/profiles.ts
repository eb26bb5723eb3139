/*
 * Serves user profiles, credit balances, referral totals and the list from `missingOf`, and saves
 * changes to the user's own profile. The profiles live in `state.profiles`, and `find` turns an
 * unknown id into a 404 for the routes that read one. Users get the whole record for their own id,
 * and the fields picked by `publicProfile` for others. An update changes the stored object in
 * place, so later requests see it at once.
 */
import { Hono } from 'hono'
import { parsePhoneNumberFromString } from 'libphonenumber-js'
import { boolean, string } from 'app/basics/schema'
import { creditsOf } from '../credits'
import { sameUser, signedIn, optionalUser } from '../guards'
import { throwHttpError } from '../httpErrors'
import { missingOf } from '../missing'
import { readBody } from '../readBody'
import { REFERRAL_CREDIT } from '../referrals'
import { avatarId } from '../responses/people'
import { strictObjectIn } from '../schemas'
import type { Profile, ServerState } from '../state'

const strictObject = strictObjectIn('server/routes/profiles.ts')

/** For other services of the marketplace: the app never reads these fields. */
const ignored = () => undefined

/**
 * What this schema lets through is written to the stored profile, so a field added here can be
 * changed by its user.
 */
const profileChanges = strictObject({
  first_name: string(),
  last_name: string(),
  avatar_url: string(),
  phone: string(),
  phone_country: string(),
  phone_country_code: string(),
  profession: string(),
  organization: string(),
  preferred_locale: string(),
  push_permissions: strictObject({
    marketing_alerts: boolean(false),
    marketing_inspire: boolean(false),
    transactional: boolean(false),
  }),
  gmaps_booking: ignored,
  type: ignored,
  push_subscription_id: ignored,
  push_onesignal_id: ignored,
})

/** The whole profile, for the user alone. */
const wholeProfile = (profile: Profile) => ({ ...profile, avatar_id: avatarId(profile) })

/** The public part of a profile. */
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

/**
 * Gives the national form of a number: the country code 1 and the phone 2125550123 are parsed as
 * `+12125550123` and become `(212) 555-0123`. A text that can't be parsed is returned unchanged.
 */
const formatPhone = ({ phone, phone_country_code }: Profile) =>
  parsePhoneNumberFromString(`+${phone_country_code}${phone}`)?.formatNational() ?? phone

export function profileRoutes(state: ServerState) {
  const app = new Hono()

  app.get('/v1/profiles/:userId/credit', sameUser, (c) => {
    const id = c.var.userId
    // With this source the answer is about referrals instead of the balance: 3 friends who booked
    // give a count of 3 and a total of 3 times `REFERRAL_CREDIT`.
    if (c.req.query('creation_source') === 'GUEST_REFERRAL_FEE') {
      const count = state.friendsWhoBooked.get(id) ?? 0
      return c.json({ count, total_amount_issued: count * REFERRAL_CREDIT })
    }
    return c.json({ balance: creditsOf(state, id), currency: { code: 'USD', symbol: '$' } })
  })

  app.get('/v1/profiles/:userId/status/transact', sameUser, (c) =>
    c.json({ missing: missingOf(state, c.var.userId) }),
  )

  // Callers get a profile or an exception, so they need no check for undefined.
  const find = (id: string) => state.profiles.get(id) ?? throwHttpError(404, 'No such profile')

  // Has to be registered before `/v1/profiles/:id`, which would otherwise take `me` for an id.
  app.get('/v1/profiles/me', signedIn, (c) => c.json(wholeProfile(find(c.var.userId))))
  app.get('/v1/profiles/:id', optionalUser, (c) => {
    const profile = find(c.req.param('id'))
    return c.json(profile.SSOid === c.var.userId ? wholeProfile(profile) : publicProfile(profile))
  })

  app.put('/v1/profiles/:userId', sameUser, async (c) => {
    const own = find(c.var.userId)
    const changes = await readBody(c, profileChanges)
    // Has to run before `Object.assign`, which overwrites the number compared here. A new number
    // loses its verified mark, while sending the same one again keeps it.
    if (changes.phone && changes.phone !== own.phone) own.phone_verified = false
    Object.assign(own, changes)
    // Comes after the merge, so that it uses the new number and country code.
    own.phone_formatted = formatPhone(own)
    return c.json({ profile: wholeProfile(own) })
  })
  return app
}
