/*
 * Derives the contracts of an existing booking each time from the booking itself, through
 * `priceOf` and the payment helpers. The formatting is shared with the quotes, so a price looks
 * the same before and after booking. `contractsOf` brings together the days, the add-ons, the menu
 * and the split payment. When it also receives an earlier version of the booking, the master
 * states the difference between the two.
 */
import { bookedAddOns, roundToCents, priceOf } from '../bookingPrice'
import { restOf, secondPartOf } from '../payments'
import { calculationsOf, guestChargesOf, needsEventPolicy, rentalCharges } from '../quote'
import { toZonedDate, scheduleOf } from '../schedule'
import { addOnsOf } from '../seed/addOns'
import type { Booking } from '../seed/bookings'
import type { Listing } from '../seed/listings'

/** As in "Pacific Time". */
export function zoneOf({ metro }: Listing) {
  // "longGeneric" names the zone without a season, so the label stays "Pacific Time" all year. A
  // time zone that `Intl` doesn't know throws a RangeError here.
  const clock = new Intl.DateTimeFormat('en-US', {
    timeZone: metro.timezone,
    timeZoneName: 'longGeneric',
  })
  // Formatting splits into parts such as month, day and zone name, and only the last of these is
  // of use.
  const name = clock.formatToParts().find(({ type }) => type === 'timeZoneName')?.value
  return { id: metro.timezone, name }
}

export function daysOf(booking: Booking) {
  const schedule = scheduleOf(booking)
  const ends = schedule.map((day) => toZonedDate(day.end, booking.listing))
  // The end is the latest of all days, not that of the last entry, so the order of the schedule
  // doesn't matter. Going through numbers yields plain dates, whose ISO strings are in UTC even if
  // the originals carry a time zone.
  return {
    schedule,
    dts_start: new Date(+booking.start).toISOString(),
    dts_end: new Date(Math.max(...ends.map(Number))).toISOString(),
  }
}

/** The menu credit as a contract item with the price of this booking. */
function menuOf({ listing }: Booking, price: number) {
  const menu = addOnsOf(listing).find(
    ({ type, category }) => type === 'included' && category === 'food_drinks',
  )
  // An array, so that the caller can spread it: empty if the listing includes no food and drinks
  // or the price is 0.
  return menu && price > 0
    ? [{ type: 'ITEM', item_id: menu._id, units: 1, custom_price: price, meta: menu }]
    : []
}

