import { flag, list, needed, number, text, type Shape } from 'app/basics/shape'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import type { ContractItem } from 'app/records/bookings/bookingPayloads'
import { between, date, oneOf, only, sound, time } from './shapes'

const moment = needed(only({ date: needed(date), time: needed(time) }))
export const day: Shape<BookingSchedule | undefined> = only({ start: moment, end: moment })

const booking = only({
  type: needed(oneOf('BOOKING')),
  info: needed(
    only({
      listing_id: text(),
      schedule: list(day, []),
      number_of_guests: number(1),
      alcohol_consumed: flag(),
      tags: only({ activity: text('') }),
      host_social_events_policy_accepted: flag(),
      booking_use_message: text(),
      inquiry_message: text(),
      explanation: text(),
      custom_subtotal_amount: number(),
      addtl_charge_lis: list(
        only({
          index: number(0),
          update: needed(only({ type: text(''), value: number(0) })),
        }),
      ),
    }),
  ),
})

const addOn = only({
  type: needed(oneOf('ITEM')),
  info: needed(only({ item_id: text(), count: number(0), custom_price: number() })),
})

/** What a booking, an inquiry, a change or an offer is about. */
export const contractItems = list<ContractItem | undefined>(
  (item) => booking(item) ?? addOn(item),
  [],
)

/** For what a price is asked. */
export const quoteFields = {
  items: contractItems,
  guest_payment_cv_credit_amount: sound(between(0)),
  sales_tax_disable: flag(),
}
