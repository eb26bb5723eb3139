/*
 * Checks validateSection at the edges of the prompt rules: which records are too old, too early,
 * incomplete or another user's. The time is fixed and passed in, so the results don't depend on
 * the day of the run.
 */
import { addDays } from 'app/i18n/dates'
import type { Nudges } from './nudgeRecords'
import { NudgeType, validateSection } from './nudgeRules'

/**
 * Without a zone this is local time, like the dates that validateBoards builds.
 */
const now = new Date('2026-03-20T12:00:00')
const days = (count: number) => ({ timestamp: addDays(now, count).toISOString() })
/**
 * Valid for both the invite and the coming booking, so a case that changes one field shows the
 * effect of that field alone.
 */
const soon = { guestId: 'me', tags: { activity: 'Dinner' }, start: days(5), end: days(5.2) }
/**
 * Months count from 1 here. At noon on March 20, board(20) began twelve hours ago and is past,
 * while board(21) is still ahead.
 */
const board = (day: number) => ({
  createdBySsoId: 'me',
  activityDate: { year: 2026, month: 3, day },
})

// Exactly 30 days old is too old, and a start in exactly 1 or 14 days lies outside the window. An
// end at this very moment still counts as today, but one in exactly a day doesn't.
test.each<[NudgeType, object, boolean]>([
  [NudgeType.SEARCH, { search: { activityId: 'a', searchDate: addDays(now, -29) } }, true],
  [NudgeType.SEARCH, { search: { activityId: 'a', searchDate: addDays(now, -30) } }, false],
  [NudgeType.INVITE, { upcomingBooking: soon }, true],
  [NudgeType.INVITE, { upcomingBooking: { ...soon, hasCreatedInvite: true } }, false],
  [NudgeType.INVITE, { upcomingBooking: { ...soon, guestId: 'you' } }, false],
  [NudgeType.INVITE, { upcomingBooking: { ...soon, start: {} } }, false],
  [NudgeType.BOOKING_COMING_UP, { upcomingBooking: soon }, true],
  [NudgeType.BOOKING_COMING_UP, { upcomingBooking: { ...soon, start: days(1) } }, false],
  [NudgeType.BOOKING_COMING_UP, { upcomingBooking: { ...soon, start: days(14) } }, false],
  [NudgeType.DAY_OF_BOOKING, { upcomingBooking: { ...soon, end: days(0) } }, true],
  [NudgeType.DAY_OF_BOOKING, { upcomingBooking: { ...soon, end: days(1) } }, false],
  [NudgeType.POST_BOOKING, { review: { id: 'r', hostId: 'me', guestId: 'you' } }, false],
  [NudgeType.INVITE_TO_BOOK, { requestedBooking: { ...soon, objState: 'ACTIVE' } }, false],
  [NudgeType.INVITE_TO_BOOK, { requestedBooking: { ...soon, objState: 'OFFER_SUBMITTED' } }, true],
  [NudgeType.BOARDS, { board: { createdBySsoId: 'me', activityDate: null } }, true],
  [NudgeType.BOARDS, { board: board(20) }, false],
  [NudgeType.BOARDS, { board: board(21) }, true],
  [NudgeType.MIC, { mic: { externalId: 'p', activatedAt: addDays(now, -31) } }, false],
])('%s for %j: %s', (type, nudges, isValid) => {
  expect(validateSection(type, nudges as Nudges, 'me', now)).toBe(isValid)
})
