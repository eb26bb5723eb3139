import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { useAppSelector } from 'app/session/useAppSelector'
import {
  getMostAttendees,
  getTierIndex,
  hasAttendeePricing,
} from 'app/records/prices/attendeePricing'
import {
  selectAttendeeErrorMessage,
  selectAttendeeIndex,
  selectNumOfUpdateGuests,
} from './updateBookingSelectors'
import { setAttendeeErrorMessage, setAttendeesAndIndex } from './updateBookingSlice'

type Tiers = Parameters<typeof getTierIndex>[0]

const noTiers: Tiers = []

/**
 * The attendees of the change under way. They start from those of the booking, unless the screen only
 * shows what has been chosen before.
 */
export function useBookingAttendees(booking?: BookingBundle | null, skipSeeding = false) {
  const dispatch = useDispatch()
  const attendeeIndex = useAppSelector(selectAttendeeIndex)
  const numOfGuests = useAppSelector(selectNumOfUpdateGuests)
  const attendeeErrorMessage = useAppSelector(selectAttendeeErrorMessage)
  const { attendees: booked = 1, listing } = booking?.details ?? {}
  const isPriced = hasAttendeePricing(listing?.attendee_pricing)
  const tiers = (isPriced && listing?.attendee_pricing?.tiers) || noTiers

  useEffect(() => {
    if (skipSeeding) return
    const index = getTierIndex(tiers, booked)
    dispatch(setAttendeesAndIndex({ numOfGuests: booked, attendeeIndex: index }))
  }, [dispatch, skipSeeding, booking, booked, tiers])

  return {
    hasAttendeePricing: isPriced,
    attendeePricing: isPriced ? { prices: listing?.prices ?? [], data: tiers } : {},
    attendeeIndex,
    numOfGuests,
    attendeeErrorMessage,
    onSelectAttendees: (count: number) =>
      dispatch(
        setAttendeesAndIndex({ numOfGuests: count, attendeeIndex: getTierIndex(tiers, count) }),
      ),
    setAttendeeError: (text: string) => dispatch(setAttendeeErrorMessage(text)),
    maxAttendeePricing: getMostAttendees(tiers),
  }
}
