import { call } from 'typed-redux-saga'
import { localized, textsUnder } from 'app/i18n/localized'
import { bookingMatches } from 'app/records/bookings/bookingMatches'
import { isPaymentPending } from 'app/screens/NewBooking/bookingAuthWorkers'
import { CheckoutNavigationSubject$ } from 'app/screens/NewBooking/checkout/CheckoutNavigationSubject'
import { describePending, isUnpaid } from 'app/screens/NewBooking/paymentOutcome'
import { undefinedOnTimeout } from 'app/services/server/sendOnce'
import { CheckoutError } from './CheckoutError'
import { bookingDuplicationCheckRequest } from './paymentRequests'
import type { CheckoutSnapshot } from './takeCheckoutSnapshot'

/** The key of the mutex: one payment at a time per guest, listing and start. */
export const getPaymentLockKey = ({ ssoId, listing, start }: CheckoutSnapshot) =>
  `${ssoId} ${listing._id} ${start}`

/** Fetches the id of the guest's stored request for the same space and time, if there is one. */
export async function fetchStoredRequest({ ssoId, listing, start }: CheckoutSnapshot) {
  if (!start) throw new Error(localized('checkout_screen.errors.failed_to_book_request'))
  return bookingDuplicationCheckRequest({
    guestId: ssoId,
    listingId: listing._id,
    dtsStart: start,
  })
}

const duplicateText = textsUnder('screens.checkout.errors.booking_duplicated')

/** The dialog about another request for the same hours, which the inbox lists. */
export const describeDuplicate = () => ({
  title: duplicateText('title'),
  message: duplicateText('description'),
})

const goToInbox = (listingId: string) => [
  { text: duplicateText('button.got_it') },
  {
    text: duplicateText('button.go_inbox'),
    onPress: () => CheckoutNavigationSubject$.next({ listingId, route: 'INBOX' }),
  },
]

/** The dialog about a request whose payment the bank hasn't decided yet. The inbox shows what becomes of it. */
export const describePendingRequest = (listingId: string) => ({
  message: describePending(),
  buttons: goToInbox(listingId),
})

/**
 * Fetches the id of a request that was never paid, such as after a declined card, a lost response or a reload. It
 * reserves nothing, and the new request replaces it. Throws if there is one that is paid, or may be soon: nobody pays
 * twice for the same hours.
 */
export function* findUnpaidRequest(snapshot: CheckoutSnapshot) {
  const stored = yield* call(fetchStoredRequest, snapshot)
  if (!stored) return stored
  const listingId = snapshot.listing._id
  const isPending = yield* call(isPaymentPending, stored)
  // Fetched afterwards: the bank may have decided in between.
  if (yield* call(bookingMatches, stored, isUnpaid)) {
    if (!isPending) return stored
    const problem = describePendingRequest(listingId)
    throw new CheckoutError(problem.message, problem)
  }
  const buttons = goToInbox(listingId)
  throw new CheckoutError('Your booking has been submitted!', { ...describeDuplicate(), buttons })
}

/**
 * Whether another device has booked the same hours in the same second, which only the server could prevent. Gives
 * up after a short timeout, because the guest has paid and is waiting.
 */
export async function hasEarlierRequest(snapshot: CheckoutSnapshot, controlId?: string | null) {
  const first = await undefinedOnTimeout(fetchStoredRequest(snapshot)).catch(() => null)
  return Boolean(first) && first !== controlId
}
