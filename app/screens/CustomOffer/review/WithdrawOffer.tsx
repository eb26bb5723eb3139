/*
 * Lets a host pick a reason and withdraw an offer, which is either an update of a booking or an
 * invitation to book. The route's parameters say which booking and which of the two it is, and
 * that choice selects the texts and reasons. `useWithdrawScreen` holds what was typed and derives
 * the reason to send, which the button dispatches with the booking's id.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { localized } from 'app/i18n/localized'
import { useBooking } from 'app/records/bookings/useBooking'
import type { CustomOfferParams } from 'app/screens/CustomOffer/customOfferParams'
import { withdrawOfferRequest } from 'app/screens/CustomOffer/customOfferSlice'
import { BookingFailure } from 'app/screens/ManageBooking/BookingFailure'
import { useWithdrawScreen } from 'app/screens/ManageBooking/useWithdrawScreen'
import { useWithdrawStrings } from 'app/screens/ManageBooking/useWithdrawStrings'
import { WithdrawForm } from 'app/screens/ManageBooking/WithdrawForm'

/**
 * The fewest characters of a free-text reason. Spaces count too, since the text isn't trimmed:
 * "late" keeps the button disabled, "later" enables it.
 */
const MIN_LENGTH = 5

/** A host takes back a change of a booking, or an invitation to book. */
export function WithdrawOffer() {
  const dispatch = useDispatch()
  const { bookingId, isUpdate } = useRoute<RouteProp<CustomOfferParams, 'WithdrawOffer'>>().params
  const { booking, hasFailed, load } = useBooking(bookingId)
  // The reasons from here go both to `useWithdrawScreen` and to the form, so the two work on the
  // same list.
  const strings = useWithdrawStrings({ isOffer: true, isInvitationToBook: !isUpdate })
  // `type` takes a partial change, either the chosen reason or the free text. What gets dispatched
  // is `sent`, not `form.reason`.
  const { isOther, otherText, sent, type, ...form } = useWithdrawScreen({
    form: 'offerWithdrawal',
    bookingId,
    title: strings.withdrawHeaderTitle,
    errorText: localized('manage_booking.update_booking.error.withdraw_update'),
    reasons: strings.withdrawReasons,
  })

  // The failure replaces the form only when there is no booking at all; one that is already in the
  // store stays usable after a failed load. While the first load runs, the form is visible but its
  // button is disabled.
  if (!booking && hasFailed) return <BookingFailure onRetry={load} />
  return (
    <WithdrawForm
      withdrawDescription={strings.withdrawDescription}
      withdrawReasonVariants={strings.withdrawReasons}
      withdrawReason={form.reason}
      onVariantChange={(reason) => type({ reason })}
      otherText={otherText}
      onOtherTextChange={(text) => type({ otherText: text })}
      withdrawSubtitle={strings.withdrawSubtitle}
      withdrawDisabled={(isOther && otherText.length < MIN_LENGTH) || !booking}
      onPressWithdraw={() => void dispatch(withdrawOfferRequest({ bookingId, reason: sent }))}
      isLoading={form.isSending}
      buttonTitle={strings.withdrawButtonTitle}
    />
  )
}
