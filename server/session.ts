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

/** The id of the user whose bearer token came with the request, or nothing. */
export function signedInId(c: Context, state: ServerState) {
  const [type, value] = (c.req.header('authorization') ?? '').split(' ')
  if (type !== 'Bearer' || !value) return undefined
  return state.accessTokens.get(Buffer.from(value, 'base64').toString('utf8'))
}

export function signedInProfile(c: Context, state: ServerState): Profile | undefined {
  const id = signedInId(c, state)
  return id ? state.profiles.get(id) : undefined
}

/** The server answers a missing or expired session with 500, never with 401. */
export const noSession = (c: Context) => c.json({ message: 'No valid session' }, 500)
