import { shiftDecimal } from 'app/basics/shiftDecimal'
import { type ReviewDates, TimeUtils } from 'app/i18n/timeUtils'
import type { BookingBundle } from './bookingBundle'
import type { BookingContract, SpaceRentalBooking } from './bookingContract'
import { ContractTypes } from './bookingStates'

/** An add-on of a booking: its id in the listing's inventory, and how many are booked. */
export type BookedAddOn = { _id: string; count: number }

/** The first contract of a kind. */
export const findContract = (
  contracts: BookingContract[] | null | undefined,
  kind: (typeof ContractTypes)[keyof typeof ContractTypes],
) => contracts?.find(({ type }) => type === kind)

/** The pending contracts, or else the current ones. An empty list of pending ones means that there are none. */
export const getNewestContracts = ({ contracts, pending_contracts }: BookingBundle) =>
  (pending_contracts?.length ? pending_contracts : contracts) ?? []

/** The booked days and add-ons, to prefill a change. With `fromPending`, the add-ons are the pending ones. */
export function getReviewsDatesAddOnsFromActiveBooking(
  booking?: BookingBundle | null,
  fromPending = false,
): { dates: ReviewDates[]; addOns: BookedAddOn[] } {
  const contracts = (fromPending ? booking?.pending_contracts : booking?.contracts) ?? []
  return {
    dates: (booking?.details?.schedule ?? []).map(TimeUtils.scheduleToReviewDates),
    addOns: contracts
      .filter(({ type }) => type === ContractTypes.Item)
      .map(({ item_id = '', units = 0 }) => ({ _id: item_id, count: units })),
  }
}

/** What the host may change in an offer; the gratuity is in percent. */
export function getSpaceRentalCostsFromActiveBooking({ contracts, details }: BookingBundle) {
  const rental = findContract(contracts, ContractTypes.SpaceRental)
  const master = findContract(contracts, ContractTypes.Master)
  const discounts = (rental?.secondary_charges ?? []).reduce(
    (sum, { type, meta }) => sum + (type === 'discount' ? (meta?.discount_amount ?? 0) : 0),
    0,
  )
  const rent = rental?.primary_amount?.[details?.guest?.sso_id ?? '']
  const cleaning = rental?.secondary_charges?.find(
    ({ type, meta }) => type === 'upcharge' && meta?.charge_str?.toLowerCase() === 'cleaning',
  )
  return {
    // Offers have no discounts. Without deducting them here, the price would rise.
    spaceRentalSubtotal:
      rent === undefined
        ? (details?.list_price?.total ?? 0)
        : shiftDecimal(Math.round((rent - discounts) * 100), -2),
    cleaningTotal: cleaning?.meta?.charge_amount ?? 0,
    gratuityRate: shiftDecimal(master?.calculations?.gratuity_rate ?? 0, 2),
  }
}

export const getCleaningFeeFromSpaceRentalBooking = (booking?: SpaceRentalBooking | null) =>
  booking?.addtl_charges?.find(({ type }) => type === 'CLEANING_FEE')?.value ?? 0
