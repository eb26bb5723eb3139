import { createSubject } from 'app/basics/createSubject'

/** The screen that opens after a booking, or if it turns out to be a duplicate. */
export type CheckoutDestination = {
  /** The listing that is booked. */
  listingId: string
  route: 'CREATE_INVITE' | 'REFERRALS' | 'INBOX' | 'ROOT'
  bookingId?: string
}

export const CheckoutNavigationSubject$ = createSubject<CheckoutDestination>()
