import { TimeUtils } from 'app/i18n/timeUtils'
import { findContract, getNewestContracts } from './activeBookingTerms'
import type { BookingBundle } from './bookingBundle'
import { ContractTypes } from './bookingStates'

/** The schedule, attendees and add-ons of a booking as one text, to compare them. Pending ones take precedence. */
export function describeTerms(booking: BookingBundle) {
  const { details, pending_contracts } = booking
  const pending = findContract(pending_contracts, ContractTypes.SpaceRental)?.meta?.booking
  const items = getNewestContracts(booking).filter(({ type }) => type === ContractTypes.Item)
  return JSON.stringify([
    (pending?.schedule ?? details?.schedule ?? []).map(TimeUtils.scheduleToReviewDates),
    pending?.number_of_guests ?? details?.attendees,
    items.map(({ item_id, units }) => `${item_id} ${units}`).sort(),
  ])
}

/** All that a change can modify. The host's payout is the only amount that a payment doesn't alter. */
export function readVersion(booking: BookingBundle) {
  const master = findContract(getNewestContracts(booking), ContractTypes.Master)
  return [master?.calculations?.host?.payout ?? 0, describeTerms(booking)]
}
