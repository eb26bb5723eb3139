/*
 * Prepares a change that repeats the booking's own terms, then lets the guest choose a card and
 * confirm. Once the booking is loaded, an effect fills the change state in Redux; the button sends
 * the request, and the flags read back from that state drive the spinner and the modal. A
 * completed payment leads to ManageBooking, and an error opens the message thread. The change
 * state is reset when the screen unmounts, so it doesn't outlive the visit.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { getReviewsDatesAddOnsFromActiveBooking } from 'app/records/bookings/activeBookingTerms'
import { getBookingChannelId } from 'app/records/bookings/bookingBundle'
import { BookingObjectStates as States } from 'app/records/bookings/bookingStates'
import { useBooking } from 'app/records/bookings/useBooking'
import { useNavigateToMessageThread } from 'app/screens/Bookings/useNavigateToMessageThread'
import { BookingPlaceholder } from 'app/screens/ManageBooking/BookingPlaceholder'
import { CardChoice } from 'app/screens/ManageBooking/CardChoice'
import { useManageBookingStrings } from 'app/screens/ManageBooking/useManageBookingStrings'
import { ProcessBookingModal } from 'app/screens/NewBooking/ProcessBookingModal'
import { formDiscarded } from 'app/services/forms/formsSlice'
import { useDispatchOnUnmount } from 'app/services/state/useDispatchOnUnmount'
import type { UpdateBookingParams } from './updateBookingParams'
import { getChangeKey } from './updateBookingSelectors'
import {
  resetGuestUpdate,
  setAttendeesAndIndex,
  setInitialQuoteItems,
  updateAlcoholConsumption,
} from './updateBookingSlice'
import { useBookingChange } from './useBookingChange'
import { useGuestRequestsUpdate } from './useGuestRequestsUpdate'

/**
 * Typed as plain strings so that includes accepts whatever state a booking carries, also the empty
 * fallback.
 */
const owingStates: string[] = [States.SettleBalanceRequired, States.GuestSettleBalanceNoAuth]

/** Lets a guest pay the outstanding balance of a booking. */
export function SettlePayment() {
  const dispatch = useDispatch()
  const { bookingId } = useRoute<RouteProp<UpdateBookingParams, 'SettlePayment'>>().params
  // Only this copy has the replaced state, and it serves the texts alone. The check for an owed
  // balance below reads the real state of the booking.
  const { booking, hasFailed, load } = useBooking(bookingId)
  // It names the balance, also after the bank has refused a card for it.
  const overdue = { ...booking?.details, obj_state: States.SettleBalanceRequired }
  const { subtitle } = useManageBookingStrings({ ...booking, details: overdue }).bookingStrings
  // Hooks have to run in the same order on each render, so they stand above the early return and
  // need the empty object while there is no booking yet.
  const { requestToUpdateFailedPayment } = useGuestRequestsUpdate(booking ?? {})
  const change = useBookingChange(bookingId)
  const { isUpdateProcessing, isUpdateComplete, updateErrorMessage: error } = change
  // The channel ID may be null, which is turned into undefined for the hook.
  const openConversation = useNavigateToMessageThread(
    bookingId,
    getBookingChannelId(booking ?? {}) ?? undefined,
  )

  // The request repeats the current terms of the booking. A change that has failed before must not be part of it.
  useEffect(() => {
    // Without a booking there are no terms to copy. The effect runs again when the booking arrives
    // or is replaced, and then starts over from the new terms.
    if (!booking) return
    // Discarding comes first; after the dispatches below it could throw away the terms they have
    // just written.
    dispatch(formDiscarded({ key: getChangeKey(bookingId) }))
    // A booking without these fields counts as one attendee and no alcohol.
    const { attendees = 1, alcohol_consumed: isConsumed = false } = booking.details ?? {}
    const terms = getReviewsDatesAddOnsFromActiveBooking(booking)
    dispatch(setInitialQuoteItems({ bookingId, ...terms }))
    dispatch(setAttendeesAndIndex({ bookingId, numOfGuests: attendees, attendeeIndex: 0 }))
    dispatch(updateAlcoholConsumption({ bookingId, isConsumed }))
  }, [dispatch, bookingId, booking])
  // This also clears the completed flag and the error, which a later visit for the same booking
  // would otherwise find.
  useDispatchOnUnmount(resetGuestUpdate({ bookingId }))

  // The balance may have been paid elsewhere.
  const isOwed = owingStates.includes(booking?.details?.obj_state ?? '')
  useRunWhileFocused(() => {
    if (isUpdateComplete || !isOwed) Navigate('ManageBooking', { bookingId })
    else if (error) openConversation()
  }, [isUpdateComplete, error, isOwed])

  // Placed after the hooks, because returning before them would change their number between
  // renders.
  if (!booking) return <BookingPlaceholder hasFailed={hasFailed} onRetry={load} />
  return (
    <>
      <CardChoice
        bookingId={bookingId}
        pageTitle={localized('manage_booking.guest_status.overdue.update_payment')}
        subtitle={subtitle}
        buttonTitle={localized('screens.checkout.button.confirm_and_pay')}
        onPress={requestToUpdateFailedPayment}
        isLoading={isUpdateProcessing}
        testID={testIDs.screens.manageBooking.updatePaymentMethod.confirmAndPayButton}
      />
      {isUpdateProcessing && <ProcessBookingModal />}
    </>
  )
}
