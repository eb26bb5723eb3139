/*
 * Runs the booking auth sagas against a test server to see how answers about a card end up in the
 * state of a booking change. Each test opens a new store with a signed-in guest, bends the
 * server's answers, dispatches a check and waits for the change to settle. The server is shared by
 * all tests, so its rewrites, failures and delays are reset after each one.
 */
import { waitFor } from '@testing-library/dom'
import { setSession } from 'app/screens/Auth/authSlice'
import { checkCCState, checkRequestStatus } from 'app/screens/NewBooking/checkout/bookingAuthSlice'
import { startTestServer } from 'app/services/startTestServer'
import { startTestStore } from 'app/store/startTestStore'
import { featureWatchers } from 'app/store/watcherGroups'
import { selectBookingChange } from './updateBookingSelectors'
import { resetGuestUpdate } from './updateBookingSlice'

let server: Awaited<ReturnType<typeof startTestServer>>
beforeAll(async () => {
  server = await startTestServer()
})
afterEach(() => server.control.reset())
afterAll(() => server.close())

const PENDING = '/v1/contracts/booking-1/count'
const request = { controlId: 'booking-1', bookingType: 'guestUpdate' as const }

/**
 * update() selects from the store on each call, so waitFor sees new state every time it retries.
 */
async function createStore() {
  const store = startTestStore(featureWatchers.bookingAuthSaga)
  store.dispatch(setSession(await server.signIn('guest-1')))
  return { ...store, update: () => selectBookingChange(store.getState(), 'booking-1') }
}

test.each([
  ['an authorised card', { count: 0, client_action_required: false }, true, ''],
  ['a card with nothing to wait for', { count: 0, client_action_required: true }, false, /payment/],
  ['an answer without a word', null, false, /payment/],
])('a change of a booking hears of %s', async (_name, answer, isUpdateComplete, message) => {
  const { dispatch, update } = await createStore()
  server.control.rewrite(PENDING, () => answer)
  dispatch(checkCCState(request))
  await waitFor(() =>
    expect(update()).toMatchObject({
      isUpdateComplete,
      updateErrorMessage: expect.stringMatching(message),
    }),
  )
})

test('a payment is not given up for lost when an answer about it is', async () => {
  // Two failures use up the first request and its immediate repeat, so completion can only come
  // from a later poll.
  const { dispatch, update } = await createStore()
  // The first one is asked for again at once, with a new session.
  server.control.failNext(PENDING, 500, 2)
  dispatch(checkCCState(request))
  const isComplete = () => update().isUpdateComplete
  await waitFor(() => expect(isComplete()).toBe(true))
})

test('a late answer finds no change that the guest has given up', async () => {
  const { dispatch, update } = await createStore()
  // Taken before anything is dispatched, as the state that the change must still have at the end.
  const untouched = update()
  // The delay keeps the card's answer on its way while the change is reset, and the 400 does the
  // same job for a failing answer to the other check.
  server.control.delay(PENDING, 100)
  server.control.failNext('/v1/bundles', 400)
  dispatch(checkCCState(request))
  dispatch(checkRequestStatus(request))
  dispatch(resetGuestUpdate({ bookingId: 'booking-1' }))
  await waitFor(() => expect(server.control.received(PENDING)).toHaveLength(1))
  await waitFor(() => expect(server.control.unanswered).toBe(0))
  // The server has answered by now, but the sagas may not have handled it. Without this pause the
  // comparison could pass before a late update lands.
  await new Promise((resolve) => setTimeout(resolve, 50))
  expect(update()).toEqual(untouched)
})
