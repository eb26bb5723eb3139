/*
 * Links the attendee picker of a booking change to the store. An effect seeds the count from the
 * booking; later selections go through the change form. Both write the count together with its
 * price tier, so the two stay in step.
 */
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import {
  getMostAttendees,
  getTierIndex,
  hasAttendeePricing,
} from 'app/records/prices/attendeePricing'
import { setAttendeeErrorMessage, setAttendeesAndIndex } from './updateBookingSlice'
import { useBookingChange } from './useBookingChange'
import { useChangeForm } from './useChangeForm'

type Tiers = Parameters<typeof getTierIndex>[0]

/**
 * A shared constant, because a new array on each render would change the effect's dependencies and
 * keep resetting the guest's selection to the booked count.
 */
const noTiers: Tiers = []

/**
 * The attendees of the change that is being edited. They are initialised from the booking, except on screens that
 * only show the selection (`skipSeeding`).
 */
export function useBookingAttendees(booking: BookingBundle, skipSeeding = false) {
  const dispatch = useDispatch()
  const { booking_id: bookingId = '', attendees: booked = 1, listing } = booking.details ?? {}
  const { attendeeIndex, numOfGuests, attendeeErrorMessage } = useBookingChange(bookingId)
  const { updateValues } = useChangeForm(bookingId)
  const isPriced = hasAttendeePricing(listing?.attendee_pricing)
  const tiers = (isPriced && listing?.attendee_pricing?.tiers) || noTiers

  // Also runs when the booked count or the tiers change, which replaces the current selection.
  useEffect(() => {
    if (skipSeeding) return
    const attendees = { numOfGuests: booked, attendeeIndex: getTierIndex(tiers, booked) }
    dispatch(setAttendeesAndIndex({ bookingId, ...attendees }))
  }, [dispatch, skipSeeding, bookingId, booked, tiers])

  return {
    hasAttendeePricing: isPriced,
    attendeePricing: isPriced ? { prices: listing?.prices ?? [], data: tiers } : {},
    attendeeIndex,
    numOfGuests,
    attendeeErrorMessage,
    // The tier is worked out from the new count here, so callers can't pass one that doesn't
    // match.
    onSelectAttendees: (count: number) =>
      updateValues({ numOfGuests: count, attendeeIndex: getTierIndex(tiers, count) }),
    setAttendeeError: (message: string) =>
      dispatch(setAttendeeErrorMessage({ bookingId, message })),
    maxAttendeePricing: getMostAttendees(listing?.attendee_pricing),
  }
}
