/*
 * Turns the item contracts of a booking into add-ons for display, keeping the price that was
 * agreed.
 */
import type { BookingContract } from 'app/records/bookings/bookingContract'
import { ContractTypes } from 'app/records/bookings/bookingStates'
import { addOnsConverter } from 'app/services/listings/addOnsConverter'

/** A booking's add-ons at the agreed prices, whatever its listing charges for them now. */
export const getBookedAddOns = (contracts: BookingContract[] = []) =>
  contracts.flatMap(({ type, item_id: _id = '', units: count = 0, custom_price: price, meta }) => {
    if (type !== ContractTypes.Item) return []
    // Only the first number in the text is replaced: with a price of 20, '$25 per item' becomes
    // '$20 per item'.
    const cost = meta?.cost_display_string
    const agreed = price !== undefined && {
      unit_cost: price,
      cost_display_string: cost?.replace(/\d[\d.,]*/, String(price)),
    }
    // ID and count come last so that they override what the converter returns.
    return addOnsConverter([{ ...meta, ...agreed }]).map((addOn) => ({ ...addOn, _id, count }))
  })
