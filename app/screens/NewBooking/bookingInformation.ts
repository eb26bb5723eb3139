import { ContractTypes } from 'app/screens/Bookings/bookingStates'
import type { BookingContract } from 'app/screens/ManageBooking/bookingContract'

/** The contract about the space itself, among the children of a quote. */
export const SpaceTypeVariant = { Rental: ContractTypes.SpaceRental } as const

/** The price quote of a booking in progress, as the server sends it. */
export type BookingInformation = {
  /** Why the host has to approve first. Inquiries leave it out; it is empty when nothing stands against it. */
  instantBookingFailedResponse?: string
  /** The steps before the checkout leave out the taxes. */
  isBeforeTaxes?: boolean
  /** The guest may pay in two parts. */
  split_payment_permitted?: boolean
  control_id?: string
  /** The space rental comes first. */
  children?: BookingContract[]
  master?: BookingContract
  guest_payment_method_details?: {
    total?: number
    /** What remains to be paid once credits are taken off. */
    subtotal_remaining?: number
    subtotal_cv_credit?: number
    suggested?: { subtotal_cv_credit?: number }
  }
}

/** Stands in until the first quote. */
export const DEFAULT_BOOKING_INFORMATION: BookingInformation = {
  instantBookingFailedResponse: '',
  split_payment_permitted: false,
  children: [],
}
