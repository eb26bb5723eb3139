import { AddOnChargeTypes } from 'app/basics/enumerations'
import { localized } from 'app/i18n/localized'
import type { BookingContract } from 'app/records/bookings/bookingContract'

type AddOnLine = {
  label: string
  price: number
  /** The contract of the add-on; taxes and fees have none. */
  item?: BookingContract
}

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0)

/** The price lines of a booking's add-ons, and of their taxes and fees. */
export function getAddOnLines(
  items: BookingContract[],
  master: BookingContract | undefined,
  isHost: boolean,
): AddOnLine[] {
  const addOns = items.flatMap((item): AddOnLine[] => {
    const { units = 1, custom_price, meta } = item
    if (meta?.type === 'included' || units <= 0) return []
    const price = (custom_price ?? meta?.unit_cost ?? 0) * units
    return [{ label: `${meta?.label ?? ''} (x${units})`, price, item }]
  })
  // Hosts don't see what the concierge charges.
  const charges = (master?.calculations?.add_on_taxes_and_fees ?? []).filter(
    ({ is_concierge }) => !(isHost && is_concierge),
  )
  const total = (kind: string, textKey: 'taxes' | 'fees') => ({
    label: localized(`manage_booking.booking_details.${textKey}`),
    price: sum(charges.flatMap(({ type, amount = 0 }) => (type === kind ? [amount] : []))),
  })
  return [
    ...addOns,
    ...[total(AddOnChargeTypes.Tax, 'taxes'), total(AddOnChargeTypes.Fee, 'fees')].filter(
      ({ price }) => price !== 0,
    ),
  ]
}

export const sumAddOnLines = (lines: AddOnLine[]) => sum(lines.map(({ price }) => price))
