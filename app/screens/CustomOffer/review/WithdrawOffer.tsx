import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { localized } from 'app/i18n/localized'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import { useBooking } from 'app/records/bookings/useBooking'
import type { CustomOfferParams } from 'app/screens/CustomOffer/customOfferParams'
import {
  selectWithdrawOtherText,
  selectWithdrawOfferReason,
  selectWithdrawOfferProcesses,
} from 'app/screens/CustomOffer/customOfferSelectors'
import {
  resetCustomOfferState,
  setOfferWithdrawOtherText,
  setOfferWithdrawReason,
  withdrawOfferRequest,
} from 'app/screens/CustomOffer/customOfferSlice'
import { BookingFailure } from 'app/screens/ManageBooking/BookingFailure'
import { WithdrawReasons } from 'app/screens/ManageBooking/reasons'
import { useAppSelector } from 'app/session/useAppSelector'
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
  const reason = useAppSelector(selectWithdrawOfferReason)
  const otherText = useAppSelector(selectWithdrawOtherText)
  const progress = useAppSelector(selectWithdrawOfferProcesses)

  useEffect(() => {
    // The first reason of the other list is chosen at the start.
    if (isInvitationToBook) dispatch(setOfferWithdrawReason(WithdrawReasons.OfferNeedsRevision))
  }, [dispatch, isInvitationToBook])

  useWithdrawScreen({
    bookingId,
    title: strings.withdrawHeaderTitle,
    errorText: localized('manage_booking.update_booking.error.withdraw_update'),
    progress,
    reset: () => dispatch(resetCustomOfferState()),
  })

  const isReasonGiven = reason === WithdrawReasons.Other ? otherText.length >= MIN_LENGTH : !!reason
  if (!booking && hasFailed) return <BookingFailure onRetry={load} />
  return (
    <WithdrawForm
      withdrawDescription={strings.withdrawDescription}
      withdrawReasonVariants={strings.withdrawReasons}
      withdrawReason={reason}
      onVariantChange={(value) => dispatch(setOfferWithdrawReason(value))}
      otherText={otherText}
      onOtherTextChange={(text) => dispatch(setOfferWithdrawOtherText(text))}
      withdrawSubtitle={strings.withdrawSubtitle}
      withdrawDisabled={!isReasonGiven || !booking}
      onPressWithdraw={() => void dispatch(withdrawOfferRequest({ bookingId }))}
      isLoading={progress.isProcessing}
      buttonTitle={strings.withdrawButtonTitle}
    />
  )
}
