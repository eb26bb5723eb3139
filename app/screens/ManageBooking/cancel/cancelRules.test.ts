import { normalizeCancellationPolicy } from 'app/screens/ManageBooking/normalizeCancellationPolicy'
import { getGuestFigures, getHostFigures } from './cancellationFigures'
import { createPolicySteps } from './createPolicySteps'

const zone = 'America/Los_Angeles'
const start = '2030-11-20T18:00:00Z'
const deadlines = {
  dts_full_refund: '2030-10-21T07:00:00Z',
  dts_half_refund: '2030-11-13T18:00:00Z',
}

test.each([
  ['std_30_d', 100, 3, ['7 days to event', '30-7 days to event', '30+ days to event']],
  ['std_90_d', 50, 2, ['14 days to event', '90-14 days to event', '90+ days to event']],
  ['flexible', 0, 1, ['1 day to event', '7-1 days to event', '7+ days to event']],
  ['very_flexible', 100, 2, ['1 day to event', '1+ days to event']],
  ['unheard_of', 100, 0, []],
])('the policy %s at a refund of %i %% stands at step %i', (id, percentage, step, days) => {
  const policy = normalizeCancellationPolicy({ id, ...deadlines }, start, zone)
  const { steps, activeStep } = createPolicySteps(policy, percentage)
  expect(activeStep).toBe(step)
  expect(steps.map(({ daysTo }) => daysTo)).toEqual(days)
  expect(steps.map(({ isInactive }) => isInactive)).toEqual(steps.map((_, i) => i >= step))
})

test('a deadline is shown as the last minute before it, in the time zone of the space', () => {
  const policy = normalizeCancellationPolicy({ id: 'std_30_d', ...deadlines }, start, zone)
  const { steps } = createPolicySteps(policy, 100)
  expect(steps.map(({ date, time }) => [date, time])).toEqual([
    ['Nov 13', '10:00 AM GMT-8'],
    ['Nov 13', '9:59 AM GMT-8'],
    // A deadline at midnight is shown as the day before.
    ['Oct 20', '11:59 PM GMT-7'],
  ])
  const nowhere = createPolicySteps(
    normalizeCancellationPolicy({ id: 'flexible', dts_full_refund: 'soon' }, start),
    100,
  )
  expect(nowhere.steps.map(({ date }) => date)).toEqual([null, null, null])
})

test('each discount of a cancelled booking shows its own amount', () => {
  const rental = (discounts: object[]) => [
    { type: 'SPACE_RENTAL', meta: { booking: { discounts } } },
  ]
  const day = { type: 'DAY_RATE_DISCOUNT', title: 'Day rate' }
  const figures = getHostFigures({
    previous: rental([{ ...day, discount_amount: 40 }, { title: 'Gift' }, { title: 'Late' }]),
    contracts: rental([
      { ...day, discount_amount: 20 },
      { title: 'Gift', discount_amount: 5 },
    ]),
  })
  expect(figures.discounts).toEqual([
    { title: 'Day rate', amount: 20 },
    { title: 'Gift', amount: 5 },
  ])
})

test('a partial refund is reduced by a part of each discount', () => {
  const discounts = [{ discount_amount: 30 }, { discount_amount: 10 }]
  const update_difference = { refundable: { discount: -20 } }
  const figures = getGuestFigures({
    previous: [{ type: 'SPACE_RENTAL', meta: { booking: { discounts } } }],
    contracts: [{ type: 'MASTER', calculations: { update_difference } }],
  })
  expect(figures.discounts.map(({ discount_amount }) => discount_amount)).toEqual([15, 5])
})

test.each([
  ['was kept', { refundable: { split_payment_fee: 0 } }, 0],
  ['is missing from the response', undefined, 20],
])('the fee for a second payment that %s', (_name, update_difference, fee) => {
  const calculations = { guest: { split_payment_fee_amount: 20 } }
  const { splitPaymentFee } = getGuestFigures({
    previous: [{ type: 'MASTER', split_payment_checkout: true, calculations }],
    contracts: [{ type: 'MASTER', calculations: { update_difference } }],
  })
  expect(splitPaymentFee).toBe(fee)
})
