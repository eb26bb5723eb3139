import { isIn } from 'app/records/bookings/bookingPredicates'
import { startTestServer } from 'app/services/startTestServer'
import { startTestStore } from 'app/store/startTestStore'
import { forAllTests } from 'server/forAllTests'
import { checkCCStateInterval } from './bookingAuthWorkers'

const server = forAllTests(startTestServer)
beforeAll(() => server.signIn('guest-1'))

const PENDING = '/v1/contracts/booking-1/count'
const { run, stop } = startTestStore([])
afterAll(stop)

/** The error message of a change of a booking; undefined if it has succeeded. */
const getError = () =>
  run(checkCCStateInterval, 'booking-1', { name: 'change', isDone: isIn('GONE') }).toPromise()

test.each([
  ['an authorised card', { count: 0, client_action_required: false }, undefined],
  ['an undecided payment', { count: 0, client_action_required: true }, /payment/],
  ['an empty response', null, /payment/],
])('the outcome of a change of a booking after %s', async (_name, response, message) => {
  server.control.rewrite(PENDING, () => response)
  expect(await getError()).toEqual(message && expect.stringMatching(message))
})

test('failed polls don’t fail the payment', async () => {
  // Two errors for one failed poll: after the first, the client refreshes the session and retries at once.
  server.control.failNext(PENDING, 500, 2)
  expect(await getError()).toBeUndefined()
})
