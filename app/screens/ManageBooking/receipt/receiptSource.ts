import { useUserLocale } from 'app/i18n/useUserLocale'
import type { BookingBundle } from 'app/screens/Bookings/bookingBundle'
import { selectActiveBooking } from 'app/screens/Bookings/bookingsSelectors'
import { BookingIdentifiers } from 'app/screens/Bookings/bookingStates'
import { selectActiveListing } from 'app/screens/Listing/listingSelectors'
import type { BookingContract } from 'app/screens/ManageBooking/bookingContract'
import type { ContractSnapshot } from 'app/screens/ManageBooking/contractSnapshot'
import {
  selectContractSnapshot,
  selectPaymentHistory,
} from 'app/screens/ManageBooking/manageBookingSelectors'
import type { PaymentRecord } from 'app/screens/ManageBooking/payments'
import { profilesSsoIdSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { extractContractInformation } from './extractContractInformation'
import { openProcessingSheet, openServiceFeeSheet } from './feeSheets'

/** All that the receipt of the open booking is read from. */
export type ReceiptSource = {
  booking: BookingBundle
  snapshot: ContractSnapshot
  payments: PaymentRecord[]
  userId: string
  /** The space is a venue with full service. */
  isFSV: boolean
  locale: string
}

const noBooking: BookingBundle = {}

export function useReceiptSource(): ReceiptSource {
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
