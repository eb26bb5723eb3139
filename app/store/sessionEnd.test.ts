/*
 * Runs the whole store against a test server and checks what happens to a user's data, requests
 * and stored tokens when the session ends. Most tests sign a guest in, start the app, put
 * something in flight with the server's controls, end the session and then compare the store, the
 * browser's storage and the server. The server, the running app, the browser's storage and the
 * reports are shared, so the hooks clear or cancel what a test leaves. A test that restarts the
 * app cancels the first run itself, because only the latest one is remembered.
 */
import { waitFor } from '@testing-library/dom'
import { connectAnalytics } from 'app/analytics/connectAnalytics'
import { getAnonymousId, segmentClient } from 'app/analytics/segmentClient'
import { startExperiments } from 'app/platform/experiments/experimentsService'
import { clearReports, reports } from 'app/platform/reports/reports'
import { markSignedOut } from 'app/platform/storage/signOutMarks'
import { showDialog } from 'app/platform/views/dialog'
import {
  changeListing,
  getAllBoardsRequest,
  getListingBoardsRequest,
  submitListingInBoardsRequest,
  toggleSelectedBoard,
} from 'app/records/boards/allBoardsSlice'
import { getBoardRequest } from 'app/records/boards/boardSlice'
import { selectBoard } from 'app/records/boards/boardsSelectors'
import { getActiveBookingRequest, getBookingListsRequest } from 'app/records/bookings/bookingsSlice'
import { getCreditCardsRequest } from 'app/records/cards/cardsSlice'
import { changeEmail, changePassword, logoutRequest } from 'app/screens/Auth/authSlice'
import { changeFirstName } from 'app/screens/Auth/authStepperSlice'
import { signInWithCorvantiaRequest } from 'app/screens/Auth/signInSlice'
import { getMessageThreads, getUnreadCount } from 'app/screens/Messages/messagesSlice'
import { apiClients } from 'app/services/server/apiClients'
import { delaySignOut } from 'app/services/server/pendingWrites'
import { postRequest } from 'app/services/server/request'
import { isSignOutPending, stopPendingSignOut } from 'app/services/session/pendingSignOut'
import { bearer, EncryptedSession } from 'app/services/session/session'
import { readTokensToRevoke } from 'app/services/session/tokensToRevoke'
import { startTestServer } from 'app/services/startTestServer'
import { recordOpened } from 'app/services/state/keptById'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { getProfileRequest, updateProfileRequest } from 'app/session/profilesSlice'
import { ssoIdSelector } from 'app/session/userSelectors'
import { forAllTests } from 'server/forAllTests'
import { configureStore } from './configureStore'

const server = forAllTests(startTestServer)
/**
 * Kept outside the tests so that the hook can stop the app even if a test fails halfway.
 */
let running: ReturnType<typeof configureStore> | undefined
beforeAll(() => startExperiments('', { userID: '' }, 'staging'))
// Several tests search the whole storage or all reports for the user's id, and would find what an
// earlier test left there.
beforeEach(async () => {
  await EncryptedSession.remove()
  window.localStorage.clear()
  clearReports()
})
afterEach(() => running?.task.cancel())

/** Starts the app with Maya signed in and her profile loaded. */
async function startAsMaya() {
  // The sign-in comes before the store is created, so the app finds a stored session at its start,
  // without the sign-in form.
  await server.signIn('guest-1')
  running = configureStore()
  const { store } = running
  await waitFor(() => expect(store.getState().auth.isSagaReady).toBe(true))
  // Waiting for the profile matters: a check that the name is gone proves something only if it was
  // there.
  await waitFor(() => expect(profilesMeSelector(store.getState())?.first_name).toBe('Maya'))
  return store
}
/** The actions that load a user's own records. */
const loads = () => [
  getProfileRequest({ ssoId: 'guest-1' }),
  getCreditCardsRequest(),
  getAllBoardsRequest(),
  getListingBoardsRequest(undefined),
  recordOpened({ externalId: server.state.boards[0].external_id }),
  getBoardRequest({ externalId: server.state.boards[0].external_id }),
  getBookingListsRequest({ upcoming: true, offset: 0, limit: 10 }),
  recordOpened({ bookingId: server.state.bookings[0].id }),
  getActiveBookingRequest({ bookingId: server.state.bookings[0].id }),
  getMessageThreads({ type: 'not_requested' }),
  getUnreadCount(),
]

