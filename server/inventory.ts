import { addOnsOf, type AddOn } from './seed/addOns'
import type { Listing } from './seed/listings'
import type { ServerState } from './state'

/** What can be added to a booking of this listing, or comes with it. */
export const inventoryOf = (state: ServerState, listing: Listing) =>
  state.inventories.get(listing.id) ?? addOnsOf(listing)

/** What this user sees of it. What its host has made for a single offer stands in the booking alone. */
export const inventoryFor = (state: ServerState, listing: Listing, userId?: string) =>
  inventoryOf(state, listing).filter(
    ({ type, visible_on_listing }) =>
      visible_on_listing || type === 'included' || userId === listing.ownerId,
  )

type Priced = Pick<AddOn, 'unit_cost' | 'additional_charges'>

/** What comes on top of so many of an add-on: a rate for each, any other fee once. Nobody pays parts of a cent. */
export function chargesOf({ unit_cost, additional_charges }: Priced, count: number) {
  const sumOf = (type: string) => {
    const sum = additional_charges
      .filter(({ charge_type = 'fee' }) => charge_type === type)
      .reduce(
        (sum, { charge_unit, amount = 0 }) =>
          sum + (charge_unit === '%' ? amount * unit_cost * count : amount),
        0,
      )
    return Math.round(sum * 100) / 100
  }
  const charges = count > 0 ? { taxes: sumOf('tax'), fees: sumOf('fee') } : { taxes: 0, fees: 0 }
  return { ...charges, total: charges.taxes + charges.fees }
}
