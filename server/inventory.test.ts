/*
 * Checks that the totals of a contract add up when several add-ons are taxed.
 */
import { contractsOf } from './responses/bookingContracts'
import { addOnsOf } from './seed/addOns'
import { createBookings } from './seed/bookings'
import { listings } from './seed/listings'

test('what several add-ons cost, and their taxes, make their total to the cent', () => {
  const addOn = listings.flatMap(addOnsOf)[0]
  const additional_charges = [
    {
      charge_id: 'vat',
      charge_type: 'tax',
      charge_unit: '%',
      amount: 0.25,
      cost_display_string: '',
    },
  ]
  const addOns = [
    { unit_cost: 6.25, count: 2 },
    { unit_cost: 13.5, count: 1 },
  ].map(({ unit_cost, count }) => ({
    id: addOn._id,
    count,
    offered: { ...addOn, unit_cost, additional_charges },
  }))
  const [master] = contractsOf({ ...createBookings()[0], addOns })
  // Tax is rounded for each add-on: 25% of 12.50 gives 3.13 and of 13.50 gives 3.38, together
  // 6.51. Rounding the tax on the sum of 26 would give 6.50, one cent less.
  expect(master).toMatchObject({
    calculations: { add_ons: { unit_cost: 26, taxes: 6.51, amount: 32.51 } },
  })
})
