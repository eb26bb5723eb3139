/*
 * Checks how `bookingAuthWorkers` and `waitForBooking` turn the bank's answers into what the guest
 * reads. Each test puts `booking-1` into a state or rewrites the server's responses, runs a saga
 * through the test store and looks at its result. The server and the store are shared by the whole
 * file, so the tests that depend on the booking's state set it themselves.
 */
import { reports } from 'app/platform/reports/reports'
import { isIn } from 'app/records/bookings/bookingPredicates'
import { startTestServer } from 'app/services/startTestServer'
import { startTestStore } from 'app/store/startTestStore'
import { forAllTests } from 'server/forAllTests'
import { checkCCStateInterval, sendPayment } from './bookingAuthWorkers'
import type { CheckoutSnapshot } from './payment/takeCheckoutSnapshot'
import { waitForBooking } from './payment/waitForBooking'

const server = forAllTests(startTestServer)
beforeAll(() => server.signIn('guest-1'))

const PENDING = '/v1/contracts/booking-1/count'
const { run, stop } = startTestStore([])
afterAll(stop)

/** What the guest is told about a payment; empty if it is made. */
async function getMessage(state: string) {
  // The saga reads the booking after the bank's answer, so the state has to be in place before it
  // runs.
  server.state.bookings.find(({ id }) => id === 'booking-1')!.state = state
  const change = { name: 'change', isDone: isIn('ACTIVE') }
  return (await run(checkCCStateInterval, 'booking-1', change).toPromise()).message ?? ''
}

// A count of 0 without a client action is 'agreed', with one it is 'refused', and a null response
// is 'undecided'. The booking has a say too: in the second row the bank agrees, yet NO_AUTH makes
// the payment refused, and in the last row ACTIVE settles an undecided one.
test.each([
  [{ count: 0, client_action_required: false }, 'HOST_UPDATE_REQUESTED', /^$/],
  [{ count: 0, client_action_required: false }, 'HOST_UPDATE_NO_AUTH', /could not be completed/],
  [{ count: 0, client_action_required: true }, 'HOST_UPDATE_REQUESTED', /could not be completed/],
  [null, 'HOST_UPDATE_REQUESTED', /being processed.* inbox/],
  [null, 'ACTIVE', /^$/],
])('after the bank’s response %j for a booking in %s, the guest reads %s', async (...row) => {
  const [response, state, message] = row
  server.control.rewrite(PENDING, () => response)
  expect(await getMessage(state)).toMatch(message)
})

// Both rows end as 'refused' and differ only in the reported location. A count of 1 with a client
// action means 'asksGuest', so the saga tries to confirm the payment first.
test.each([
  ['a declined payment', { count: 0, client_action_required: true }, 'checkSca change'],
  [
    'a payment that the guest hasn’t confirmed',
    { count: 1, client_action_required: true },
    'change.handleClientActionRequest',
  ],
])('%s is reported as such', async (_name, response, location) => {
  server.control.rewrite(PENDING, () => response)
  const action = { client_action_required: true }
  // Without a client secret `confirmPayment` gives up before it starts the payment service, and
  // `needsConfirmation` then still finds the action required.
  server.control.rewrite('/v2/payments/bookings/booking-1/payments', () => action)
  expect(await getMessage('HOST_UPDATE_NO_AUTH')).toMatch(/could not be completed/)
  expect(reports.analytics.at(-1)?.properties?.location).toBe(location)
})

test('failed polls don’t fail the payment', async () => {
  // Two errors for one failed poll: after the first, the client refreshes the session and retries at once.
  server.control.failNext(PENDING, 500, 2)
  expect(await getMessage('HOST_UPDATE_REQUESTED')).toBe('')
})

// Row by row: a pending payment stops `sendPayment` before it sends; a count of 0 after the lost
// response leaves the outcome open; a count of 1 that waits for the guest doesn't block sending,
// and afterwards proves that the payment arrived.
test.each([
  ['isn’t sent while another one is pending', { count: 1, client_action_required: false }, 0],
  ['may have arrived if the response is lost', { count: 0, client_action_required: false }, 1],
  ['has arrived if the bank asks the guest', { count: 1, client_action_required: true }, 1],
])('a payment %s', async (_name, response, sent) => {
  server.control.rewrite(PENDING, () => response)
  const send = jest.fn(() => Promise.reject({ status: 500 }))
  // `due` must be above 0, or `sendPayment` would neither look for a pending payment nor examine a
  // lost response.
  const payment = { due: 5, isDone: () => false, *check() {}, send }
  const outcome = run(sendPayment, 'booking-1', payment).toPromise()
  if (response.client_action_required) await expect(outcome).resolves.toBeNull()
  else await expect(outcome).rejects.toThrow(/being processed/)
  expect(send).toHaveBeenCalledTimes(sent)
})

// The booking and the bank's answer are the same in both rows, so `isConfirmed` alone decides the
// message.
test.each([
  [true, /not submitted/],
  [false, /being processed/],
])('an unpaid request whose confirmation has a response (%s) is explained', async (...row) => {
  const [isConfirmed, message] = row
  server.state.bookings.find(({ id }) => id === 'booking-1')!.state = 'NO_AUTH'
  server.control.rewrite(PENDING, () => ({ count: 0, client_action_required: false }))
  const stored = { controlId: 'booking-1', isConfirmed }
  const snapshot = { listing: { _id: '10000' } } as CheckoutSnapshot
  const { problem } = await run(waitForBooking, stored, snapshot).toPromise()
  expect(problem?.message).toMatch(message)
})
