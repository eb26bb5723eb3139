/**
 * Authorization: who may call a route. Every route has a guard as its first handler, which checks access:
 *
 *     app.put('/v1/projects/:id', boardOwner, (c) => …)
 *
 * Most guards are below; a permission that only one file of `server/routes` needs is made there, with `guard`.
 * The server doesn't start while a route has no guard.
 */
import type { Context, Hono, MiddlewareHandler } from 'hono'
import { string } from 'app/basics/schema'
import { boardsOf } from './boardMembers'
import { throwHttpError } from './httpErrors'
import type { Board } from './seed/boards'
import type { Side } from './seed/bookings'
import { listings } from './seed/listings'
import { HANDSHAKE, signedInId } from './session'
import { sideOf } from './sideOf'
import type { ServerState } from './state'

declare module 'hono' {
  interface ContextVariableMap {
    state: ServerState
  }
}

type Guard = { name: string; key: string }

/** The name of each guard, and the key under which requests hold the id of its record. */
const guards = new Map<unknown, Guard>()

/**
 * Creates a guard, which is Hono middleware. `find` throws an HTTP error if access is denied, or returns what the
 * handler reads from `c.var`. Handlers take a record that other users may own from there, and don't look it up.
 */
export function guard<Found extends object>(
  name: string,
  find: (c: Context, state: ServerState) => Found | Promise<Found>,
  key = 'id',
) {
  const handler: MiddlewareHandler<{ Variables: Found }> = async (c: Context, next) => {
    const found = await find(c, c.get('state'))
    for (const [field, value] of Object.entries(found)) c.set(field, value)
    return next()
  }
  guards.set(handler, { name, key })
  return handler
}

const findUser = (c: Context, state: ServerState) =>
  c.req.header('authorization')?.startsWith('Bearer')
    ? // The app refreshes an expired session only after a 500.
      (signedInId(c, state) ?? throwHttpError(500, 'No valid session'))
    : undefined

export const requireUser = (c: Context, state: ServerState) =>
  findUser(c, state) ?? throwHttpError(401, 'Sign in first')

/** Reads the id from the path or, without one there, from the query of a GET or the body ("booking.id" is nested). */
async function readId(c: Context, key: string) {
  const inPath = c.req.param(key)
  if (inPath !== undefined || c.req.method === 'GET') return inPath ?? c.req.query(key) ?? ''
  const body = await c.req.json().catch(() => undefined)
  return string('')(key.split('.').reduce((part, name) => part?.[name], body))
}

/** No authentication. */
export const publicRoute = guard('anybody', () => ({}))

/** No authentication required, but `userId` is set for signed-in users. */
export const optionalUser = guard('visitor', (c, state) => ({ userId: findUser(c, state) }))

/** The app itself, by its own credential: for sign-in and session refresh. */
export const appClient = guard('app', (c) =>
  c.req.header('authorization') === `Basic ${HANDSHAKE}`
    ? {}
    : throwHttpError(401, 'Unknown client'),
)

export const signedIn = guard('signed in', (c, state) => ({ userId: requireUser(c, state) }))

/** Only the user whose id, or "me", is in the path as `:userId`. */
export const sameUser = guard(
  'self',
  (c, state) => {
    const userId = requireUser(c, state)
    const named = c.req.param('userId')
    return named === 'me' || named === userId
      ? { userId }
      : throwHttpError(403, 'That is somebody else')
  },
  'userId',
)

const partyTo =
  (name: string, ...sides: Side[]) =>
  (key = 'id') =>
    guard(
      name,
      async (c, state) => {
        const userId = requireUser(c, state)
        const id = await readId(c, key)
        const booking = state.bookings.find((one) => [one.id, one.channelId].includes(id))
        const side = booking && sideOf(booking, userId)
        if (!side) return throwHttpError(404, 'No such booking')
        if (!sides.includes(side)) return throwHttpError(403, 'Only the other side can do that')
        return { userId, booking, side }
      },
      key,
    )

/** The guest of a booking, its host, or either of them. The id can also be that of its chat channel. */
export const guest = partyTo('guest', 'GUEST')
export const host = partyTo('host', 'HOST')
export const guestOrHost = partyTo('guest or host', 'GUEST', 'HOST')

/** The host of a listing. The id can also be that of its space or price. */
export const owner = (key = 'id') =>
  guard(
    'owner',
    async (c, state) => {
      const userId = requireUser(c, state)
      const id = (await readId(c, key)).replace(/^(space|price)-/, '')
      const listing = listings.find((one) => one.id === id)
      if (!listing) return throwHttpError(404, 'No such space')
      return listing.ownerId === userId
        ? { userId, listing }
        : throwHttpError(403, 'This space belongs to somebody else')
    },
    key,
  )

const onBoard = (
  name: string,
  isAllowed: (state: ServerState, board: Board, userId: string) => boolean,
) =>
  guard(name, (c, state) => {
    const userId = requireUser(c, state)
    const board = state.boards.find(({ _id }) => _id === c.req.param('id'))
    if (!board) return throwHttpError(404, 'No such board')
    return isAllowed(state, board, userId)
      ? { userId, board }
      : throwHttpError(403, 'This board belongs to others')
  })

/** The user who created a board, and any member of it (the creator included). */
export const boardOwner = onBoard(
  'board owner',
  (_, board, userId) => board.created_by_sso_id === userId,
)
export const boardMember = onBoard('board member', (state, board, userId) =>
  boardsOf(state, userId).includes(board),
)

/** Lists all routes with their guards. Throws for a route without a guard, so that the server doesn't start. */
export function listRoutes({ routes }: Hono) {
  const list = new Map<string, Guard>()
  for (const { method, path, handler } of routes) {
    const name = `${method} ${path}`
    if (method === 'ALL' || list.has(name)) continue
    const first = guards.get(handler)
    if (!first) throw new Error(`${name} has no guard`)
    list.set(name, first)
  }
  return list
}
