import { findContract } from 'app/records/bookings/activeBookingTerms'
import { ContractTypes } from 'app/records/bookings/bookingStates'
import type { ContractSnapshot } from 'app/records/bookings/contractSnapshot'

/**
 * What the guest pays: the total of an invitation to book, or the difference that a host's change makes.
 * Undefined if the contracts don't include it.
 */
export function getOfferTotal(
  { contracts, delta }: ContractSnapshot,
  guestId: string,
  isInvitation: boolean,
) {
  if (!isInvitation) return delta?.guest && (delta.guest.payment ?? 0)
  const { tenant } = findContract(contracts, ContractTypes.Master)?.calculations ?? {}
  return tenant?.summary?.[guestId]?.customer?.payment
}
