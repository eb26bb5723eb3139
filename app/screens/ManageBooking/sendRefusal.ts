/*
 * Sends a refusal through `sendDecision` and publishes the result on a subject, marked with the
 * booking's id. A failure goes there while the form is open and to `tellFailure` otherwise, but a
 * success goes there in both cases.
 */
import { tellFailure } from 'app/components/toasts/tellFailure'
import { sendDecision } from 'app/records/bookings/bookingDecision'
import type { Proof } from 'app/records/bookings/decisionProofs'
import { ofBooking } from 'app/records/bookings/ofBooking'
import { whileOpen } from 'app/services/state/whileOpen'
import { closeDeclineForm } from './manageBookingSlice'
import { DeclineRequestFormSubject$ } from './manageBookingSubjects'

/** Sends a refusal, and tells the form how it has ended, or of a failure whoever has left it. */
export function* sendRefusal(
  bookingId: string,
  isDone: Proof,
  send: () => Promise<unknown>,
  isCalendarBlocked?: () => boolean,
) {
  yield* whileOpen(ofBooking(closeDeclineForm, bookingId), function* (isOpen) {
    try {
      yield* sendDecision(bookingId, isDone, send)
    } catch (error) {
      if (isOpen()) DeclineRequestFormSubject$.next({ bookingId, isSuccessful: false })
      else tellFailure()
      // Without the rethrow this would end normally, and the success below would follow a failure.
      throw error
    }
  })
  // The calendar is asked about after the sending. Without the callback the key is absent rather
  // than false.
  DeclineRequestFormSubject$.next({
    bookingId,
    isSuccessful: true,
    ...(isCalendarBlocked && { calendarUpdated: isCalendarBlocked() }),
  })
}
