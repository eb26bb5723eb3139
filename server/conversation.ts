import { randomUUID } from 'node:crypto'
import { addMilliseconds } from 'date-fns'
import { createMessage, type Booking, type Side } from './seed/bookings'
import type { ServerState } from './state'

type Asked = Omit<Booking, 'id' | 'code' | 'channelId' | 'answers' | 'messages'>

/** Takes up a booking, or an inquiry. The guest's own words begin its conversation. */
export function openBooking(state: ServerState, asked: Asked, words?: string) {
  const number = state.bookings.length + 1
  const booking: Booking = {
    ...asked,
    id: `booking-${number}`,
    code: randomUUID(),
    channelId: `channel-${number}`,
    answers: new Map(),
    messages:
      words === undefined ? [] : [createMessage(asked.guestId, asked.listing.ownerId, words)],
  }
  state.bookings.push(booking)
  return booking
}

/**
 * Writes into the conversation what one side has done, as in "accepted the request", for the app loads
 * a booking anew when the marketplace itself has written. What that side wanted to add comes next.
 */
export function announce(
  state: ServerState,
  { guestId, listing, messages }: Booking,
  by: Side,
  deed: string,
  words?: unknown,
) {
  const [from, to] = by === 'GUEST' ? [guestId, listing.ownerId] : [listing.ownerId, guestId]
  const now = new Date()
  const news = createMessage('sys', to, `${state.profiles.get(from)?.first_name} ${deed}.`, now)
  messages.push({ ...news, msg_type: 'sy_mg' })
  if (words) messages.push(createMessage(from, to, String(words), addMilliseconds(now, 1)))
}
