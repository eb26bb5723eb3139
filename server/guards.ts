import type { Context, Hono, MiddlewareHandler } from 'hono'
import { text } from 'app/basics/schema'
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

/** Every door with its name, and with the key under which requests name the record behind it. */
const guards = new Map<unknown, Guard>()

/**
 * A door stands before what its route does, and lets in whom `find` doesn't refuse. What it finds the
 * route has in `c.var`, and looks for no record by itself that somebody else may own.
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
    ? // The app renews a session that has run out after a 500 alone.
      (signedInId(c, state) ?? throwHttpError(500, 'No valid session'))
    : undefined

export const requireUser = (c: Context, state: ServerState) =>
  findUser(c, state) ?? throwHttpError(401, 'Sign in first')

/** The id that stands under the key in the path; else in the query, or in what is sent, as "booking.id". */
async function readId(c: Context, key: string) {
  const inPath = c.req.param(key)
  if (inPath !== undefined || c.req.method === 'GET') return inPath ?? c.req.query(key) ?? ''
  const body = await c.req.json().catch(() => undefined)
  return text('')(key.split('.').reduce((part, name) => part?.[name], body))
}

/** Without a word about who it is. */
export const publicRoute = guard('anybody', () => ({}))

/** Anybody as well, but users are known. */
export const optionalUser = guard('visitor', (c, state) => ({ userId: findUser(c, state) }))

/** The app itself, which signs people in. */
export const appClient = guard('app', (c) =>
  c.req.header('authorization') === `Basic ${HANDSHAKE}`
    ? {}
    : throwHttpError(401, 'Unknown client'),
)

export const signedIn = guard('signed in', (c, state) => ({ userId: requireUser(c, state) }))

/** The user whom the path names as `:userId`. */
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

/** Who stands on one side of a booking, or on either. The channel of its chat names it as well. */
export const guest = partyTo('guest', 'GUEST')
export const host = partyTo('host', 'HOST')
export const guestOrHost = partyTo('guest or host', 'GUEST', 'HOST')

/** The host of a listing, by its own id or that of its space or price. */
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
  hasKey: (state: ServerState, board: Board, userId: string) => boolean,
) =>
  guard(name, (c, state) => {
    const userId = requireUser(c, state)
    const board = state.boards.find(({ _id }) => _id === c.req.param('id'))
    if (!board) return throwHttpError(404, 'No such board')
    return hasKey(state, board, userId)
      ? { userId, board }
      : throwHttpError(403, 'This board belongs to others')
  })

/** Who has made a board, or has a part in it. */
export const boardOwner = onBoard(
  'board owner',
  (_, board, userId) => board.created_by_sso_id === userId,
)
export const boardMember = onBoard('board member', (state, board, userId) =>
  boardsOf(state, userId).includes(board),
)

/** Every route with its door. One without a door doesn't start. */
export function listRoutes({ routes }: Hono) {
  const list = new Map<string, Guard>()
  for (const { method, path, handler } of routes) {
    const name = `${method} ${path}`
    if (method === 'ALL' || list.has(name)) continue
    const first = guards.get(handler)
    if (!first) throw new Error(`${name} has no door`)
    list.set(name, first)
  }
  return list
}
