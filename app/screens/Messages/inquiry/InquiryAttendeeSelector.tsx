/*
 * Stores the number of guests for a listing's inquiry and then moves on. The current number comes
 * from the inquiry in the store and the prices from the listing; `Attendees` handles the input and
 * reports the result through `save`.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { KeyboardAvoidingContainer } from 'app/components/layout/KeyboardAvoidingContainer'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { GoBack, Navigate } from 'app/navigation/navigationService'
import { updateNumOfGuests, selectInquiry } from 'app/records/bookingInProgress/inquirySlice'
import { useBookingStep } from 'app/records/bookingInProgress/useNewBooking'
import { hasAttendeePricing } from 'app/records/prices/attendeePricing'
import { Attendees } from 'app/records/prices/attendees/Attendees'
import type { MessagesParams } from 'app/screens/Messages/messagesParams'
import { useAppSelector } from 'app/session/useAppSelector'

/** Lets the guest choose the number of attendees, or one of the listing's price tiers. */
export function InquiryAttendeeSelector() {
  const dispatch = useDispatch()
  const { params } = useRoute<RouteProp<MessagesParams, 'InquiryAttendeeSelector'>>()
  const { listingId, nextRoute } = params
  const { attendee_pricing, prices } = useBookingStep(listingId)
  const { numOfGuests } = useAppSelector((state) => selectInquiry(state, listingId))

  // The route decides where to go: with `nextRoute` this is one step of a sequence and leads to
  // the next, without it the screen was opened to change a value and returns. The store is updated
  // first, so the following screen reads the new number.
  function save(guests: number) {
    dispatch(updateNumOfGuests({ listingId, guests }))
    if (nextRoute) Navigate(nextRoute, { listingId })
    else GoBack()
  }
  // A listing without attendee pricing passes an empty array, not undefined, as its tiers.
  return (
    <ScreenContainer edges={['bottom']}>
      <KeyboardAvoidingContainer>
        <Attendees
          data={hasAttendeePricing(attendee_pricing) ? attendee_pricing?.tiers : []}
          attendees={numOfGuests}
          prices={prices}
          saveAttendees={save}
        />
      </KeyboardAvoidingContainer>
    </ScreenContainer>
  )
}
