import { createSubject } from 'app/basics/createSubject'

/**
 * An acceptance has reached the server, and the guest's payment the bank. When either refuses it, that is told
 * as no success, with the reason if one is known.
 */
export const BookingDetailsSubject$ = createSubject<{
  success: boolean
  id: string
  message?: string
}>()
