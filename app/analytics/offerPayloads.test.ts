/*
 * Checks how contracts and bookings are flattened into event properties. The first test passes the
 * contracts in both accepted forms: a list with separate subcontracts, and an object whose values
 * hold them. The second has no contract at all, so the amounts must come from the booking.
 */
import { transformBookingData, transformContract } from './offerPayloads'

const master = {
  type: 'MASTER',
  host_sso_id: 'host',
  calculations: { tenant: { breakouts: { add_ons: { guest: { broker_fee: 1.5 }, host: {} } } } },
}
const charge = (charge_type: string, amount: number, share: number) => ({
  amount,
  meta: { charge_type, amount: share },
})
/**
 * The custom price of 0 gives way to the unit cost of 15. The shares 0.05 and 0.0125 add up to
 * '0.0625', and the amounts 1.5 and 2 to '3.50'.
 */
const item = {
  type: 'ITEM',
  units: 2,
  custom_price: 0,
  meta: { unit_cost: 15 },
  secondary_charges: [charge('tax', 1.5, 0.05), charge('tax', 2, 0.0125)],
}

test('add-ons of a pending change are pending, and sums have fixed decimals', () => {
  const parts = { subcontracts: [item], bookingObj: { host_payout_processing_fee: 7 } }
  const attached = transformContract({ contract: [master], ...parts })
  expect(attached).toMatchObject({
    host_add_ons_unique_items_count: 1,
    host_add_ons_total_items_count: 2,
    host_add_ons_processing_fee: '1.50',
    host_payout_processing_fee: 7,
    host_add_ons_attached: [
      { price: 15, taxes_count: 2, taxes_percent: '0.0625', taxes_total: '3.50' },
    ],
  })
  // The state of the master alone decides under which key the add-ons are sent.
  const contract = { master: { ...master, state: 'OFFER_SUBMITTED' }, children: [item] }
  const pending = transformContract({ contract, bookingObj: {} })
  expect(pending.host_add_ons_pending).toHaveLength(1)
  expect(pending).not.toHaveProperty('host_add_ons_attached')
})

test('without a master contract the amounts are those of the booking', () => {
  const bookingObj = {
    guest_payment_amount: 90,
    addtl_charges: [{ type: 'CLEANING_FEE', value: 5 }],
  }
  expect(transformContract({ contract: [], bookingObj })).toMatchObject({
    guest_payment_amount: 90,
    value: 90,
    cleaning_fee_amount: 5,
  })
  // The booking's own events read the fee from the payout.
  expect(transformBookingData(bookingObj).cleaning_fee_set).toBe(false)
})
