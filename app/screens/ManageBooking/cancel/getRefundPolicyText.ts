import { localized, localizedWithArgs } from 'app/i18n/localized'
import type { TextKey, TextUnder } from 'app/i18n/textKeys'
import type { ManagedBooking } from 'app/screens/ManageBooking/manageBookingSlice'
import { RefundTypes } from 'app/screens/ManageBooking/refunds'

const key = (name: TextUnder<'inbox_id_cancel_booking.cancellation_policy'>): TextKey =>
  `inbox_id_cancel_booking.cancellation_policy.${name}`

/** A sentence about a cancellation's refund; empty for a percentage that the app has no text for. */
export function getRefundPolicyText(
  { refundPercentage, guestCancelBookingType: type, creditOnlyRefund }: ManagedBooking,
  isHost: boolean,
) {
  const isCredit = type ? type === RefundTypes.CreditRefund : creditOnlyRefund
  const fees = () => localizedWithArgs(key('refunded'), localized(key('fees')))

  switch (refundPercentage) {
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
  if (isHost) return ''
  const fee = localized(key('processing_fee'))
  return isCredit
    ? localizedWithArgs(key('resulted_50_guest_text'), localized(key('used_towards')), fee)
    : localizedWithArgs(key('resulted_50_guest'), fee)
}
