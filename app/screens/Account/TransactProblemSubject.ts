import { createSubject } from 'app/basics/createSubject'
import type { DialogButton } from 'app/platform/views/dialogButton'

export type BookingProblem = {
  /** The listing whose checkout shows the problem. Without it, the focused checkout does. */
  listingId?: string
  title?: string
  message?: string
  buttons?: DialogButton[]
  /** Shows what the profile lacks, and ignores the title, message and buttons. */
  showTransactProblem?: boolean
}

/** Emits what keeps the user from booking. The checkout shows it. */
export const TransactProblemSubject$ = createSubject<BookingProblem>()
