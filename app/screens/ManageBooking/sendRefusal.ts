import { call } from 'typed-redux-saga'
import { DeclineRequestFormSubject$ } from './manageBookingSubjects'

/** Sends a refusal, and tells the form how it has ended. */
export function* sendRefusal(send: () => Promise<unknown>, isCalendarBlocked?: () => boolean) {
  try {
    yield* call(send)
  } catch (error) {
    DeclineRequestFormSubject$.next({ isSuccessful: false })
    throw error
  }
  DeclineRequestFormSubject$.next({
    isSuccessful: true,
    ...(isCalendarBlocked && { calendarUpdated: isCalendarBlocked() }),
  })
}
