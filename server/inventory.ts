import { addOnsOf, type AddOn } from './seed/addOns'
import type { Listing } from './seed/listings'
import type { ServerState } from './state'

/** All add-ons of a listing, optional and included ones. */
export const inventoryOf = (state: ServerState, listing: Listing) =>
  state.inventories.get(listing.id) ?? addOnsOf(listing)

/** The add-ons that this user sees. Those that the host made for a single offer appear only in the booking. */
export const inventoryFor = (state: ServerState, listing: Listing, userId?: string) =>
  inventoryOf(state, listing).filter(
    ({ type, visible_on_listing }) =>
      visible_on_listing || type === 'included' || userId === listing.ownerId,
  )

type Priced = Pick<AddOn, 'unit_cost' | 'additional_charges'>

/** Taxes and fees for `count` of an add-on, rounded to cents. Percentages apply to each one, other charges once. */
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
