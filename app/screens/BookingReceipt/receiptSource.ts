/*
 * Collects what a receipt is derived from out of the store and the hooks, so that the functions
 * that build the view stay free of React and can be tested with plain objects. useReceiptSource
 * supplies the object, and extractReceipt applies its viewer, user id and venue type to whichever
 * contracts the caller picks.
 */
import { useUserLocale } from 'app/i18n/useUserLocale'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import type { BookingContract } from 'app/records/bookings/bookingContract'
import { selectBooking } from 'app/records/bookings/bookingsSelectors'
import { BookingIdentifiers } from 'app/records/bookings/bookingStates'
import type { ContractSnapshot } from 'app/records/bookings/contractSnapshot'
import type { PaymentRecord } from 'app/records/bookings/payments'
import { selectListing } from 'app/records/listings/listingSelectors'
import { extractContractInformation } from 'app/records/prices/receipt/extractContractInformation'
import { openProcessingSheet, openServiceFeeSheet } from 'app/records/prices/receipt/feeSheets'
import { useManagedBooking } from 'app/screens/ManageBooking/useManagedBooking'
import { profilesSsoIdSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'

/** Everything from which the receipt of a booking is derived. */
export type ReceiptSource = {
  booking: BookingBundle
  /**
   * Holds the contracts and amounts around a change, separately from the booking's own and pending
   * contracts.
   */
  snapshot: ContractSnapshot
  payments: PaymentRecord[]
  /**
   * Selects the user's own share in the contracts; it is an empty string while neither id is
   * known.
   */
  userId: string
  /** The space is a venue with full service. */
  isFSV: boolean
  locale: string
}

/**
 * One shared object keeps the reference stable between renders while the booking is absent.
 * useBookingReceipt compares bookings by identity.
 */
const noBooking: BookingBundle = {}

export function useReceiptSource(bookingId: string): ReceiptSource {
  const booking = useAppSelector((state) => selectBooking(state, bookingId)) ?? noBooking
  const { contractSnapshot, paymentHistory } = useManagedBooking(bookingId)
  const listingId = booking.details?.listing?.listing_id ?? ''
  // The result is read without a null check below, so the selector has to return an object even
  // for an unknown or empty id.
  const listing = useAppSelector((state) => selectListing(state, listingId))
  const profileId = useAppSelector(profilesSsoIdSelector)
  const sessionId = useAppSelector(ssoIdSelector)
  // A new object on each render. Effects should depend on its fields, not on the whole.
  return {
    booking,
    snapshot: contractSnapshot,
    payments: paymentHistory,
    // Both are the user's id. The profile may still be loading.
    userId: profileId ?? sessionId ?? '',
    isFSV: listing.full_service?.active ?? false,
    locale: useUserLocale(),
  }
}

/**
 * False as well when the details are absent, so an unloaded booking is handled as the host's.
 */
export const isGuestOf = ({ details }: BookingBundle) =>
  details?.view_as === BookingIdentifiers.GUEST

/** The user's receipt for the given contracts of the booking. */
export const extractReceipt = (
  { booking, userId, isFSV }: ReceiptSource,
  contracts: BookingContract[] | null | undefined,
) =>
  extractContractInformation(
    contracts,
    userId,
    isGuestOf(booking),
    openServiceFeeSheet,
    openProcessingSheet,
    isFSV,
  )
