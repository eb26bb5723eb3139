import { createSubject } from 'app/services/state/createSubject'

/**
 * An acceptance has reached the server, and the guest's payment the bank. When either refuses a guest's
 * acceptance, it is told as no success, with the reason.
 */
export const BookingDetailsSubject$ = createSubject<{
  success: boolean
  id: string
  message?: string
}>()
