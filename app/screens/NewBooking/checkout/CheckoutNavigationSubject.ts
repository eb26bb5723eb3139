import { createSubject } from 'app/basics/createSubject'

/** Where the guest goes once the booking is made, or was made before. */
export type CheckoutDestination = {
  /** What is booked. */
  listingId: string
  route: 'CREATE_INVITE' | 'REFERRALS' | 'INBOX' | 'ROOT'
  bookingId?: string
}

export const CheckoutNavigationSubject$ = createSubject<CheckoutDestination>()
