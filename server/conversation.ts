import { randomUUID } from 'node:crypto'
import { addMilliseconds } from 'date-fns'
import { createMessage, type Booking, type Side } from './seed/bookings'
import type { ServerState } from './state'

type NewBooking = Omit<Booking, 'id' | 'code' | 'channelId' | 'answers' | 'messages'>

/** Creates a booking or an inquiry. The guest's `text`, if any, is the first message of its conversation. */
export function createBooking(state: ServerState, values: NewBooking, text?: string) {
  const number = state.bookings.length + 1
  const booking: Booking = {
    ...values,
    id: `booking-${number}`,
    code: randomUUID(),
    channelId: `channel-${number}`,
    answers: new Map(),
    messages:
      text === undefined ? [] : [createMessage(values.guestId, values.listing.ownerId, text)],
  }
  state.bookings.push(booking)
  return booking
}

/**
 * Adds a system message about what one side has done, such as "accepted the request": the app refetches a booking
 * when it receives one. That side's own `text` follows as a normal message.
 */
export function postSystemMessage(
  state: ServerState,
  { guestId, listing, messages }: Booking,
  by: Side,
  action: string,
  text?: unknown,
) {
  const [from, to] = by === 'GUEST' ? [guestId, listing.ownerId] : [listing.ownerId, guestId]
  const now = new Date()
  const systemMessage = createMessage(
    'sys',
    to,
    `${state.profiles.get(from)?.first_name} ${action}.`,
    now,
  )
  messages.push({ ...systemMessage, msg_type: 'sy_mg' })
  if (text) messages.push(createMessage(from, to, String(text), addMilliseconds(now, 1)))
}
