import { randomUUID } from 'node:crypto'
import type { Context } from 'hono'
import type { ServerState } from './state'

/** The credential that the environment response gives to the app, for sign-in and refresh. */
export const HANDSHAKE = Buffer.from('corvantia-app:local').toString('base64')

/** All tokens of a session share a prefix, also after a refresh. */
const createToken = (previous = '') => `${previous.split('.')[0] || randomUUID()}.${randomUUID()}`

export function openSession(state: ServerState, userId: string, previous?: string) {
  const access_token = createToken(previous)
  const tokens = { access_token, refresh_token: createToken(access_token) }
  state.accessTokens.set(tokens.access_token, userId)
  state.refreshTokens.set(tokens.refresh_token, userId)
  return { ...tokens, token_type: 'bearer', expires_in: 60 * 24 * 3600, SSOid: userId }
}

/** Creates a chat token, which is revoked with the session of the request. */
export function createChatToken(c: Context, state: ServerState, userId: string) {
  const token = createToken(bearerToken(c))
  state.chatTokens.set(token, userId)
  return token
}

/** Revokes all tokens of the session. */
export function closeSession(c: Context, state: ServerState) {
  const [session] = bearerToken(c).split('.')
  for (const tokens of [state.accessTokens, state.refreshTokens, state.chatTokens]) {
    for (const token of tokens.keys()) if (token.startsWith(`${session}.`)) tokens.delete(token)
  }
}

function bearerToken(c: Context) {
  const [type, value = ''] = (c.req.header('authorization') ?? '').split(' ')
  return type === 'Bearer' ? Buffer.from(value, 'base64').toString('utf8') : ''
}

/** The id of the user to whom the request's bearer token belongs. Undefined without a valid one. */
export const signedInId = (c: Context, state: ServerState) => state.accessTokens.get(bearerToken(c))

export const isSignedIn = (state: ServerState, userId: string) =>
  [...state.accessTokens.values()].includes(userId)
