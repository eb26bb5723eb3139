import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { localized } from 'app/i18n/localized'
import { useBooking } from 'app/records/bookings/useBooking'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import type { CustomOfferParams } from 'app/screens/CustomOffer/customOfferParams'
import {
  resetCustomOfferState,
  setOfferWithdrawOtherText,
  setOfferWithdrawReason,
  withdrawOfferRequest,
} from 'app/screens/CustomOffer/customOfferSlice'
import { useCustomOffer } from 'app/screens/CustomOffer/useCustomOffer'
import { BookingFailure } from 'app/screens/ManageBooking/BookingFailure'
import { WithdrawReasons } from 'app/screens/ManageBooking/reasons'
import { useWithdrawScreen } from 'app/screens/ManageBooking/useWithdrawScreen'
import { useWithdrawStrings } from 'app/screens/ManageBooking/useWithdrawStrings'
import { WithdrawForm } from 'app/screens/ManageBooking/WithdrawForm'

const MIN_LENGTH = 5

/** A host takes back a change of a booking, or an invitation to book. */
export function WithdrawOffer() {
  const dispatch = useDispatch()
  const { bookingId } = useRoute<RouteProp<CustomOfferParams, 'WithdrawOffer'>>().params
  const { booking, hasFailed, load } = useBooking(bookingId)
  const isInvitationToBook = booking?.details?.obj_state === BookingStatus.OfferSubmitted
  const strings = useWithdrawStrings({ isOffer: true, isInvitationToBook })
  const offer = useCustomOffer(bookingId)
  const { offerWithdrawReason: reason, offerWithdrawOtherText: otherText } = offer

  useEffect(() => {
    // The first reason of the other list is chosen at the start.
    if (!isInvitationToBook) return
    dispatch(setOfferWithdrawReason({ bookingId, reason: WithdrawReasons.OfferNeedsRevision }))
  }, [dispatch, bookingId, isInvitationToBook])

  useWithdrawScreen({
    bookingId,
    title: strings.withdrawHeaderTitle,
    errorText: localized('manage_booking.update_booking.error.withdraw_update'),
    progress: { isCompleted: offer.withdrawComplete, hasError: offer.withdrawHasError },
    reset: () => dispatch(resetCustomOfferState({ bookingId })),
  })

  const isReasonGiven = reason === WithdrawReasons.Other ? otherText.length >= MIN_LENGTH : !!reason
  if (!booking && hasFailed) return <BookingFailure onRetry={load} />
  return (
    <WithdrawForm
      withdrawDescription={strings.withdrawDescription}
      withdrawReasonVariants={strings.withdrawReasons}
      withdrawReason={reason}
      onVariantChange={(value) => dispatch(setOfferWithdrawReason({ bookingId, reason: value }))}
      otherText={otherText}
      onOtherTextChange={(text) => dispatch(setOfferWithdrawOtherText({ bookingId, text }))}
      withdrawSubtitle={strings.withdrawSubtitle}
      withdrawDisabled={!isReasonGiven || !booking}
      onPressWithdraw={() => void dispatch(withdrawOfferRequest({ bookingId }))}
      isLoading={offer.withdrawProcessing}
      buttonTitle={strings.withdrawButtonTitle}
    />
  )
}
