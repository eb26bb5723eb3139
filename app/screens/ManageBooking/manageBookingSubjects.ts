import { createSubject } from 'app/services/state/createSubject'

/** The host's acceptance of a request or a change has reached the server. */
export const BookingDetailsSubject$ = createSubject<{ success: true; id: string }>()

/** How a refusal has ended, and whether the host's calendar was blocked with it. */
export const DeclineRequestFormSubject$ = createSubject<{
  isSuccessful: boolean
  calendarUpdated?: boolean
}>()
