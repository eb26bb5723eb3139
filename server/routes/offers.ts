/*
 * Lets a host offer new terms for a booking or invite a guest to book, each as a preview under
 * `/quote` and as a real submission. The four routes share `handle`, which checks the state, reads
 * the terms with `readTerms`, builds the offered booking and answers with its contracts; it writes
 * to the stored booking only for a submission. An ACTIVE booking keeps its terms and holds the new
 * ones in `pending`, whereas in other states the offered terms replace the old ones at once. A
 * separate route works out how much credit a payment uses.
 */
import { Hono, type Context } from 'hono'
import { number } from 'app/basics/schema'
import type { ContractItem } from 'app/records/bookings/bookingPayloads'
import { ServerErrorIds } from 'app/services/server/serverErrorIds'
import { bookedAddOns } from '../bookingPrice'
import { contractItems } from '../contractItems'
import { postSystemMessage } from '../conversation'
import { returnCredits, calculateCredits } from '../credits'
import { host, signedIn } from '../guards'
import { inventoryOf } from '../inventory'
import { changedBooking } from '../payments'
import { billingOf, needsEventPolicy } from '../quote'
import { readBody } from '../readBody'
import { readRequestedTerms, throwInvalidTerms } from '../requestedTerms'
import { requireState } from '../requireState'
import { contractsOf } from '../responses/bookingContracts'
import { strippedObject } from '../schemas'
import { describeAddOn } from '../seed/addOns'
import type { Booking, Terms } from '../seed/bookings'
import type { ServerState } from '../state'
import { isDoubleBooked } from '../takenTimes'

/** States in which a host can invite the guest to book. */
const invitationStates = [
  'INQUIRED',
  'REQUESTED',
  'OFFER_SUBMITTED',
  'OFFER_WITHDRAWN',
  'OFFER_DECLINED',
  'OFFER_EXPIRED',
]
/** There is no confirmed booking to change, so a host's change is sent as an offer. */
const closedStates = ['EXPIRED', 'DECLINED', 'WITHDRAWN']

/** What the host does, by the state of the booking, as text for the conversation. */
const actions: Record<string, string | undefined> = {
  ACTIVE: 'asked for a change of this booking',
  OFFER_SUBMITTED: 'edited the offer',
}

const payment = strippedObject({ guest_payment_cv_credit_amount: number(0), total: number(0) })

