/*
 * Checks the times and attendees of a request and returns them in a normal form: sorted days,
 * total hours and the start in the listing's zone. Each broken rule throws at once, so whoever
 * gets a result can rely on all of them. `readAvailableTerms` runs these checks first and asks
 * about availability only afterwards.
 */
import type { BookingSchedule } from 'app/i18n/timeUtils'
import { ServerErrorIds } from 'app/services/server/serverErrorIds'
import { throwHttpError } from './httpErrors'
import { clockTime, hoursOf, toZonedDate } from './schedule'
import type { Listing } from './seed/listings'
import type { ServerState } from './state'
import { isFreeFor } from './takenTimes'

/** The limit for listings without attendee pricing. */
const MAX_ATTENDEES = 1000

/** Throws a 400: these terms can't be booked, offered or requested as a change. */
export const throwInvalidTerms = (message: string, errorId = 'ERROR_INVALID_SCHEDULE'): never =>
  throwHttpError(400, message, { body: { body: { errors: [{ errorId, message }] } } })

type RequestedTerms = { schedule?: BookingSchedule[]; number_of_guests?: number }

/** Validates the requested times and the number of attendees. */
export function readRequestedTerms(
  listing: Listing,
  { schedule = [], number_of_guests = 0 }: RequestedTerms = {},
) {
  // Sorts a copy. The check for overlaps and the choice of the first day both rely on this order.
  const days = schedule.toSorted((a, b) => clockTime(a.start) - clockTime(b.start))
  const hours = days.map(hoursOf)
  if (!days.length) throwInvalidTerms('Choose a day first')
  if (!hours.every((length) => length > 0)) throwInvalidTerms('The end comes before the start')
  if (hours.some((length) => length < 1)) throwInvalidTerms('A booking takes an hour at least')
  const ends = days.map(({ end }) => clockTime(end))
  // Comparing neighbours is enough once the days are sorted. 9 to 12 and 12 to 14 may touch, but 9
  // to 12 and 11 to 14 overlap. The first day compares with undefined, which is false.
  if (days.some(({ start }, index) => clockTime(start) < ends[index - 1])) {
    throwInvalidTerms('Some of these times overlap')
  }
  const start = toZonedDate(days[0].start, listing)
  if (+start < Date.now()) {
    throwInvalidTerms('The start has passed', ServerErrorIds.ERROR_START_TIME_IN_PAST)
  }
  // The last tier sets the limit, so the tiers must be in ascending order.
  const max = listing.tiers.at(-1)?.max ?? MAX_ATTENDEES
  // A missing number became 0 above and fails here, as does 2.5.
  if (!Number.isInteger(number_of_guests) || number_of_guests < 1 || number_of_guests > max) {
    throwInvalidTerms(`This space allows up to ${max} attendees.`, 'ERROR_INVALID_ATTENDEES')
  }
  // Copies only the start and end of each day, so other fields of the request go no further.
  return {
    start,
    hours: hours.reduce((sum, length) => sum + length, 0),
    schedule: days.map(({ start, end }) => ({ start, end })),
    attendees: number_of_guests,
  }
}

/** Like `readRequestedTerms`, but the space must also be available at these times. */
export function readAvailableTerms(
  state: ServerState,
  listing: Listing,
  requested?: RequestedTerms,
  changedBookingId = '',
) {
  const terms = readRequestedTerms(listing, requested)
  if (isFreeFor(state, listing, terms.schedule, changedBookingId)) return terms
  return throwInvalidTerms(
    'The space isn’t free at that time.',
    ServerErrorIds.ERROR_SPACE_IS_UNAVAILABLE,
  )
}
