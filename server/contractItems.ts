import { flag, list, required, number, text, type Schema } from 'app/basics/schema'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import type { ContractItem } from 'app/records/bookings/bookingPayloads'
import { between, date, enumOf, strippedRecord, optionalField, time } from './schemas'

const moment = required(strippedRecord({ date: required(date), time: required(time) }))
export const day: Schema<BookingSchedule | undefined> = strippedRecord({
  start: moment,
  end: moment,
})

const booking = strippedRecord({
  type: required(enumOf('BOOKING')),
  info: required(
    strippedRecord({
      listing_id: text(),
      schedule: list(day, []),
      number_of_guests: number(1),
      alcohol_consumed: flag(),
      tags: strippedRecord({ activity: text('') }),
      host_social_events_policy_accepted: flag(),
      booking_use_message: text(),
      inquiry_message: text(),
      explanation: text(),
      custom_subtotal_amount: number(),
      addtl_charge_lis: list(
        strippedRecord({
          index: number(0),
          update: required(strippedRecord({ type: text(''), value: number(0) })),
        }),
      ),
    }),
  ),
})

const addOn = strippedRecord({
  type: required(enumOf('ITEM')),
  info: required(strippedRecord({ item_id: text(), count: number(0), custom_price: number() })),
})

/** The items of a booking request, an inquiry, a change or an offer. */
export const contractItems = list<ContractItem | undefined>(
  (item) => booking(item) ?? addOn(item),
  [],
)

/** The fields that all price requests share. */
export const quoteFields = {
  items: contractItems,
  guest_payment_cv_credit_amount: optionalField(between(0)),
  sales_tax_disable: flag(),
}
