/*
 * Tests the app's start against a test server. A test first prepares the server, the session or
 * the stored texts, then usually calls start, which creates the store and waits until
 * auth.isSagaReady is true. What the start must have finished is checked at once; what may arrive
 * later is awaited with waitFor. Storage and reports outlive a store, so they are reset before
 * each test, and the store's task is cancelled after it.
 */
import { waitFor } from '@testing-library/dom'
import { startExperiments } from 'app/platform/experiments/experimentsService'
import { clearReports, reports } from 'app/platform/reports/reports'
import { plainStore } from 'app/platform/storage/plainStore'
import { secureStore } from 'app/platform/storage/secureStore'
import { getAllBoardsRequest } from 'app/records/boards/allBoardsSlice'
import { selectBoards } from 'app/records/boards/boardsSelectors'
import {
  getProfileSpacesRequest,
  selectIsCalendarTabPending,
  selectShowCalendarTab,
} from 'app/records/spaces/spacesSlice'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { logoutRequest, refreshUser } from 'app/screens/Auth/authSlice'
import { EncryptedSession, setAccessTokenExpirationDate } from 'app/services/session/session'
import { startTestServer } from 'app/services/startTestServer'
import { selectDefaultLocations } from 'app/session/envSelectors'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { ssoIdSelector } from 'app/session/userSelectors'
import { forAllTests } from 'server/forAllTests'
import { configureStore } from './configureStore'

const server = forAllTests(startTestServer)
/**
 * Kept outside the tests, so that afterEach can cancel the workers also when an expectation has
 * failed.
 */
let running: ReturnType<typeof configureStore> | undefined
beforeAll(() => startExperiments('', { userID: '' }, 'staging'))
beforeEach(async () => {
  await EncryptedSession.remove()
  await plainStore.removeItem('savedLocation')
  clearReports()
})
afterEach(() => running?.task.cancel())

/** Starts the app's background work and waits until every feature's workers run. */
async function start() {
  running = configureStore()
  const { store } = running
  await waitFor(() => expect(store.getState().auth.isSagaReady).toBe(true))
  return store
}

/**
 * Browsers send an OPTIONS request ahead of some cross-origin requests. Without those, the length
 * is the number of real requests.
 */
const sent = (path: string) =>
  server.control.received(path).filter(({ method }) => method !== 'OPTIONS')
const events = (name: string) => reports.analytics.filter((event) => event.name === name)
/**
 * The name given to reportFailure comes back as the location of a "user error" event, so a test
 * can tell which worker failed.
 */
const failures = () => events('user error').map(({ properties }) => properties?.location)
/**
 * In seconds: 86,400.
 */
const day = 24 * 3600

test('signed out, the app starts with environment, settings and a guessed city', async () => {
  const store = await start()
  const { auth, env, user, landing, profiles } = store.getState()
  // refreshSaga sets tokenResolved, and it runs on refreshUser, which this test doesn't dispatch.
  expect(auth).toMatchObject({ authReady: true, isAuthorized: false, tokenResolved: false })
  expect(env.message).toBe('Environment fetched.')
  expect(env.bookingActivities.length).toBeGreaterThan(0)
  expect(env.searchActivities.length).toBeGreaterThan(0)
  expect(env.cancellationPolicies.length).toBeGreaterThan(0)
  // credentialsFromSession keeps only fields that are strings, so a session without user and token
  // gives an empty object.
  expect(user.credentials).toEqual({})
  expect(user.getLocation.status).toBe('STATUS_FAILURE')
  expect(landing.holdLoaderForInitialListings).toBe(false)
  expect(profiles.profiles).toEqual({})
  expect(await plainStore.getItem('savedLocation')).toContain('map_center')
})

test('an action from before the features’ workers run is handled once they do, and only once', async () => {
  await server.signIn()
  running = configureStore()
  // Dispatched without waiting for isSagaReady as start does, because the test needs an action
  // that comes too early.
  running.store.dispatch(getAllBoardsRequest())
  // The worker that fetches the spaces already runs during the start-up.
  running.store.dispatch(getProfileSpacesRequest({ ssoId: 'guest-1' }))
  const { getState } = running.store
  await waitFor(() => expect(selectBoards(getState()).length).toBeGreaterThan(0))
  // One request for the boards shows that the early action was kept. One for the spaces shows that
  // an action which a running worker has already taken isn't brought to it again when the
  // features' workers start.
  expect(sent('/v1/projects/attachments/collaborator/guest-1/details')).toHaveLength(1)
  expect(sent('/v1/spaces/owner')).toHaveLength(1)
})

test('a stored session is restored and the own profile loaded', async () => {
  const session = await server.signIn('host-1')
  const store = await start()
  expect(selectIsAuthorized(store.getState())).toBe(true)
  expect(store.getState().user.credentials).toEqual({
    ssoId: 'host-1',
    accessToken: session.accessToken,
  })
  // The start doesn't wait for the profile, so it may arrive after isSagaReady.
  await waitFor(() => expect(profilesMeSelector(store.getState())?.SSOid).toBe('host-1'))
  expect(store.getState().language.preferredLang).toBe(
    profilesMeSelector(store.getState())?.preferred_locale,
  )
  expect(failures()).not.toContain('getProfileWorker')
})

test('the spaces of a host are requested before the tabs are there', async () => {
  await server.signIn('host-1')
  const store = await start()
  await waitFor(() => expect(selectShowCalendarTab(store.getState())).toBe(true))
})

