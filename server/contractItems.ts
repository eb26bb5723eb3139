/*
 * Schemas for the items that requests about bookings and prices carry. `contractItems` tries each
 * item as a booking, then as an add-on, and `quoteFields` combines that list with the credit
 * amount and tax switch of a price request. The literal in `type` tells the two kinds apart.
 */
import { boolean, array, required, number, string, type Schema } from 'app/basics/schema'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import type { ContractItem } from 'app/records/bookings/bookingPayloads'
import { between, date, enumOf, strippedObject, optionalField, time } from './schemas'

/**
 * Both parts are required, since a date without a time can't mark the start or end of a booking.
 */
const moment = required(strippedObject({ date: required(date), time: required(time) }))
export const day: Schema<BookingSchedule | undefined> = strippedObject({
  start: moment,
  end: moment,
})

/**
 * Must yield null or undefined for other types of item, because `contractItems` moves on to
 * `addOn` with `??`.
 */
const booking = strippedObject({
  type: required(enumOf('BOOKING')),
  info: required(
    strippedObject({
      listing_id: string(),
      schedule: array(day, []),
      number_of_guests: number(1),
      alcohol_consumed: boolean(),
      tags: strippedObject({ activity: string('') }),
      host_social_events_policy_accepted: boolean(),
      booking_use_message: string(),
      inquiry_message: string(),
      explanation: string(),
      custom_subtotal_amount: number(),
      addtl_charge_lis: array(
        strippedObject({
          index: number(0),
          update: required(strippedObject({ type: string(''), value: number(0) })),
        }),
      ),
    }),
  ),
})

/**
 * The last schema tried, so its result stands even if it is undefined, which the element type of
 * `contractItems` allows.
 */
const addOn = strippedObject({
  type: required(enumOf('ITEM')),
  info: required(strippedObject({ item_id: string(), count: number(0), custom_price: number() })),
})

/** The items of a booking request, an inquiry, a change or an offer. */
export const contractItems = array<ContractItem | undefined>(
  (item) => booking(item) ?? addOn(item),
  [],
)

/** The fields that all price requests share. */
export const quoteFields = {
  items: contractItems,
  guest_payment_cv_credit_amount: optionalField(between(0)),
  sales_tax_disable: boolean(),
}
