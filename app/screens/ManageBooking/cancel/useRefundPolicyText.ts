/*
 * Turns the refund percentage, the chosen refund type and the viewer's side of the active booking,
 * all read from the store, into one localized sentence. The percentage picks the sentence; the
 * side and the credit flag pick the part put into it. Percentages are compared as texts, so '50%'
 * finds its sentence while '50' falls through to the empty text.
 */
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { selectActiveBookingViewAs } from 'app/records/bookings/bookingsSelectors'
import { BookingIdentifiers } from 'app/records/bookings/bookingStates'
import {
  selectCreditOnlyRefund,
  selectGuestCancelBookingType,
  selectRefundPercentage,
} from 'app/screens/ManageBooking/manageBookingSelectors'
import { RefundTypes } from 'app/screens/ManageBooking/refunds'
import { useAppSelector } from 'app/session/useAppSelector'

const key = (name: string) => `inbox_id_cancel_booking.cancellation_policy.${name}`

/** What a cancellation gave back, in a sentence; empty for a share that the app has no words for. */
export function useRefundPolicyText() {
  const percentage = useAppSelector(selectRefundPercentage)
  const type = useAppSelector(selectGuestCancelBookingType)
  const wasOnlyCredit = useAppSelector(selectCreditOnlyRefund)
  const isHost = useAppSelector(selectActiveBookingViewAs) === BookingIdentifiers.HOST
  // A type that is set decides alone, and the credit-only flag counts just while there is none:
  // with StandardRefund set and the flag true, this is false.
  const isCredit = type ? type === RefundTypes.CreditRefund : wasOnlyCredit
  const fees = () => localizedWithArgs(key('refunded'), localized(key('fees')))

  switch (percentage) {
    case '0%':
      return localizedWithArgs(key('cancellation_non_refund'), fees())
    case '50%':
      return localizedWithArgs(key('resulted_50'), getHalfRefund(isHost, isCredit), fees())
    case '100%':
      return localizedWithArgs(
        key('resulted_full_refund'),
        isCredit && !isHost
          ? localizedWithArgs(key('resulted_full_refund_text'), localized(key('used_towards')))
          : localized(key('resulted_full_refund_dot')),
      )
    default:
      return ''
  }
}

function getHalfRefund(isHost: boolean, isCredit: boolean) {
  // The 50% sentence keeps its place for this part on the host's side too, filled with an empty
  // text.
  if (isHost) return ''
  const fee = localized(key('processing_fee'))
  return isCredit
    ? localizedWithArgs(key('resulted_50_guest_text'), localized(key('used_towards')), fee)
    : localizedWithArgs(key('resulted_50_guest'), fee)
}
