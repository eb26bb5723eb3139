/*
 * Gathers from the store what a receipt needs, and turns contracts into the user's own receipt
 * with it. The hook is called during render, and its result goes to `extractReceipt` along with
 * the contracts to read. That function is no hook, so it can run several times on one source, for
 * different sets of contracts. Whether the user is the guest is worked out from the booking at
 * that moment.
 */
import { useUserLocale } from 'app/i18n/useUserLocale'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { selectActiveBooking } from 'app/records/bookings/bookingsSelectors'
import { BookingIdentifiers } from 'app/records/bookings/bookingStates'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import type { BookingContract } from 'app/records/bookings/bookingContract'
import type { ContractSnapshot } from 'app/records/bookings/contractSnapshot'
import { selectContractSnapshot, selectPaymentHistory } from './manageBookingSelectors'
import type { PaymentRecord } from 'app/records/bookings/payments'
import { profilesSsoIdSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { extractContractInformation } from 'app/records/prices/receipt/extractContractInformation'
import { openProcessingSheet, openServiceFeeSheet } from 'app/records/prices/receipt/feeSheets'

/** All that the receipt of the open booking is read from. */
export type ReceiptSource = {
  booking: BookingBundle
  snapshot: ContractSnapshot
  payments: PaymentRecord[]
  /**
   * Empty while neither the profile nor the session has an id.
   */
  userId: string
  /** The space is a venue with full service. */
  isFSV: boolean
  locale: string
}

/**
 * One shared object, so that renders without a booking get the same reference instead of a new
 * `{}`.
 */
const noBooking: BookingBundle = {}

export function useReceiptSource(): ReceiptSource {
  // Both ids are read up front, since hooks must run in the same order on every render: a selector
  // call to the right of `??` would be skipped.
  const profileId = useAppSelector(profilesSsoIdSelector)
  const sessionId = useAppSelector(ssoIdSelector)
  return {
    booking: useAppSelector(selectActiveBooking) ?? noBooking,
    snapshot: useAppSelector(selectContractSnapshot),
    payments: useAppSelector(selectPaymentHistory),
    // The same person: the profile may still be on its way.
    userId: profileId ?? sessionId ?? '',
    isFSV: useAppSelector(selectActiveListing).full_service?.active ?? false,
    locale: useUserLocale(),
  }
}

/**
 * Missing details count as not being the guest, so `noBooking` gives false.
 */
export const isGuestOf = ({ details }: BookingBundle) =>
  details?.view_as === BookingIdentifiers.GUEST

/** The user's own receipt out of some of the booking's contracts. */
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
