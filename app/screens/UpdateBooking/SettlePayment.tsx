import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { testIDs } from 'app/components/testIDs/testIDs'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { getReviewsDatesAddOnsFromActiveBooking } from 'app/records/bookings/activeBookingTerms'
import { getBookingChannelId } from 'app/records/bookings/bookingBundle'
import { useNavigateToMessageThread } from 'app/screens/Bookings/useNavigateToMessageThread'
import { ProcessBookingModal } from 'app/screens/NewBooking/ProcessBookingModal'
import { resetActiveListing } from 'app/records/listings/listingsSlice'
import { BookingFailure } from 'app/screens/ManageBooking/BookingFailure'
import { useManageBookingStrings } from 'app/screens/ManageBooking/useManageBookingStrings'
import { useOwnBooking } from 'app/screens/ManageBooking/useOwnBooking'
import type { UpdateBookingParams } from './updateBookingParams'
import {
  selectUpdateComplete,
  selectUpdateError,
  selectUpdateProcessing,
} from './updateBookingSelectors'
import {
  resetGuestUpdate,
  setAttendeesAndIndex,
  setInitialQuoteItems,
  updateAlcoholConsumption,
} from './updateBookingSlice'
import { useGuestRequestsUpdate } from './useGuestRequestsUpdate'
import { useAppSelector } from 'app/session/useAppSelector'
import { CardChoice } from 'app/screens/ManageBooking/CardChoice'

/** Lets a guest pay what an earlier payment has left open. */
export function SettlePayment() {
  const dispatch = useDispatch()
  const { bookingId } = useRoute<RouteProp<UpdateBookingParams, 'SettlePayment'>>().params
  const { booking, isHeld, hasFailed, load } = useOwnBooking(bookingId)
  const { subtitle } = useManageBookingStrings(booking ?? {}).bookingStrings
  const { requestToUpdateFailedPayment } = useGuestRequestsUpdate()
  const isProcessing = useAppSelector(selectUpdateProcessing)
  const isComplete = useAppSelector(selectUpdateComplete)
  const error = useAppSelector(selectUpdateError)
  const openConversation = useNavigateToMessageThread(
    bookingId,
    getBookingChannelId(booking ?? {}) ?? undefined,
  )

  // The booking is sent again as it stands.
  useEffect(() => {
    if (!isHeld || !booking) return
    const { attendees = 1, alcohol_consumed = false } = booking.details ?? {}
    dispatch(setInitialQuoteItems(getReviewsDatesAddOnsFromActiveBooking(booking)))
    dispatch(setAttendeesAndIndex({ numOfGuests: attendees, attendeeIndex: 0 }))
    dispatch(updateAlcoholConsumption(alcohol_consumed))
  }, [dispatch, isHeld, booking])
  useEffect(
    () => () => {
      dispatch(resetGuestUpdate())
      dispatch(resetActiveListing())
    },
    [dispatch],
  )

  useRunWhileFocused(() => {
    if (isComplete) Navigate('ManageBooking', { bookingId })
    else if (error) {
      tellFailure(error)
      openConversation()
    }
  }, [isComplete, error])

  if (!isHeld && hasFailed) return <BookingFailure onRetry={load} />
  return (
    <>
      <CardChoice
        pageTitle={localized('manage_booking.guest_status.overdue.update_payment')}
        subtitle={isHeld ? subtitle : undefined}
        buttonTitle={localized('screens.checkout.button.confirm_and_pay')}
        onPress={isHeld ? requestToUpdateFailedPayment : () => {}}
        isLoading={isProcessing}
        testID={testIDs.screens.manageBooking.updatePaymentMethod.confirmAndPayButton}
      />
      {isProcessing && <ProcessBookingModal />}
    </>
  )
}
