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

/** Why a change of a booking has failed. */
const follow = () =>
  run(checkCCStateInterval, 'booking-1', { name: 'change', isDone: isIn('GONE') }).toPromise()

test.each([
  ['an authorised card', { count: 0, client_action_required: false }, undefined],
  ['a card with nothing to wait for', { count: 0, client_action_required: true }, /payment/],
  ['an answer without a word', null, /payment/],
])('a change of a booking hears of %s', async (_name, answer, message) => {
  server.control.rewrite(PENDING, () => answer)
  expect(await follow()).toEqual(message && expect.stringMatching(message))
})

test('a payment is not given up for lost when an answer about it is', async () => {
  // The first one is asked for again at once, with a new session.
  server.control.failNext(PENDING, 500, 2)
  expect(await follow()).toBeUndefined()
})
