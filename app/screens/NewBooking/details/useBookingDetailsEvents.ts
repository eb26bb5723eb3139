/*
 * Sends its events from effects that check navigation focus, so a screen that stays mounted in the
 * background reports again when the guest returns to it.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import {
  BookingDetailsAnalytics,
  TrackSetUpTimeExperimentLoaded,
} from 'app/analytics/bookingEvents'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { useStepEvent } from 'app/screens/NewBooking/useStepEvent'

/** Sends the analytics events for the screen, its experiment and its price. */
export function useBookingDetailsEvents(listingId: string, isSetUpTimeShown: boolean) {
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused) ScreenAnalytics('Booking Details')
  }, [isFocused])
  // A change of isSetUpTimeShown while the screen is focused sends this event again. The screen
  // event above depends on focus alone and is not repeated.
  useEffect(() => {
    if (isFocused) TrackSetUpTimeExperimentLoaded(isSetUpTimeShown, listingId)
  }, [isFocused, isSetUpTimeShown, listingId])
  useStepEvent(listingId, BookingDetailsAnalytics)
}
