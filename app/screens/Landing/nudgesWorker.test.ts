/*
 * Runs the nudge watchers in a test store against a test server, and checks which prompt ends up
 * in the state. A typical test loads once, changes a booking on the server, and loads again to see
 * the next prompt. The number of received requests shows which sources the worker has asked.
 */
import { waitFor } from '@testing-library/dom'
import { setSession } from 'app/screens/Auth/authSlice'
import { startTestServer } from 'app/services/startTestServer'
import { postContextToState } from 'app/session/userSlice'
import { startTestStore } from 'app/store/startTestStore'
import { forAllTests } from 'server/forAllTests'
import { selectNudges, selectNudgeType } from './landingSelectors'
import { getNudges, refreshNudges } from './landingSlice'
import { nudgesWatchers } from './landingState'
import { NudgeType } from './nudgeRules'

const server = forAllTests(startTestServer)

/** `loadNudge` checks the prompts for a user, starting with the given one, and returns the one that is shown. */
async function createNudgeLoader(userId?: string) {
  const store = startTestStore(nudgesWatchers)
  // Without a user ID the store stays signed out, which one test relies on.
  if (userId) {
    const session = await server.signIn(userId)
    store.dispatch(setSession(session))
    const credentials = { ssoId: userId, accessToken: session.accessToken }
    store.dispatch(postContextToState({ credentials } as never))
  }
  const loadNudge = async (from?: NudgeType) => {
    // The dispatch sets the loading flag at once, so the wait can't end early on the false of a
    // previous load.
    store.dispatch(getNudges(from))
    await waitFor(() => expect(store.getState().landing.isNudgesLoading).toBe(false))
    return selectNudgeType(store.getState())
  }
  return { ...store, loadNudge, getNudges: () => selectNudges(store.getState()) }
}

/**
 * Gives the server's own record, not a copy: changing it changes the next response.
 */
const find = (id: string) => server.state.bookings.find((booking) => booking.id === id)!

test('the bookings are requested once for the invitation, and then for the days until the event', async () => {
  const { loadNudge } = await createNudgeLoader('guest-1')
  expect(await loadNudge()).toBe(NudgeType.INVITE)
  // One load of the upcoming bookings makes two requests, for unpaid and for active ones. The
  // worker keeps the result for the other types with the same source.
  expect(server.control.received('/v2/bookings')).toHaveLength(2)
  find('booking-1').invitation = { guest_title: 'Shoot', guest_notes: '', guest_schedule: [] }
  expect(await loadNudge(NudgeType.INVITE)).toBe(NudgeType.BOOKING_COMING_UP)
})

test('a completed prompt is followed by the next one, without a check of those before it', async () => {
  const { loadNudge, getNudges } = await createNudgeLoader('guest-3')
  expect(await loadNudge()).toBe(NudgeType.POST_BOOKING)
  find('booking-8').owedReviews = {}
  // Clears the counts of the first load, so the one request below is that for the offers.
  server.control.reset()
  expect(await loadNudge(NudgeType.POST_BOOKING)).toBe(NudgeType.INVITE_TO_BOOK)
  expect(server.control.received('/v2/bookings')).toHaveLength(1)
  find('booking-9').state = 'OFFER_DECLINED'
  expect(await loadNudge(NudgeType.INVITE_TO_BOOK)).toBe(NudgeType.MIC)
  // The whole state is compared, because a new record replaces the earlier review and offer
  // instead of joining them.
  expect(getNudges()).toEqual({ mic: expect.objectContaining({ externalId: 'event-1' }) })
})

test('a prompt stays while it is checked again, and if that fails, until its booking has changed', async () => {
  const { loadNudge, dispatch, getState } = await createNudgeLoader('guest-10')
  const shown = () => selectNudgeType(getState())
  server.control.rewrite('/v1/reviews/structured', () => ({}))
  expect(await loadNudge()).toBe(NudgeType.INVITE)
  // Fails both booking requests of the next load; the worker then checks the record already shown,
  // which is still valid.
  server.control.failNext('/v2/bookings', 404, 2)
  expect(await loadNudge()).toBe(NudgeType.INVITE)

  find('booking-45').state = 'SETTLE_BALANCE_REQUIRED'
  dispatch(refreshNudges(undefined))
  // Read without waiting: the old prompt must not vanish while the refresh runs.
  expect(shown()).toBe(NudgeType.INVITE)
  await waitFor(() => expect(shown()).toBe(NudgeType.OUTSTANDING_BALANCE))
  find('booking-45').state = 'CANCELLED'
  dispatch(refreshNudges(undefined))
  // No record is valid any more, so the worker stores an empty object.
  await waitFor(() => expect(shown()).toBeUndefined())
})

test('a failed load and a signed-out guest end without a prompt', async () => {
  server.control.failNext('/v2/bookings', 404, 2)
  server.control.failNext('/v1/reviews', 404, 2)
  expect(await (await createNudgeLoader('guest-3')).loadNudge()).toBeUndefined()

  server.control.reset()
  expect(await (await createNudgeLoader()).loadNudge()).toBeUndefined()
  // Without a user, the worker returns after the reviews and leaves out the later sources.
  expect(server.control.received('/v1/projects')).toHaveLength(0)
})

test('a check that replaces another one is still loading', () => {
  const { dispatch, getState } = startTestStore(nudgesWatchers)
  dispatch(getNudges(undefined))
  // The second check cancels the first, whose `finally` block must then leave the flag alone, or
  // it would read false during the second.
  dispatch(getNudges(undefined))
  expect(getState().landing.isNudgesLoading).toBe(true)
})
