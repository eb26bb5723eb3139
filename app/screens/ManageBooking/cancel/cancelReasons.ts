import { getReasonOptions } from 'app/screens/ManageBooking/getReasonOptions'
import { GuestCancelReasons, HostCancelReasons } from 'app/screens/ManageBooking/reasons'

/** Why a guest cancels. */
export const getGuestCancelBookingReasons = () =>
  getReasonOptions(
    ['withdraw_booking.variants.another_space', GuestCancelReasons.AnotherSpace],
    ['withdraw_booking.variants.cancelled_event', GuestCancelReasons.EventCancelled],
    ['cancel_booking.variants.incorrect_listing', GuestCancelReasons.IncorrectListing],
    ['cancel_booking.variants.space_no_longer', GuestCancelReasons.SpaceNoLonger],
    ['withdraw_booking.variants.other', GuestCancelReasons.Other],
  )

const hostReasons = [
  ['cancel_booking.variants.incorrect_listing_type', HostCancelReasons.IncorrectListingType],
  ['cancel_booking.variants.booking_violates_rules', HostCancelReasons.BookingViolatesRules],
  ['cancel_booking.variants.unresponsive_guest', HostCancelReasons.UnresponsiveGuest],
  ['cancel_booking.variants.space_no_available', HostCancelReasons.SpaceNoAvailable],
  ['cancel_booking.variants.unfavorable_reviews', HostCancelReasons.UnfavorableReviews],
] as const

/**
 * Why a host cancels. Unfavorable reviews are a reason for instant bookings only: any other booking was accepted by
 * the host, who could read the guest's reviews before.
 */
export const getCancelReasons = (isInstantBooking: boolean) =>
  getReasonOptions(...(isInstantBooking ? hostReasons : hostReasons.slice(0, -1)))
