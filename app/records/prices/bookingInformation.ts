import { boolean, number, object, string, type Infer } from 'app/basics/schema'
import { contractsOfQuote } from 'app/records/bookings/bookingContract'
import { ContractTypes } from 'app/records/bookings/bookingStates'

/** The contract about the space itself, among the children of a quote. */
export const SpaceTypeVariant = { Rental: ContractTypes.SpaceRental } as const

/** How a price is split between credits and a card. */
export const paymentMethodDetails = object({
  total: number(),
  /** The amount to pay after credits. */
  subtotal_remaining: number(),
  subtotal_cv_credit: number(),
  suggested: object({ subtotal_cv_credit: number() }),
})

/** The price quote of a booking in progress; among its children the space rental comes first. */
export const bookingQuote = object({
  ...contractsOfQuote,
  /** The guest may pay in two parts. */
  split_payment_permitted: boolean(),
  control_id: string(),
  guest_payment_method_details: paymentMethodDetails,
})

export type BookingInformation = Infer<typeof bookingQuote> & {
  /** Why the host has to approve first; empty if nothing prevents instant booking. Inquiries omit it. */
  instantBookingFailedResponse?: string
  /** The quotes before the checkout are without taxes. */
  isBeforeTaxes?: boolean
  /** The choices that were quoted. Inquiries, and quotes for changed credits, omit them. */
  quotedFor?: string
}

/** The placeholder until the first quote. */
export const DEFAULT_BOOKING_INFORMATION: BookingInformation = {
  instantBookingFailedResponse: '',
  split_payment_permitted: false,
  children: [],
}