/** Offers of a host to a guest: a change of a booking, or an invitation to book. */
export function offerRoutes(state: ServerState) {
  const app = new Hono()

  function readTerms(booking: Booking, items: ContractItem[]): Terms {
    const { listing } = booking
    const info = items.find((item) => item.type === 'BOOKING')?.info
    const requested = readRequestedTerms(listing, info)
    // What is booked stays as agreed, even if the host has changed or deleted that add-on since.
    const inventory = [
      ...bookedAddOns(booking).map(({ addOn }) => addOn),
      ...inventoryOf(state, listing),
    ]
    // Items with a count of 0 or less, or with an id found neither in the booking nor in the
    // inventory, are dropped without an error. `find` takes the first match, so the booked copy of
    // an add-on wins over the current one.
    const offered = items.flatMap((item) => {
      if (item.type !== 'ITEM' || item.info.count <= 0) return []
      const { item_id, count, custom_price } = item.info
      const addOn = inventory.find(({ _id }) => _id === item_id)
      if (!addOn) return []
      // A custom price of 0 is kept, because `??` falls back only on null or undefined.
      const unit_cost = custom_price ?? addOn.unit_cost
      return [{ addOn: describeAddOn({ ...addOn, unit_cost }, listing), count }]
    })
    const charges = (info?.addtl_charge_lis ?? []).map(({ update }) => update)
    // Gives undefined if no charge of that type was sent, so that the `??` further down can tell a
    // missing fee from a fee of 0.
    const valueOf = (type: string) => {
      const charge = charges.find((update) => update.type === type)
      return charge && Number(charge.value)
    }
    const amounts = [
      info?.custom_subtotal_amount ?? 0,
      ...charges.map(({ value }) => Number(value)),
      ...offered.map(({ addOn }) => addOn.unit_cost),
    ]
    // A charge whose value isn't numeric becomes `NaN`, which fails this comparison too, so it is
    // refused along with negative amounts.
    if (!amounts.every((amount) => amount >= 0)) {
      throwInvalidTerms('Nothing costs less than nothing', 'ERROR_INVALID_AMOUNT')
    }
    // Included add-ons are summed up in `menu` and the others are listed in `addOns`, so none is
    // charged in both places. For example, included add-ons of 10 at 30 and 1 at 50 make a `menu`
    // of 350.
    return {
      ...requested,
      note: info?.explanation,
      agreed: {
        hours: requested.hours,
        subtotal: info?.custom_subtotal_amount ?? 0,
        cleaning: valueOf('CLEANING_FEE') ?? listing.cleaning,
        gratuityPercent: valueOf('GRATUITY') ?? 0,
        menu: offered
          .filter(({ addOn }) => addOn.type === 'included')
          .reduce((sum, { addOn, count }) => sum + addOn.unit_cost * count, 0),
      },
      addOns: offered
        .filter(({ addOn }) => addOn.type !== 'included')
        .map(({ addOn, count }) => ({ id: addOn._id, count, offered: addOn })),
    }
  }

  // `isInvitation` selects the states that are allowed and whether the event policy matters;
  // `isSent` tells a submission from a quote. A quote runs through the same calculation, so the
  // host previews the figures that a submission would have.
  async function handle(c: Context, booking: Booking, isInvitation: boolean, isSent: boolean) {
    const { items } = await readBody(c, strippedObject({ items: contractItems }))
    // A change is also accepted for a closed booking. There `isChange` below is false, so it goes
    // out as an offer.
    requireState(booking, ...(isInvitation ? invitationStates : ['ACTIVE', ...closedStates]))
    const terms = readTerms(booking, items)

    const [booked] = items
    // The agreement counts only if the BOOKING item comes first in the list.
    const hasAgreed =
      booked.type === 'BOOKING' && booked.info.host_social_events_policy_accepted === true
    const mustAgree = isInvitation && needsEventPolicy(booking.listing) && !booking.isPolicyAccepted
    // A quote skips this check, so the host can see the figures before agreeing.
    if (isSent) {
      if (mustAgree && !hasAgreed) {
        return c.json({ message: 'The host has to agree to the policy on social events' }, 400)
      }
      // Once given, the agreement stays: a later offer without the flag doesn't take it back.
      booking.isPolicyAccepted ||= hasAgreed
    }
    // An offer is paid all at once, even if the guest had chosen to pay in two parts.
    const isChange = booking.state === 'ACTIVE'
    const billing = billingOf(state, booking.guestId)
    // `secondPaymentOn` has to be present with the value undefined. The spread and `Object.assign`
    // below copy it and so clear an earlier date, which would survive if the key were left out.
    const invited = { ...terms, billing, secondPaymentOn: undefined }
    const offered = isChange ? changedBooking(booking, terms) : { ...booking, ...invited }
    // A taken time stops a submission only; a quote for that time is still answered.
    if (isSent && isDoubleBooked(state, offered)) {
      throwInvalidTerms(
        'The space is taken at that time',
        ServerErrorIds.ERROR_SPACE_IS_UNAVAILABLE,
      )
    }
    // Runs before the block below overwrites `booking`, so that it is handed the old terms next to
    // the offered ones. The order of the result matters here: the master comes first, the rental
    // second, and the add-ons follow.
    const [master, rental, ...addOns] = contractsOf(offered, booking)
    if (isSent) {
      booking.askedAt = new Date()
      // Read before the state changes below, because the text depends on the state in which the
      // host acted: OFFER_SUBMITTED gives "edited the offer", INQUIRED gives "sent an offer".
      const action = actions[booking.state] ?? 'sent an offer'
      if (isChange) {
        // The terms of the booking stay untouched while the new ones wait in `pending`.
        Object.assign(booking, { state: 'HOST_UPDATE_REQUESTED', pending: terms })
      } else {
        // Nothing is confirmed yet, so the offered terms replace the requested ones.
        Object.assign(booking, invited, { state: 'OFFER_SUBMITTED' })
        returnCredits(state, booking)
      }
      postSystemMessage(state, booking, 'HOST', action, terms.note)
    }
    const children = [
      { ...rental, meta: { ...rental.meta, new_values: { booking_use_message: terms.note } } },
      ...addOns,
    ]
    return c.json({ pending: { master, children } })
  }

  // Registers both routes twice: the paths that end in `/quote` get `isSent` as false, the plain
  // ones as true.
  for (const isSent of [false, true]) {
    const end = isSent ? '' : '/quote'
    app.post(`/v1/contracts/offer${end}`, host('control_id'), (c) =>
      handle(c, c.var.booking, true, isSent),
    )
    app.post(`/v1/contracts/:id/update/host${end}`, host(), (c) =>
      handle(c, c.var.booking, false, isSent),
    )
  }

  app.post('/v1/contracts/payment/method/calc', signedIn, async (c) => {
    const { guest_payment_cv_credit_amount: requested, total } = await readBody(c, payment)
    const { credits } = calculateCredits(state, c.var.userId, total, requested)
    return c.json({ guest_payment_method_details: { total, subtotal_cv_credit: credits } })
  })
  return app
}
