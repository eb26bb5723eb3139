import { createSubject } from 'app/basics/createSubject'

/**
 * The outcome of accepting a request, a change or an offer, including the guest's payment. `message` is the reason of
 * a failure, if it is known.
 */
export const BookingDetailsSubject$ = createSubject<{
  success: boolean
  id: string
  message?: string
}>()
