import { Hono, type Context } from 'hono'
import { required, string } from 'app/basics/schema'
import { joinBoard } from '../boardMembers'
import type { Control } from '../control'
import { publicRoute, appClient, signedIn } from '../guards'
import { readBody } from '../readBody'
import { creatorOf, welcomeFriend } from '../referrals'
import { enumOf, strippedObject } from '../schemas'
import type { Login } from '../seed/logins'
import { person } from '../seed/person'
import { closeSession, openSession } from '../session'
import type { ServerState } from '../state'

/**
 * Any other value reads as undefined instead of failing, so handlers must check `provider` before
 * they use it.
 */
const provider = enumOf('google', 'apple', 'facebook')
type Provider = NonNullable<ReturnType<typeof provider>>

const account = strippedObject({ id: string(), email: string() }, {})

/**
 * One schema serves all three grant types. No field is required here, because each type uses only
 * some of them; the handler picks by `grant_type`.
 */
const grant = strippedObject({
  grant_type: string(''),
  refresh_token: string(''),
  username: string(''),
  password: string(''),
  provider,
  social_access_token: string(),
})

const newAccount = strippedObject({
  grant_type: string(''),
  username: required(string()),
  password: string(''),
  provider,
  social_access_token: string(),
  first_name: string(''),
  last_name: string(''),
  phone: string(''),
  phone_country: string(''),
  phone_country_code: string(''),
  /** The referral that led to this sign-up. */
  entitlement_id: string(),
})

/**
 * Node's base64 decoder skips characters it can't read instead of throwing, so a malformed token
 * fails only later, in `JSON.parse`.
 */
const decode = (text = '') => Buffer.from(text, 'base64').toString('utf8')

/** The mock providers of the browser build sign nothing: their token is the encoded account itself. */
function readToken(token?: string) {
  try {
    return account(JSON.parse(decode(token)))
  } catch {
    // A missing or unreadable token gives an account without id and address. The lookups below
    // skip such values, so it matches nobody.
    return account({})
  }
}

/** The app's own rule for new passwords. */
const isValidPassword = (password: string) => /^(?=.*\d).{8,}$/s.test(password)

/**
 * The message is sent twice, at the top level and in `error_description`. JSON leaves out `id` if
 * it isn't passed.
 */
const sendError = (c: Context, status: 400 | 401, message: string, id?: string) =>
  c.json({ message, error_description: { id, message } }, status)

/**
 * `control` is read during each request, so a changed switch counts from the next request on,
 * without building the routes again.
 */
