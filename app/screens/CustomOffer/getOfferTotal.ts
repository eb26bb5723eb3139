import { findContract } from 'app/records/bookings/activeBookingTerms'
import { ContractTypes } from 'app/records/bookings/bookingStates'
import type { ContractSnapshot } from 'app/records/bookings/contractSnapshot'

/**
 * What a guest pays for an invitation to book, or more than before for a host's change. Nothing where the
 * contracts don't tell.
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
