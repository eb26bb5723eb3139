import type { Context } from 'hono'
import type { Profile, ServerState } from './state'

/** The credential that the environment answer hands to the app, for sign-in and refresh. */
export const HANDSHAKE = Buffer.from('corvantia-app:local').toString('base64')

let count = 0

export function openSession(state: ServerState, userId: string) {
  count++
  const tokens = {
    access_token: `access-${userId}-${count}`,
    refresh_token: `refresh-${userId}-${count}`,
  }
  state.accessTokens.set(tokens.access_token, userId)
  state.refreshTokens.set(tokens.refresh_token, userId)
  return { ...tokens, token_type: 'bearer', expires_in: 60 * 24 * 3600, SSOid: userId }
}

/** The token of the request, and the one that would renew it, are worth nothing from then on. */
export function closeSession(c: Context, state: ServerState) {
  const token = bearerToken(c)
  state.accessTokens.delete(token)
  state.refreshTokens.delete(token.replace('access', 'refresh'))
}

function bearerToken(c: Context) {
  const [type, value = ''] = (c.req.header('authorization') ?? '').split(' ')
  return type === 'Bearer' ? Buffer.from(value, 'base64').toString('utf8') : ''
}

/** The id of the user whose bearer token came with the request, or nothing. */
export const signedInId = (c: Context, state: ServerState) => state.accessTokens.get(bearerToken(c))

export const isSignedIn = (state: ServerState, userId: string) =>
  [...state.accessTokens.values()].includes(userId)

export function signedInProfile(c: Context, state: ServerState): Profile | undefined {
  const id = signedInId(c, state)
  return id ? state.profiles.get(id) : undefined
}

/** The server answers a missing or expired session with 500, never with 401. */
export const noSession = (c: Context) => c.json({ message: 'No valid session' }, 500)