/**
 * Waits in real time, for checks that something does not happen, which `waitFor` can't show.
 */
const later = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms))

/**
 * The ways in which a session can end. The keys complete the test titles, and `signOutWhileSaving`
 * uses two of the entries as well.
 */
const ends: Record<string, (store: Awaited<ReturnType<typeof startAsMaya>>) => unknown> = {
  'signs out': (store) => store.dispatch(logoutRequest()),
  'cannot renew the session': async () => {
    // The 503 makes the client renew its session, and the rejected renewal is what ends it. The
    // request's own error is expected and ignored.
    server.control.rejectRefresh = true
    server.control.failNext('/v1/profiles/host-2', 503)
    await apiClients.corvantiaAuthApi.get('/v1/profiles/host-2').catch(() => {})
  },
  'signs out in another tab': () => {
    markSignedOut('guest-1')
    // Browsers send this event only to the other tabs, so the test has to dispatch it to play the
    // tab that receives it.
    window.dispatchEvent(new Event('storage'))
  },
  'is replaced by another user': () => server.signIn('host-1'),
}

test.each(Object.entries(ends))('nothing is left of a user who %s', async (_name, end) => {
  const store = await startAsMaya()
  // The first round fills the state, and the second one below is still unanswered when the session
  // ends.
  for (const load of loads()) store.dispatch(load)
  await waitFor(() =>
    expect(selectBoard(store.getState(), server.state.boards[0].external_id)).toBeTruthy(),
  )
  // Adds a name that was typed and not loaded, so that form state is covered too.
  store.dispatch(changeFirstName('Maya'))
  // These two slices are partly kept at the end of a session, so their values are compared with
  // the later ones.
  const { env, user } = store.getState()
  await waitFor(() => expect(reports.crashUser?.ssoId).toBe('guest-1'))
  const anonymousId = getAnonymousId()

  // Answers take 300 ms and the session ends after about 50 ms, so they arrive too late for their
  // user. The 700 ms below leave time for a late answer to reach the store if it were not dropped.
  server.control.delay('/v1', 300)
  server.control.delay('/v2', 300)
  for (const load of loads()) store.dispatch(load)
  const dialog = showDialog('Delete your account?', '', [{ text: 'Cancel' }, { text: 'Delete' }])
  await later(50)
  await end(store)
  // Compares with the old id and not with null, because in one case another user takes over at
  // once.
  await waitFor(() => expect(ssoIdSelector(store.getState())).not.toBe('guest-1'))
  await later(700)

  // The cache is left out because the root reducer carries that slice over unchanged when a
  // session ends.
  const { corvantiaApi: _cache, ...state } = store.getState()
  // Searching the serialized state covers slices that are added later without a change here.
  expect(JSON.stringify(state)).not.toMatch(/guest-1|Maya|4242|Okafor/)
  expect(JSON.stringify([reports.crashUser, reports.breadcrumbs])).not.toContain('guest-1')
  expect(getAnonymousId()).not.toBe(anonymousId)
  expect(state.boards.allBoards.boards).toEqual([])
  expect(state.bookingRecords).toEqual({})
  expect(state.env.env).toEqual(env.env)
  expect(state.user.getLocation).toEqual(user.getLocation)
  // The dialog was opened for the previous user. It has to close without a choice, so neither
  // button counts as pressed.
  expect(await dialog).toBeUndefined()
  // The home screen loads again, as for a new guest.
  const newHome = () => Object.keys(store.getState().landing.newUserListings)
  await waitFor(() => expect(newHome()).toHaveLength(3))
})

test.each(['quick', 'slow'])(
  'a %s save that is pending at the sign-out is stored',
  async (speed) => {
    const store = await startAsMaya()
    // Returns the function that lets the held request through. The quick case calls it twice, and
    // the second call has nothing left to release.
    const save = server.control.holdRequests('PUT /v1/profiles/me$')
    // The name of the case is also the saved value, so the last check can't pass on the value of
    // the other case.
    store.dispatch(updateProfileRequest({ profession: speed }))
    const isSaving = () => server.control.requests.some(({ method }) => method === 'PUT')
    await waitFor(() => expect(isSaving()).toBe(true))
    store.dispatch(logoutRequest())
    if (speed === 'quick') save()
    // In the slow case the save is still held here, so the app signs out locally before the save
    // has finished. The server's logout comes later, and the stored profession shows that the save
    // was still accepted.
    await waitFor(() => expect(store.getState().auth.isAuthorized).toBe(false))
    await later(100)
    save()
    const logouts = () => server.control.received('/v1/sso/users/logout')
    await waitFor(() => expect(logouts()).toHaveLength(1))
    expect(server.state.profiles.get('guest-1')?.profession).toBe(speed)
  },
)

