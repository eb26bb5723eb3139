import type { BookingItemInfo, ContractItem } from 'app/records/bookings/bookingPayloads'
import { ContractTypes } from 'app/records/bookings/bookingStates'
import type { UpdateAddOn } from 'app/screens/UpdateBooking/updateBookingSlice'

/** A number, or the text that the host has entered. */
export type AmountValue = number | string

/** A part of the menu of a space with full service, at the host's own price. */
export type PrepaidMenuAddOn = { id?: string; customPrice: AmountValue; name?: string }

type Offer = {
  /** The booking's id. */
  controlId: string
  customSubtotal: AmountValue
  numOfGuests: AmountValue
  schedule: BookingItemInfo['schedule']
  customCleaningTotal: AmountValue
  selectedAddons: UpdateAddOn[]
  /** The add-ons that the booking already has. */
  initialQuoteAddOnsIds?: string[]
  hostSsoId: string
  guestSsoId: string
  explanation?: string
  cleaningIsActive: boolean
  /** The host has to agree to the policy on social events. */
  hostSEPRequired?: boolean
  policyAccepted?: boolean
  /** 20 is 20 percent. */
  customGratuityPercent: AmountValue
  prepaidMenuAddOns?: PrepaidMenuAddOn[]
}

/** A space has either a cleaning fee or, with full service, a gratuity. */
function getCharge({ customGratuityPercent, cleaningIsActive, customCleaningTotal }: Offer) {
  const gratuity = Number(customGratuityPercent)
  if (gratuity > 0) {
    return {
      apply_as: 'PERCENT_RATE',
      apply_to: 'both_subtotals',
      value: gratuity,
      charge_str: 'Gratuity',
      type: 'GRATUITY',
    }
  }
  if (!cleaningIsActive) return undefined
  const fee = Number(customCleaningTotal)
  return {
    apply_as: 'FLAT_RATE',
    apply_to: 'both_subtotals',
    charge_amount: fee,
    charge_str: 'Cleaning',
    type: 'CLEANING_FEE',
    value: fee,
  }
}

const toItem = (item_id: string | undefined, count: number, price?: AmountValue): ContractItem => ({
  type: ContractTypes.Item,
  info: { count, custom_price: Number(price), item_id },
})

/** The request body of a host's offer, and of the quote for it. */
export function buildCustomOfferPayload(offer: Offer) {
  const { controlId, explanation, initialQuoteAddOnsIds = [], prepaidMenuAddOns = [] } = offer
  const charge = getCharge(offer)
  const info: BookingItemInfo = {
    booking_id: controlId,
    custom_subtotal_amount: Number(offer.customSubtotal),
    number_of_guests: Number(offer.numOfGuests),
    schedule: offer.schedule,
    ...(explanation && { explanation }),
    ...(offer.hostSEPRequired && {
      host_social_events_policy_accepted: offer.policyAccepted ?? false,
    }),
    ...(charge && { addtl_charge_lis: [{ index: 0, update: charge }] }),
  }
  // A count of 0 removes an add-on from the booking.
  const addOns = offer.selectedAddons.filter(
    ({ _id, count }) => count > 0 || initialQuoteAddOnsIds.includes(_id ?? ''),
  )
  const items: ContractItem[] = [
    { type: ContractTypes.Booking, info },
    ...addOns.map(({ _id, count, unitCost }) => toItem(_id, count, unitCost)),
    ...prepaidMenuAddOns.map(({ id, customPrice }) => toItem(id, 1, customPrice)),
  ]
  return {
    control_id: controlId,
    host_sso_id: offer.hostSsoId,
    guest_sso_id: offer.guestSsoId,
    type: 'OFFER',
    items,
  }
}

export type OfferPayload = ReturnType<typeof buildCustomOfferPayload>