/** The contracts of a booking: the master, the space rental, and one for each add-on. */
export function contractsOf(booking: Booking, before?: Booking) {
  const { id, guestId, listing, attendees, activity, secondPaymentOn } = booking
  const { schedule, dts_start } = daysOf(booking)
  const price = priceOf(booking)
  const addOns = bookedAddOns(booking)
  // Adds up over all add-ons and rounds once at the end, so that the rounding of single items
  // can't pile up.
  const [taxes, fees] = (['taxes', 'fees'] as const).map((kind) =>
    roundToCents(addOns.reduce((sum, { charges }) => sum + charges[kind], 0)),
  )
  // Guest and host see the same amount, each under their own id.
  const ofBoth = (amount: number) => ({ [guestId]: amount, [listing.ownerId]: amount })
  const second = secondPartOf(booking)
  // Without a second part nothing is left for later, and the first part below is the whole total.
  const later = second ? restOf(second) : 0
  // The first part is what remains after the later one, so the two add up to the total: with a
  // total of 1000 and 400 later, the parts are 600 and 400. Without a second payment date, `split`
  // is falsy and adds no fields to `guest`.
  const split = secondPaymentOn && {
    split_payment_fee_amount: price.splitFee,
    split_payment: { fee: price.splitFee, parts: [roundToCents(price.total - later), later] },
  }
  // Used twice in the master, for the guest and for the tenant summary, so that both show the same
  // payment.
  const guest = { payment: price.total, fee: price.fee, ...split }
  // The space alone, without add-ons, fee or tax: 500 with a discount of 50 and cleaning of 80
  // gives 530.
  const rental = roundToCents(price.subtotal - price.discount + price.cleaning)
  // Every contract carries the booking's id as `control_id`, the menu item receiving it at the
  // end. In the master, `unit_cost` covers all add-ons together before their charges: 120 with
  // taxes of 12 and fees of 8 gives 100. The charge date is included only while there is a second
  // part, but `split_payment_checkout` needs just the date on the booking.
  return [
    {
      type: 'MASTER',
      control_id: id,
      host_sso_id: listing.ownerId,
      invoice_id: `INV-${id}`,
      ...(secondPaymentOn && {
        split_payment_checkout: true,
        ...(second && { split_payment_charge_date: secondPaymentOn.toISOString() }),
      }),
      calculations: {
        ...calculationsOf(price),
        guest: { ...guestChargesOf(price), ...guest },
        tenant: { summary: { [guestId]: { customer: guest } } },
        ...(addOns.length > 0 && {
          add_ons: {
            amount: price.addOns,
            unit_cost: roundToCents(price.addOns - taxes - fees),
            taxes,
            fees,
            taxes_and_fees: roundToCents(taxes + fees),
          },
          add_on_taxes_and_fees: [
            { type: 'tax', amount: taxes },
            { type: 'fee', amount: fees },
          ],
        }),
        ...(before && { update_difference: differenceOf(before, booking) }),
      },
    },
    {
      type: 'SPACE_RENTAL',
      control_id: id,
      primary_amount: ofBoth(price.subtotal),
      amount: ofBoth(rental),
      secondary_charges: [
        ...(price.cleaning
          ? [{ type: 'upcharge', meta: { charge_str: 'Cleaning', charge_amount: price.cleaning } }]
          : []),
        ...(price.discount
          ? [
              {
                type: 'discount',
                meta: {
                  type: 'DAY_RATE_DISCOUNT',
                  discount_str: `${price.discountPercent}% day rate discount`,
                  discount_amount: price.discount,
                },
              },
            ]
          : []),
      ],
      meta: {
        booking: {
          schedule,
          dts_start,
          start: { timezone: zoneOf(listing) },
          subtotal_amount: price.subtotal,
          duration: booking.hours,
          number_of_guests: attendees,
          alcohol_consumed: booking.hasAlcohol ?? false,
          booking_use_message: booking.note,
          tags: { activity },
          cancellation_policy: { id: listing.policy },
          listing: { prices: [{ currency: listing.currency, value: listing.hourly }] },
          ...rentalCharges(price),
          rate_details: {
            rate: price.rate,
            calendar_pricing: { total_hours: booking.hours },
            attendee_pricing: { upcharge: price.upcharge },
          },
        },
        listing: { country: listing.metro.country },
        risk: {
          host_social_events_policy_agreement_required: needsEventPolicy(listing),
          host_social_events_policy_accepted: booking.isPolicyAccepted ?? false,
        },
      },
    },
    ...addOns.map(({ addOn, count }) => ({
      type: 'ITEM',
      control_id: id,
      item_id: addOn._id,
      name: addOn.label,
      units: count,
      meta: addOn,
    })),
    ...menuOf(booking, price.menu).map((item) => ({ ...item, control_id: id })),
  ]
}

/** What a change costs or refunds the guest, and by how much it reduces the host's payout. */
function differenceOf(before: Booking, after: Booking) {
  const [old, next] = [priceOf(before), priceOf(after)]
  // Positive if the booking becomes more expensive. At most one of the two amounts below is above
  // 0: from 500 to 620 the guest owes 120, from 500 to 450 they get 50 back.
  const more = roundToCents(next.total - old.total)
  // The payout runs the other way, old minus new: if it rises from 400 to 480, this is -80.
  return {
    due_now: Math.max(more, 0),
    refund: Math.max(-more, 0),
    payout: roundToCents(old.payout - next.payout),
    guest_previous_total: old.total,
  }
}