test.each([
  ['guest', false],
  ['host', true],
])('a %s’s start does not wait for the cards', async (role, hasCalendar) => {
  await server.signIn(`${role}-1`)
  // Held before the start and released at the end: if the start waited for this response, start()
  // would time out.
  const release = server.control.holdRequests('/v2/payments')
  const { getState } = await start()
  await waitFor(() => expect(selectIsCalendarTabPending(getState())).toBe(false))
  expect(selectShowCalendarTab(getState())).toBe(hasCalendar)
  // The profile is still missing here, so the calendar tab was decided without it.
  expect(profilesMeSelector(getState())).toBeUndefined()
  release()
})

test('a profile that fails to load at the start is refetched', async () => {
  await server.signIn('host-1')
  // Holding the request lets the start finish before the 404 arrives. The profile can then only
  // come from a second request.
  const release = server.control.holdRequests('GET /v1/profiles/host-1$')
  server.control.failNext('GET /v1/profiles/host-1$', 404)
  const store = await start()
  release()
  await waitFor(() => expect(profilesMeSelector(store.getState())?.SSOid).toBe('host-1'))
})

test('a session that can not be read is dropped, and the app starts signed out', async () => {
  // The JSON breaks off after a key, so parsing throws. restoreSession reports that, removes the
  // entry and goes on with an empty session.
  await secureStore.setItem('corvantiaSession', '{"accessToken":')
  const store = await start()
  expect(selectIsAuthorized(store.getState())).toBe(false)
  expect(await secureStore.getItem('corvantiaSession')).toBeNull()
  expect(failures()).toContain('initialAuthSetupSaga')
})

test('an environment without metros is enough for the start, and is refetched', async () => {
  // Just the first response lacks the metros: the list is empty right after the start, and a later
  // response fills it.
  server.control.responsesWithoutMetros = 1
  const store = await start()
  expect(selectDefaultLocations(store.getState())).toEqual([])
  await waitFor(() => expect(selectDefaultLocations(store.getState())?.length).toBeTruthy())
  expect(failures()).toContain('getEnvRequest')
  await waitFor(() => expect(store.getState().env.isLoadingUserEnvSettings).toBe(false))
})

test('a failing list of settings delays neither the start nor the others, and is refetched', async () => {
  server.control.failNext('/v1/env/activities', 404)
  const store = await start()
  const { env } = store.getState()
  expect(env).toMatchObject({ isLoadingUserEnvSettings: false, bookingActivities: [] })
  expect(env.searchActivities.length).toBeGreaterThan(0)
  await waitFor(() => expect(store.getState().env.bookingActivities).not.toEqual([]))
  // The keywords were requested once, so the refetch covers the list that failed and not the ones
  // that had loaded.
  expect(sent('/v1/env/keywords')).toHaveLength(1)
})

test.each([
  ['works', () => {}],
  ['fails', () => server.control.failNext('/v1/sso/users/logout', 400)],
])('signing out while the server %s leaves nothing of the user', async (_name, prepare) => {
  await server.signIn()
  const store = await start()
  await waitFor(() => expect(profilesMeSelector(store.getState())).toBeTruthy())
  // The profile has the language of the phone, so the settings were not refetched.
  expect(sent('/v1/env/keywords')).toHaveLength(1)
  // Called after the start, so that the failure meets the sign-out and nothing before it.
  prepare()
  store.dispatch(logoutRequest())
  await waitFor(() => expect(selectIsAuthorized(store.getState())).toBe(false))
  expect(ssoIdSelector(store.getState())).toBe('')
  expect(profilesMeSelector(store.getState())).toBeUndefined()
  expect((await EncryptedSession.get()).accessToken).toBeNull()
  // The event still names the user although the store's id is already empty, so the id has to be
  // read before the state is cleared.
  expect(events('account logout')[0].properties?.ssoid).toBe('guest-1')
  expect(events('notification request submitted')).toHaveLength(1)
})

// The columns are the token's lifetime, whether the server rejects the renewal, the user expected
// afterwards, and whether a renewal is requested. With 60 days left nothing is sent; 4 days count
// as expiring soon, so refreshSaga asks for a new token.
test.each([
  ['a fresh token is kept', 60 * day, false, 'guest-1', false],
  ['an old token is renewed', 4 * day, false, 'guest-1', true],
  ['a rejected renewal signs out', 4 * day, true, '', true],
])('at the start %s', async (_name, lifetime, isRejected, ssoId, isRequested) => {
  await server.signIn()
  await setAccessTokenExpirationDate(lifetime)
  const store = await start()
  server.control.rejectRefresh = isRejected
  store.dispatch(refreshUser())
  // refreshSaga sets this in its finally block, so the wait ends for a kept, a renewed and a
  // rejected token alike.
  await waitFor(() => expect(store.getState().auth.tokenResolved).toBe(true))
  expect(ssoIdSelector(store.getState())).toBe(ssoId)
  expect(selectIsAuthorized(store.getState())).toBe(!isRejected)
  expect(sent('/v1/sso/authorize').length > 0).toBe(isRequested)
})

// Five of the texts are valid JSON of a wrong shape, and the last can't be parsed. Readers of
// stored values have to cope with both.
test.each(['null', '"text"', '3', '[null, {}]', '{"title":{},"dates":4}', '{'])(
  'the app starts with %s under every stored key',
  async (text) => {
    const kept = ['savedLocation', 'recentSearch', 'savedActivityId', 'recentlyViewedListings']
    for (const key of kept) await plainStore.setItem(key, text)
    for (const key of ['rwgToken', 'authorizationMethods']) await secureStore.setItem(key, text)
    const { landing, search } = (await start()).getState()
    expect(landing.holdLoaderForInitialListings).toBe(false)
    expect(typeof search.filter.location).toBe('string')
    expect(reports.errors).toEqual([])
    // beforeEach removes only savedLocation of these keys, so the others would reach the next
    // test.
    for (const key of kept) await plainStore.removeItem(key)
  },
)