/** Signs out while something is still being saved, and returns the function that finishes that. */
async function signOutWhileSaving(
  store: Awaited<ReturnType<typeof startAsMaya>>,
  signOut = ends['signs out'],
) {
  // The promise runs its callback at once, so `finish` is already the real resolver when it is
  // returned.
  let finish = () => {}
  void delaySignOut(new Promise<void>((resolve) => (finish = resolve)))
  // The save has to be registered first, or the sign-out would find nothing to wait for.
  signOut(store)
  await waitFor(() => expect(isSignOutPending()).toBe(true))
  return finish
}

/**
 * Only one request fails, so the client's next attempt succeeds with the renewed session. If the
 * renewal is refused, this rejects.
 */
const renewSession = async () => {
  server.control.failNext('/v1/profiles/host-2', 503)
  await apiClients.corvantiaAuthApi.get('/v1/profiles/host-2')
}

// The last column is the user who should be signed in afterwards. For example, if host-1 signs in
// while guest-1's sign-out waits, guest-1's token has to disappear from the server while host-1
// stays authorized.
test.each<[string, () => unknown, string | null]>([
  ['another user signs in', () => server.signIn('host-1'), 'host-1'],
  ['the same user signs in again', () => server.signIn('guest-1'), 'guest-1'],
  ['the session is renewed', renewSession, null],
  [
    'the server revokes the session',
    async () => {
      // Both kinds of token go, so neither the request nor a renewal can succeed.
      server.state.accessTokens.clear()
      server.state.refreshTokens.clear()
      await renewSession().catch(() => {})
      // Nothing more can be saved.
      await waitFor(() => expect(running?.store.getState().auth.isAuthorized).toBe(false))
    },
    null,
  ],
])('a sign-out that waits ends only its own session if %s', async (_name, interfere, nextUser) => {
  const store = await startAsMaya()
  // Read before the interference, which may replace the stored session.
  const { accessToken } = await EncryptedSession.get()
  const finish = await signOutWhileSaving(store)
  await interfere()
  finish()
  await waitFor(() => expect(server.state.accessTokens.has(accessToken ?? '')).toBe(false))
  await waitFor(() => expect(store.getState().auth.isAuthorized).toBe(Boolean(nextUser)))
  expect((await EncryptedSession.get()).ssoid).toBe(nextUser)
  expect(store.getState().auth.isLoggingOut).toBe(false)
})

test('the sign-out of the next user does not wait for what the previous one still saves', async () => {
  const store = await startAsMaya()
  // The returned function is dropped on purpose: the first user's save stays pending until the
  // test ends.
  await signOutWhileSaving(store)
  await server.signIn('host-1')
  await waitFor(() => expect(ssoIdSelector(store.getState())).toBe('host-1'))
  // The previous sign-out ends within its polling interval.
  await later(100)
  store.dispatch(logoutRequest())
  // Before a sign-out stops waiting for what is never saved.
  const isSignedOut = () => expect(store.getState().auth.isAuthorized).toBe(false)
  await waitFor(isSignedOut, { timeout: 20_000 })
})

test('a sign-out that waits holds if the app is closed, and ends on the server at the next start', async () => {
  const store = await startAsMaya()
  // A key with the user's id, to show that the next start also finishes the clean-up of the
  // storage.
  window.localStorage.setItem('nux:guest-1:tip', '"true"')
  const finish = await signOutWhileSaving(store)
  // The renewal issues another token while the sign-out waits. The check for an empty token list
  // below therefore covers the old and the new one.
  await renewSession()
  running?.task.cancel()
  // The next start knows only what is stored.
  stopPendingSignOut()
  // Comes after the pending sign-out was stopped, so the closed app can't complete it and the next
  // start has to.
  finish()
  clearReports()
  running = configureStore()
  const { getState } = running.store
  await waitFor(() => expect(getState().auth.isSagaReady).toBe(true))
  expect(getState().auth.isAuthorized).toBe(false)
  await waitFor(() => expect(server.state.accessTokens.size).toBe(0))
  expect(JSON.stringify({ ...window.localStorage })).not.toContain('guest-1')
})

