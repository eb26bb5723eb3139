import { sendDecision } from './bookingDecision'
import { DeclineRequestFormSubject$ } from './manageBookingSubjects'

/** Sends a refusal, and tells the form how it has ended. */
export function* sendRefusal(
  bookingId: string,
  status: string,
  send: () => Promise<unknown>,
  isCalendarBlocked?: () => boolean,
) {
  try {
    yield* sendDecision(bookingId, status, send)
  } catch (error) {
    DeclineRequestFormSubject$.next({ isSuccessful: false })
    throw error
  }
  DeclineRequestFormSubject$.next({
    isSuccessful: true,
    ...(isCalendarBlocked && { calendarUpdated: isCalendarBlocked() }),
  })
}
