import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'

/**
 * Optional charges that have only an amount, by their names in the contract, with their labels. Each breakdown of a
 * booking's price lists them in this order.
 */
export const charges = {
  overtime: 'manage_booking.booking_details.overtime',
} satisfies Record<string, TextKey>

export type Charge = keyof typeof charges

export const chargeNames = Object.keys(charges) as Charge[]

/** Fields of a schema, one for each charge. */
export const chargeFields = <T>(schema: T) =>
  Object.fromEntries(chargeNames.map((name) => [name, schema])) as Record<Charge, T>

type ChargeSums = Partial<Record<Charge, { amount?: number }>>

/** The charges that a price contains, even if they are 0. */
export const getChargeLines = (sums: ChargeSums = {}) =>
  chargeNames.flatMap((name) => {
    const price = sums[name]?.amount
    return price === undefined ? [] : [{ name, label: localized(charges[name]), price }]
  })
