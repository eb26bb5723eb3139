import type { Context, Hono, MiddlewareHandler } from 'hono'
import { sideOf } from './ownBooking'
import { refuse } from './refuse'
import type { Side } from './seed/bookings'
import { listings } from './seed/listings'
import { signedInId } from './session'
import type { ServerState } from './state'

declare module 'hono' {
  interface ContextVariableMap {
    state: ServerState
  }
}

type Door = { name: string; key?: string }

/** Every door with its name, and with the key under which requests name the record behind it. */
const doors = new Map<unknown, Door>()

/**
 * A door stands before what its route does, and lets in whom `find` doesn't refuse. What it finds the
 * route has in `c.var`, and looks for no record by itself that somebody else may own.
 */
function door<Found extends object>(
  name: string,
  find: (c: Context, state: ServerState) => Found | Promise<Found>,
  key?: string,
) {
  const handler: MiddlewareHandler<{ Variables: Found }> = async (c: Context, next) => {
    const found = await find(c, c.get('state'))
    for (const [field, value] of Object.entries(found)) c.set(field, value)
    return next()
  }
  doors.set(handler, { name, key })
  return handler
}

/** The app renews a session that has run out after a 500 alone. */
const requireUser = (c: Context, state: ServerState) =>
  signedInId(c, state) ??
  (c.req.header('authorization')?.startsWith('Bearer')
    ? refuse(500, 'No valid session')
    : refuse(401, 'Sign in first'))

/** The id that stands under the key in the path, in the query or in the body, there as "booking.id". */
async function readId(c: Context, key: string) {
  const id = c.req.param(key) ?? c.req.query(key)
  if (id !== undefined) return id
  const body: unknown = await c.req.json().catch(() => undefined)
  return key.split('.').reduce((part, name) => (part as Record<string, unknown>)?.[name], body)
}

export const anybody = door('anybody', () => ({}))

export const signedIn = door('signed in', (c, state) => ({ userId: requireUser(c, state) }))

/** The user whom the path names as `:userId`. */
export const self = door('self', (c, state) => {
  const userId = requireUser(c, state)
  const named = c.req.param('userId')
  return named === 'me' || named === userId ? { userId } : refuse(403, 'That is somebody else')
})

const partyTo =
  (name: string, ...sides: Side[]) =>
  (key = 'id') =>
    door(
      name,
      async (c, state) => {
        const userId = requireUser(c, state)
        const id = await readId(c, key)
        const booking = state.bookings.find((one) => one.id === id)
        const side = booking && sideOf(booking, userId)
        if (!side) return refuse(404, 'No such booking')
        if (!sides.includes(side)) return refuse(403, 'Only the other side can do that')
        return { userId, booking, side }
      },
      key,
    )

/** Who stands on one side of a booking, or on either. */
export const guest = partyTo('guest', 'GUEST')
export const host = partyTo('host', 'HOST')
export const guestOrHost = partyTo('guest or host', 'GUEST', 'HOST')

/** The host of a listing, by its own id or that of its space or price. */
export const owner = (key = 'id') =>
  door(
    'owner',
    async (c, state) => {
      const userId = requireUser(c, state)
      const id = String(await readId(c, key)).replace(/^(space|price)-/, '')
      const listing = listings.find((one) => one.id === id)
      if (!listing) return refuse(404, 'No such space')
      return listing.ownerId === userId
        ? { userId, listing }
        : refuse(403, 'This space belongs to somebody else')
    },
    key,
  )

/** Every route with its door. One without a door doesn't start. */
export function listRoutes({ routes }: Hono) {
  const list = new Map<string, Door>()
  for (const { method, path, handler } of routes) {
    const name = `${method} ${path}`
    if (method === 'ALL' || list.has(name)) continue
    const first = doors.get(handler)
    if (!first) throw new Error(`${name} has no door`)
    list.set(name, first)
  }
  return list
}
