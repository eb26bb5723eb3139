import { addDays } from 'date-fns'
import { startServer } from './startServer'
import { forAllTests } from './forAllTests'
import { cents, priceOf } from './answers/bookingContracts'
import { letTimePass } from './passingTime'
import { creditsOf } from './quote'

const server = forAllTests(startServer)

const userId = 'guest-4'
const find = (index: number) =>
  server.state.bookings.filter(({ guestId, state }) => guestId === userId && state === 'ACTIVE')[
    index
  ]

type Payment = { method: string; amount: number } & Record<string, unknown>
async function paymentsOf({ id }: { id: string }): Promise<Payment[]> {
  return (await server.ask(userId, 'GET', `v2/payments?booking_id=${id}`)).body.objects
}

// What was paid by card returns first.
test.each([
  ['nothing', 0, ['amount_refunded', 'amount_credited']],
  ['a part', 100, ['amount_refunded', 'amount_credited']],
  ['all', Infinity, ['amount_credited', 'amount_refunded']],
])(
  'a shorter booking of which credits have paid %s gives back the rest',
  async (_name, paid, by) => {
    const booking = find(0)
    const path = `v1/contracts/${booking.id}/update/host/accept`
    Object.assign(booking, { secondPaymentOn: undefined, givenBack: undefined, credits: 0 })
    const { total } = priceOf(booking)
    const pending = { hours: booking.hours - 1, schedule: undefined }
    const credits = Math.min(paid, total)
    Object.assign(booking, { state: 'HOST_UPDATE_REQUESTED', pending, credits })
    const balance = creditsOf(server.state, userId)
    await server.ask(userId, 'POST', path, {})
    const back = cents(total - priceOf(booking).total)
    expect(back).toBeGreaterThan(0)
    expect(cents(creditsOf(server.state, userId) - balance)).toBe(credits === total ? back : 0)

    const payments = await paymentsOf(booking)
    const sums = ['amount', ...by].map((name) =>
      cents(payments.reduce((sum, payment) => sum + Number(payment[name]), 0)),
    )
    expect(sums).toEqual([total, back, 0])
  },
)

test.each([
  ['4242', 'ACTIVE', 'CAPTURED'],
  ['9995', 'SETTLE_BALANCE_REQUIRED', 'FAILED'],
  // Nobody is there to answer the bank.
  ['3155', 'SETTLE_BALANCE_REQUIRED', 'FAILED'],
])('the second payment by card %s comes due on its day', async (card, state, payment) => {
  const due = addDays(new Date(), 3)
  const booking = find(1)
  Object.assign(booking, { secondPaymentOn: due, isSecondPaid: false, secondCardNumber: card })
  const read = async () => (await paymentsOf(booking)).map((one) => one.obj_state)
  const contracts = `v1/contracts/${booking.id}`
  expect(await read()).toEqual(['CAPTURED', 'SCHEDULED'])
  letTimePass(server.state, addDays(due, -1))
  expect(booking.isSecondPaid).toBe(false)
  letTimePass(server.state, due)
  expect([booking.state, ...(await read())]).toEqual([state, 'CAPTURED', payment])

  if (state === 'ACTIVE') return
  const { outstanding_balance } = (await server.ask(userId, 'GET', contracts)).body
  expect(outstanding_balance).toBe(priceOf(booking).parts[1])
  const settle = `${contracts}/update/guest/settle_balance`
  await server.ask(userId, 'POST', settle, { guest_payment_card_id: 'card-guest-4' })
  expect([booking.state, ...(await read())]).toEqual(['ACTIVE', 'CAPTURED', 'CAPTURED'])
})
