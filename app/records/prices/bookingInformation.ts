import { flag, number, record, text, type Infer } from 'app/basics/schema'
import { contractsOfQuote } from 'app/records/bookings/bookingContract'
import { ContractTypes } from 'app/records/bookings/bookingStates'

/** The contract about the space itself, among the children of a quote. */
export const SpaceTypeVariant = { Rental: ContractTypes.SpaceRental } as const

/** How credits and a card share a price. */
export const paymentMethodDetails = record({
  total: number(),
  /** What remains to be paid once credits are taken off. */
  subtotal_remaining: number(),
  subtotal_cv_credit: number(),
  suggested: record({ subtotal_cv_credit: number() }),
})

/** The price quote of a booking in progress; among its children the space rental comes first. */
export const bookingQuote = record({
  ...contractsOfQuote,
  /** The guest may pay in two parts. */
  split_payment_permitted: flag(),
  control_id: text(),
  guest_payment_method_details: paymentMethodDetails,
})

export type BookingInformation = Infer<typeof bookingQuote> & {
  /** Why the host has to approve first. Inquiries leave it out; it is empty when nothing stands against it. */
  instantBookingFailedResponse?: string
  /** The steps before the checkout leave out the taxes. */
  isBeforeTaxes?: boolean
}

/** Stands in until the first quote. */
export const DEFAULT_BOOKING_INFORMATION: BookingInformation = {
  instantBookingFailedResponse: '',
  split_payment_permitted: false,
  children: [],
}