export function ssoRoutes(state: ServerState, control: Control) {
  const app = new Hono()

  // Only the searched address is lowercased, so profiles must store theirs in lower case, as the
  // sign-up below does. The result serves as the key for `state.logins`.
  const findByEmail = (email?: string | null) =>
    [...state.profiles.values()].find((profile) => email && profile.email === email.toLowerCase())
      ?.SSOid
  // The check of `id` matters: without it, an undefined id would equal the missing field of the
  // first login that lacks this provider, and a stranger's user id would come back.
  const findByProvider = (provider: Provider, id?: string) =>
    [...state.logins].find(([, login]) => id && login[provider] === id)?.[0]

  app.get('/v1/sso/grants', publicRoute, (c) => {
    const query = c.req.query()
    const apple = readToken(query.apple_id_token)
    const google = readToken(query.google_id_token)
    // The first match wins: provider ids come before addresses, and a plain `google_id` comes
    // before the one in the token. The user name arrives in base64.
    const userId =
      findByProvider('google', query.google_id ?? google.id) ??
      findByProvider('facebook', query.facebook_id) ??
      findByProvider('apple', apple.id) ??
      findByEmail(decode(query.username) || apple.email || google.email)
    // An unknown user gets an empty login, so all four answers are false instead of an error.
    const login: Login = state.logins.get(userId ?? '') ?? {}
    return c.json({
      email: Boolean(login.passwords),
      facebook: Boolean(login.facebook),
      apple: Boolean(login.apple),
      google: Boolean(login.google),
    })
  })

  app.post('/v1/sso/authorize', appClient, async (c) => {
    const body = await readBody(c, grant)
    if (body.grant_type === 'refresh_token') {
      const userId = state.refreshTokens.get(body.refresh_token)
      // `rejectRefresh` refuses even a token that is known, which lets a session end on demand.
      if (!userId || control.rejectRefresh) return c.json({ message: 'Refresh refused' }, 401)
      return c.json(openSession(state, userId, body.refresh_token))
    }
    if (body.grant_type === 'password') {
      const userId = findByEmail(body.username)
      // An unknown address and a wrong password get the same answer. A login can hold several
      // passwords, and each of them fits.
      if (!userId || !state.logins.get(userId)?.passwords?.includes(body.password)) {
        return sendError(c, 401, 'Invalid Password')
      }
      return c.json(openSession(state, userId))
    }
    if (body.grant_type === 'social_login') {
      const { id } = readToken(body.social_access_token)
      // This grant never creates an account: an id that no login has is answered with 401, and
      // signing up takes the route below.
      const userId = body.provider && findByProvider(body.provider, id)
      return userId ? c.json(openSession(state, userId)) : sendError(c, 401, 'Unknown account')
    }
    return c.json({ message: 'Unknown grant' }, 400)
  })

  app.post('/v1/profiles', publicRoute, async (c) => {
    const body = await readBody(c, newAccount)
    const email = body.username.toLowerCase()
    const social = readToken(body.social_access_token)
    const login: Login =
      body.grant_type === 'signup'
        ? { passwords: [body.password] }
        : body.provider
          ? { [body.provider]: social.id }
          : {}
    // Stops sign-ups through a provider that lack the provider or a readable id. A password
    // sign-up passes even with an empty password, since an array is truthy; the next check refuses
    // that one.
    if (!Object.values(login).some(Boolean)) return sendError(c, 400, 'Missing credentials')
    if (body.grant_type === 'signup' && !isValidPassword(body.password)) {
      return sendError(c, 400, 'Invalid Password')
    }
    // The last check before anything is stored, so a refused sign-up leaves the state as it was.
    if (findByEmail(email)) return sendError(c, 400, 'The address has an account')

    // The count is taken before the profile is added: with 5 profiles, the new id is "user-6".
    const id = `user-${state.profiles.size + 1}`
    state.logins.set(id, login)
    // The address counts as verified only if the provider's token names the same one. A phone
    // number counts as verified as soon as one is sent.
    state.profiles.set(
      id,
      person(id, body.first_name, body.last_name, {
        email,
        email_verified: social.email === email,
        phone: body.phone,
        phone_formatted: body.phone,
        phone_country: body.phone_country,
        phone_country_code: body.phone_country_code,
        phone_verified: Boolean(body.phone),
        preferred_locale: null,
        date_created: new Date().toISOString(),
      }),
    )
    if (body.entitlement_id) welcomeFriend(state, id, body.entitlement_id)
    // The new user joins the board only if the invitation was sent to this address.
    const inviteId = c.req.query('project_invite_id')
    const invite = state.boardInvites.get(inviteId ?? '')
    // Without an invitation the left side is undefined and never equals the address, so nobody
    // joins a board by accident.
    if (invite?.email.toLowerCase() === email) joinBoard(state, invite.project_id, id, inviteId)
    return c.json(openSession(state, id))
  })

  app.get('/v1/entitlements/external_id/:id/guest_referral', publicRoute, (c) => {
    const external_id = c.req.param('id')
    return c.json({ external_id, created_by_sso_id: creatorOf(state, external_id) })
  })

  /** Mock of Google's People API. */
  app.get('/v1/people/me/', publicRoute, (c) =>
    c.req.query('personFields') === 'phoneNumbers'
      ? c.json({
          phoneNumbers: [
            { metadata: { primary: true }, type: 'mobile', canonicalForm: '+14155550172' },
          ],
        })
      : c.json({ photos: [{ default: true, url: '' }] }),
  )

  app.get('/v1/sso/users/logout', signedIn, (c) => {
    closeSession(c, state)
    return c.json({ message: 'Logged Out' })
  })
  return app
}
