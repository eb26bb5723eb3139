import { createSubject } from 'app/basics/createSubject'
import type { DialogButton } from 'app/platform/views/dialogButton'

export type BookingProblem = {
  /** What was to be booked; without one the problem concerns the checkout in front. */
  listingId?: string
  title?: string
  message?: string
  buttons?: DialogButton[]
  /** Shows what the profile lacks, and nothing of the other fields. */
  showTransactProblem?: boolean
}

/** Something keeps the user from booking; the checkout screen shows what. */
export const TransactProblemSubject$ = createSubject<BookingProblem>()
