/*
 * Decides which prompts are valid for a user at a given time. validateSection finds the rule by
 * the prompt's type, and the rule hands the one record it needs to its check, along with the
 * user's ID and the time. A missing record or an unknown type gives false instead of an error. The
 * checks don't look at each other: several prompts can be valid at once, and the priority list
 * settles which one wins.
 */
import { addDays } from 'app/i18n/dates'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import type { Nudges } from './nudgeRecords'

/** The prompts of which the home screen shows at most one. */
export enum NudgeType {
  OUTSTANDING_BALANCE = 'outstanding_balance',
  SEARCH = 'search',
  INVITE = 'invite',
  BOOKING_COMING_UP = 'booking_coming_up',
  DAY_OF_BOOKING = 'day_of_booking',
  POST_BOOKING = 'post_booking',
  INVITE_TO_BOOK = 'invite_to_book',
  MIC = 'mic',
  BOARDS = 'boards',
}

/** The first valid one is shown. */
export const NudgeTypePriority = [
  NudgeType.OUTSTANDING_BALANCE,
  NudgeType.DAY_OF_BOOKING,
  NudgeType.INVITE,
  NudgeType.BOOKING_COMING_UP,
  NudgeType.POST_BOOKING,
  NudgeType.INVITE_TO_BOOK,
  NudgeType.BOARDS,
  NudgeType.MIC,
  NudgeType.SEARCH,
]

type Time = string | number | null | undefined
/**
 * Ties a check to the type of its record. The record may be undefined, so each check has to cope
 * with that.
 */
type Rule<Entry extends keyof Nudges> = (
  record: Nudges[Entry],
  userId: string,
  now: Date,
) => boolean

/** NaN for a missing or invalid time: every comparison with it is false, so it doesn't count as past. */
const toTimestamp = (time: Time) => (time ? new Date(time).getTime() : NaN)
/**
 * False for a missing time as well, so a check that needs a time must also test that there is one,
 * as validateInvite does.
 */
const isPast = (time: Time, now: Date) => toTimestamp(time) < now.getTime()

/**
 * At noon on March 20, a search must have been made after noon on February 18. One without a date
 * fails, because no comparison with NaN is true.
 */
const validateSearch: Rule<'search'> = (search, _userId, now) =>
  Boolean(search?.activityId) && toTimestamp(search?.searchDate) > addDays(now, -30).getTime()

/**
 * Looks at the state and the guest but not at the time, so the prompt lasts as long as the balance
 * is owed.
 */
const validateOutstandingBalance: Rule<'upcomingBooking'> = (booking, userId) =>
  booking?.objState === BookingStatus.SettleBalanceRequired && userId === booking.guestId

/**
 * For the guest of a booking that has an activity, hasn't started and has no invitation yet. The
 * start is tested by itself because isPast would let a missing one through.
 */
const validateInvite: Rule<'upcomingBooking'> = (booking, userId, now) =>
  booking?.hasCreatedInvite !== true &&
  Boolean(booking?.tags?.activity) &&
  userId === booking?.guestId &&
  Boolean(booking.start?.timestamp) &&
  !isPast(booking.start?.timestamp, now)

/**
 * Both ends are exclusive: at noon on March 20, the start must lie after noon on March 21 and
 * before noon on April 3. The test of guestId keeps a missing guest from matching a missing user.
 */
const validateBookingComingUp: Rule<'upcomingBooking'> = (booking, userId, now) => {
  const start = toTimestamp(booking?.start?.timestamp)
  const isSoon = start > addDays(now, 1).getTime() && start < addDays(now, 14).getTime()
  return Boolean(booking?.guestId) && userId === booking?.guestId && isSoon
}

/**
 * Goes by the end, not the start, so the prompt stays while the booking is running. At noon, one
 * from 11pm to 2am counts, since it ends in 14 hours.
 */
const validateDayOfBooking = (
  booking: Nudges['upcomingBooking'],
  userId: string,
  now = new Date(),
) => {
  const end = toTimestamp(booking?.end?.timestamp)
  const endsWithinDay = end >= now.getTime() && end < addDays(now, 1).getTime()
  return Boolean(booking?.guestId) && userId === booking?.guestId && endsWithinDay
}

/**
 * Host and guest can both owe a review, so either may be the user. The start is required because
 * the card shows the day of the booking.
 */
const validatePostBooking: Rule<'review'> = (review, userId) =>
  Boolean(review?.id && review.hostId && review.guestId && review.booking?.start?.timestamp) &&
  (userId === review?.hostId || userId === review?.guestId)

/**
 * An offer is of use only before its start. A missing start needs no test of its own, as NaN is
 * not greater than the current time.
 */
const validateInviteToBook: Rule<'requestedBooking'> = (booking, userId, now) =>
  Boolean(booking?.guestId) &&
  userId === booking?.guestId &&
  booking.objState === 'OFFER_SUBMITTED' &&
  toTimestamp(booking.start?.timestamp) > now.getTime()

/**
 * Only the board's creator gets this prompt. Without a date it doesn't expire; with one it ends
 * when that day begins, because the date stands for its local midnight.
 */
const validateBoards: Rule<'board'> = (board, userId, now) => {
  if (!board || userId !== board.createdBySsoId) return false
  if (!board.activityDate) return true
  const { year, month, day } = board.activityDate
  // The record counts months from 1 and Date from 0, so March 21, 2026 becomes new Date(2026, 2,
  // 21).
  return !isPast(new Date(year, month - 1, day).getTime(), now)
}

/**
 * Counts 30 days from the photo's activation. A photo that has no activation time fails, just as
 * an undated search does.
 */
const validateMiCImage: Rule<'mic'> = (photo, _userId, now) =>
  Boolean(photo?.externalId) && toTimestamp(photo?.activatedAt) > addDays(now, -30).getTime()

/**
 * The Record type makes the compiler ask for a rule whenever a type is added to NudgeType. rest
 * carries the user's ID and the time, in the order that the checks expect.
 */
const rules: Record<NudgeType, (nudges: Nudges, userId: string, now: Date) => boolean> = {
  [NudgeType.SEARCH]: (nudges, ...rest) => validateSearch(nudges.search, ...rest),
  [NudgeType.OUTSTANDING_BALANCE]: (nudges, ...rest) =>
    validateOutstandingBalance(nudges.upcomingBooking, ...rest),
  [NudgeType.INVITE]: (nudges, ...rest) => validateInvite(nudges.upcomingBooking, ...rest),
  [NudgeType.BOOKING_COMING_UP]: (nudges, ...rest) =>
    validateBookingComingUp(nudges.upcomingBooking, ...rest),
  [NudgeType.DAY_OF_BOOKING]: (nudges, ...rest) =>
    validateDayOfBooking(nudges.upcomingBooking, ...rest),
  [NudgeType.POST_BOOKING]: (nudges, ...rest) => validatePostBooking(nudges.review, ...rest),
  [NudgeType.INVITE_TO_BOOK]: (nudges, ...rest) =>
    validateInviteToBook(nudges.requestedBooking, ...rest),
  [NudgeType.BOARDS]: (nudges, ...rest) => validateBoards(nudges.board, ...rest),
  [NudgeType.MIC]: (nudges, ...rest) => validateMiCImage(nudges.mic, ...rest),
}

/** Whether this prompt is still valid, according to its record. */
export const validateSection = (
  type: string,
  nudges: Nudges,
  userId: string,
  now = new Date(),
): boolean => rules[type as NudgeType]?.(nudges, userId, now) ?? false