test.each([null, 'host-1'])(
  'a tab goes on saving while the one waits in which the user has signed out, and then has the user %s',
  async (nextUser) => {
    // The other tab holds the lock.
    Object.assign(navigator, { locks: { request: () => new Promise(() => {}) } })
    try {
      const store = await startAsMaya()
      const finish = await signOutWhileSaving(store, ends['signs out in another tab'])
      // The user has signed out elsewhere, but this tab keeps its session until its save is done.
      expect((await EncryptedSession.get()).ssoid).toBe('guest-1')
      expect(store.getState().auth.isAuthorized).toBe(true)
      const { accessToken } = await EncryptedSession.get()
      if (nextUser) await server.signIn(nextUser)
      finish()
      await later(200)
      await waitFor(() => expect(store.getState().auth.isAuthorized).toBe(Boolean(nextUser)))
      expect((await EncryptedSession.get()).ssoid).toBe(nextUser)
      expect(JSON.stringify({ ...window.sessionStorage })).not.toContain(accessToken)
    } finally {
      // The stub's promise never settles, so a later test that asks for a lock would hang if it
      // stayed on the shared navigator.
      Reflect.deleteProperty(navigator, 'locks')
    }
  },
)

test('a removal that can still be undone at the sign-out is carried out', async () => {
  const store = await startAsMaya()
  const boards = () => store.getState().boards.allBoards
  store.dispatch(getListingBoardsRequest())
  await waitFor(() => expect(boards().allFavBoards).not.toEqual([]))
  const [{ id, listingId, boardId }] = boards().allFavBoards
  const listing = { id: listingId ?? '', imageId: null, name: '' }
  store.dispatch(changeListing({ listing, origin: null }))
  // The listing is already on this board, so toggling deselects it and submitting asks for a
  // removal.
  store.dispatch(toggleSelectedBoard(boardId ?? ''))
  store.dispatch(submitListingInBoardsRequest())
  await waitFor(() => expect(boards().pendingRemovals).toMatchObject([{ id }]))
  const isThere = () => server.state.attachments.some(({ _id }) => _id === id)
  // The removal is so far only pending in the store, and the server still has the attachment.
  expect(isThere()).toBe(true)
  store.dispatch(logoutRequest())
  await waitFor(() => expect(store.getState().auth.isAuthorized).toBe(false))
  // Checked without waiting: the removal has to be complete by the time the user counts as signed
  // out.
  expect(isThere()).toBe(false)
})

test('a request of one user is not retried with the session of the next', async () => {
  await server.signIn('guest-1')
  // Two failures, one for each of the two clients below. Holding the requests lets the next user
  // sign in before the 503 arrives.
  server.control.failNext('/v1/projects', 503, 2)
  const release = server.control.holdRequests('/v1/projects')
  const failures = [
    postRequest({ endpoint: '/v1/projects', data: {}, options: { retryDelay: 1 } }),
    apiClients.corvantiaAuthApi.post('/v1/projects', {}),
  ].map((request) => request.catch((error) => error.response.status))
  await waitFor(() => expect(server.control.received('/v1/projects')).toHaveLength(2))
  await server.signIn('host-1')
  release()
  expect(await Promise.all(failures)).toEqual([503, 503])
  const posts = server.control.received('/v1/projects').filter(({ method }) => method === 'POST')
  // Still two posts, so neither client has tried again under the new session.
  expect(posts).toHaveLength(2)
  expect((await EncryptedSession.get()).ssoid).toBe('host-1')
})

test.each([
  ['silent', () => server.control.holdRequests('/')],
  ['failing', () => server.control.failNext('/', 503, 100)],
])('signing out works with a %s server', async (_name, disturb) => {
  const store = await startAsMaya()
  disturb()
  // Two requests, as from a double tap, must count as one sign-out in the analytics below.
  store.dispatch(logoutRequest())
  store.dispatch(logoutRequest())
  // Before any request times out.
  const isSignedOut = () => expect(store.getState().auth.isAuthorized).toBe(false)
  await waitFor(isSignedOut, { timeout: 20_000 })
  expect((await EncryptedSession.get()).accessToken).toBeNull()
  expect(reports.analytics.filter(({ name }) => name === 'account logout')).toHaveLength(1)
})

test('actions that wait for the start-up are dropped by a sign-out', async () => {
  await server.signIn('guest-1')
  // Without the environment the start-up can't finish, so the user is authorized while the feature
  // watchers are not running yet. The board request falls into that gap.
  server.control.failNext('/v1/env', 503)
  running = configureStore()
  const { store } = running
  await waitFor(() => expect(store.getState().auth.isAuthorized).toBe(true))
  store.dispatch(getBoardRequest({ externalId: 'board-1-shared' }))
  store.dispatch(logoutRequest())
  await waitFor(() => expect(store.getState().auth.isAuthorized).toBe(false))
  await waitFor(() => expect(store.getState().auth.isSagaReady).toBe(true))
  await later(100)
  expect(server.control.received('/v1/projects')).toEqual([])
})

test('stored data of a user is kept after the sign-out, under keys without the user id', async () => {
  const own = { 'recentlyViewedListings-guest-1': '["10000"]', 'nux:guest-1:tip': '"true"' }
  // The id guest-10 begins with guest-1, so a plain text match would take another user's key as
  // well.
  const others = { 'recentlyViewedListings-guest-10': '["10007"]', 'nux:tip': '"true"' }
  const store = await startAsMaya()
  Object.assign(window.localStorage, own, others)
  store.dispatch(logoutRequest())
  const keys = () => Object.keys(window.localStorage)
  await waitFor(() => expect(keys()).not.toContain('nux:guest-1:tip'))
  expect(keys().filter((key) => key.includes('guest-1'))).toEqual([
    'recentlyViewedListings-guest-10',
  ])
  // The same user gets the data back under the original keys.
  await server.signIn('guest-1')
  expect(window.localStorage).toMatchObject({ ...own, ...others })
})

test('an error is reported with the id of its user', async () => {
  const store = await startAsMaya()
  connectAnalytics(store.getState)
  clearReports()
  server.control.failNext('/v1/projects', 400)
  store.dispatch(getAllBoardsRequest())
  const failure = () => reports.analytics.find(({ name }) => name === 'user error')
  await waitFor(() => expect(failure()?.properties?.ssoid).toBe('guest-1'))
})

test('signing in works even if analytics fail', async () => {
  // One call rejects and the other throws at once, so both kinds of failure are covered. Only the
  // login event throws, which lets the error report itself get through.
  jest.spyOn(segmentClient, 'identify').mockRejectedValue(new Error('No analytics'))
  const track = jest.spyOn(segmentClient, 'track').mockImplementation((name) => {
    if (name === 'account login') throw new Error('No analytics')
  })
  running = configureStore()
  const { store } = running
  await waitFor(() => expect(store.getState().auth.isSagaReady).toBe(true))
  store.dispatch(changeEmail('maya@example.com'))
  store.dispatch(changePassword('password'))
  store.dispatch(signInWithCorvantiaRequest())
  await waitFor(() => expect(store.getState().signIn.status).toBe('STATUS_SUCCESS'))
  await waitFor(() => expect(profilesMeSelector(store.getState())?.first_name).toBe('Maya'))
  expect(track).toHaveBeenCalledWith(
    'user error',
    expect.objectContaining({ location: 'signInSaga', detail: 'No analytics' }),
  )
  jest.restoreAllMocks()
})

test('a sign-out that did not reach the server is sent again at the next start', async () => {
  const store = await startAsMaya()
  // Identifies this test's logout requests, and has to be read while the session still exists.
  const { accessToken } = await EncryptedSession.get()
  const path = '/v1/sso/users/logout'
  // The sign-outs of earlier tests may be retried meanwhile.
  const logouts = () =>
    server.control
      .received(path)
      .filter(({ headers }) => headers.authorization === bearer(accessToken ?? ''))
  // The failure has no end, so retries within this run can't succeed either.
  server.control.failNext(path, 503, Infinity)
  store.dispatch(logoutRequest())
  await waitFor(() => expect(logouts()).toHaveLength(1))
  running?.task.cancel()
  expect(JSON.stringify({ ...window.localStorage })).not.toContain('guest-1')

  // Lifts the endless failure before the restart, so that the new run can reach the server.
  server.control.reset()
  running = configureStore()
  await waitFor(() => expect(logouts()).toHaveLength(1))
  // Once the server has accepted the logout, the token must also leave the stored list, or each
  // start would send it again.
  await waitFor(async () => expect(await readTokensToRevoke()).not.toContain(accessToken))
})
