/*
 * Runs the account's workers in a store against a test server, and judges them by the state,
 * toasts and stored data they leave. Most tests sign in with `signedInAs`, dispatch an action,
 * wait for its outcome with `waitFor` and then assert. `server.control` makes requests fail, holds
 * them or loses their responses, which stages overlaps and doubtful outcomes. It has to be set
 * before the dispatch it is meant for, and held requests are released within the same test.
 */
import { waitFor } from '@testing-library/dom'
import { ToastSubject$ } from 'app/components/toasts/toast'
import { getDeviceLocale } from 'app/i18n/localized'
import { saveAppLocale } from 'app/i18n/saveAppLocale'
import { startExperiments } from 'app/platform/experiments/experimentsService'
import { logOutOfHelpDesk } from 'app/platform/helpDesk/helpDesk'
import { AddNewCreditCardSubject$ } from 'app/records/cards/AddNewCreditCardSubject'
import {
  selectLastSelectedCard,
  selectProfileCreditCards,
  selectTotalCredits,
  addNewCreditCardRequest,
} from 'app/records/cards/cardsSlice'
import { cardsWatchers } from 'app/records/cards/cardsState'
// Preloaded: loading it during a test would delay what the test waits for.
import 'app/components/phone/phoneNumbers'
import {
  selectHaveSpacesFailed,
  selectAreSpacesStale,
  selectMyListings,
  selectShowCalendarTab,
  getProfileListingsRequest,
  getProfileSpacesRequest,
} from 'app/records/spaces/spacesSlice'
import { spacesWatchers } from 'app/records/spaces/spacesState'
import { authSelector } from 'app/screens/Auth/authSelectors'
import { setSession } from 'app/screens/Auth/authSlice'
import { referralsWatchers, termsWatchers } from 'app/screens/Auth/authState'
import { generateRwgToken, retrieveRwgToken, setRwgTokenToStorage } from 'app/screens/Auth/rwgToken'
import { updateAppLocale } from 'app/screens/Auth/updateAppLocale'
import { startTestServer } from 'app/services/startTestServer'
import {
  profilesMeSelector,
  selectPushPermissions,
  selectTransactProblem,
} from 'app/session/profileSelectors'
import {
  getProfileRequest,
  getProfileSuccess,
  getProfileTransactSuccess,
  setPushPermissions,
  updateProfileRequest,
} from 'app/session/profilesSlice'
import { ReviewDoneSubject$ } from 'app/session/ReviewDoneSubject'
import { selectIsVerificationLoading } from 'app/session/userSelectors'
import { postContextToState, verifyProfileCode } from 'app/session/userSlice'
import { startTestStore } from 'app/store/startTestStore'
import { forAllTests } from 'server/forAllTests'
import { languageWatchers, profileWatchers, verificationWatchers } from './accountState'
import { setPreferredLangRequest } from './languageSlice'
import { selectAreSpacesCounted } from './mySpaces'
import { selectIsReviewLoading, getProfileReviews, submitProfileReview } from './reviewsSlice'

const server = forAllTests(startTestServer)
beforeAll(() => startExperiments('', { userID: '' }, 'staging'))
// The locale lives outside the store, so a new store doesn't reset it: a test that ends in `de-DE`
// would hand German to the next one.
afterEach(() => saveAppLocale('en-US'))

/** A store in which the user is signed in, with the account's workers running. */
async function signedInAs(userId: string) {
  const session = await server.signIn(userId)
  const store = startTestStore([
    ...profileWatchers,
    ...cardsWatchers,
    ...spacesWatchers,
    ...referralsWatchers,
    ...termsWatchers,
    ...verificationWatchers,
    ...languageWatchers,
  ])
  store.dispatch(setSession(session))
  store.dispatch(postContextToState({ credentials: { ssoId: userId } }))
  store.dispatch(getProfileRequest({ ssoId: userId }))
  const me = () => profilesMeSelector(store.getState())
  // Waits for the own profile, so that a test can use `me()` at once. Other data, such as the
  // spaces, may still be loading, and tests that need it wait for it themselves.
  await waitFor(() => expect(me()?.SSOid).toBe(userId))
  return { store, me }
}

test('a signed-in host has cards, credits and spaces, and a stored partner token is sent', async () => {
  // Stored before the sign-in, because the sign-in is what uses it up: afterwards the storage
  // holds no token.
  await setRwgTokenToStorage(generateRwgToken('partner'))
  const { store } = await signedInAs('host-1')
  expect(authSelector(store.getState()).isAuthorized).toBe(true)
  // Cards and credits need no wait, as they are in the state by the time the profile is. The
  // calendar tab depends on the spaces, which may come later.
  expect(selectProfileCreditCards(store.getState())).toHaveLength(1)
  expect(selectTotalCredits(store.getState())).toBe(25)
  expect(await retrieveRwgToken()).toBeNull()
  await waitFor(() => expect(selectShowCalendarTab(store.getState())).toBe(true))
})

test('spaces are counted only once they have loaded, also after a failed load', async () => {
  // Set before the sign-in, so that the first request for the spaces is the one that fails,
  // whichever action sends it.
  server.control.failNext('/v1/spaces/owner', 400)
  const { store } = await signedInAs('host-1')
  const { dispatch, getState } = store
  const areCounted = () => selectAreSpacesCounted(getState())
  dispatch(getProfileListingsRequest({ ssoId: 'host-1' }))
  await waitFor(() => expect(selectHaveSpacesFailed(getState())).toBe(true))
  await waitFor(() => expect(selectMyListings(getState()).length).toBeGreaterThan(0))
  dispatch(getProfileSpacesRequest())
  // Read in the same tick as the dispatch, before a response can arrive. The listings are already
  // there at this point, but they alone must not make the count valid.
  expect(areCounted()).toBe(false)
  await waitFor(() => expect(areCounted()).toBe(true))
})

// The flag is both what the request is told and what `selectAreSpacesStale` should return after
// the failure: old spaces remain good if nothing has changed, and are stale if something has.
test.each([
  ['unchanged', false],
  ['changed', true],
])('%s spaces that fail to refetch lack a change: %s', async (_case, haveChanged) => {
  const { dispatch, getState } = (await signedInAs('host-1')).store
  // The spaces have to load once first, or the failure set below could hit that load instead of
  // the refetch.
  await waitFor(() => expect(selectShowCalendarTab(getState())).toBe(true))
  server.control.failNext('/v1/spaces/owner', 400)
  dispatch(getProfileSpacesRequest({ haveChanged }))
  await waitFor(() => expect(selectHaveSpacesFailed(getState())).toBe(true))
  expect(selectAreSpacesStale(getState())).toBe(haveChanged)
})

test("another user's profile is stored beside the own one", async () => {
  const { store, me } = await signedInAs('guest-1')
  store.dispatch(getProfileRequest({ ssoId: 'host-2' }))
  await waitFor(() => expect(store.getState().profiles.profiles['host-2']).toBeTruthy())
  expect(me()?.SSOid).toBe('guest-1')
})

test('only the right code confirms a phone', async () => {
  const { store, me } = await signedInAs('guest-2')
  const check = (code: string) =>
    store.dispatch(
      verifyProfileCode({
        method: 'phone',
        code,
        updateProfile: true,
        showErrorMessage: true,
        askedBy: 'phone',
      }),
    )
  check('0000')
  // The server refuses this code, which counts as a failure and leaves a message under the method,
  // `phone`.
  await waitFor(() => expect(store.getState().user.verifyCodeFailCounter).toBe(1))
  expect(store.getState().user.verifyProfileCodeCheckResponse.phone?.errorMessage).toBe(
    'Wrong code',
  )
  expect(me()?.phone_verified).toBe(false)

  const toasts: unknown[] = []
  const stop = ToastSubject$.subscribe((toast) => toasts.push(toast?.content))
  // A 500 says nothing about the code: the right one, 1234, ends in a toast here and is accepted
  // when it is sent again below.
  server.control.failNext('/v1/profiles/me/phone/verify', 500)
  check('1234')
  // Also keeps the checks apart: they run under `takeLatest`, so sending the next one earlier
  // would cancel this one before its toast.
  await waitFor(() => expect(toasts).toHaveLength(1))
  stop()
  // Holding this request stretches the time between the confirmed phone and the end of the worker,
  // so that the lock in between can be observed.
  const releaseResponses = server.control.holdRequests('/v1/profiles/guest-2/status/transact')
  check('1234')
  await waitFor(() => expect(me()?.phone_verified).toBe(true))
  // The form stays locked until the screen goes on, so that the code isn't sent twice.
  const isLocked = () => selectIsVerificationLoading(store.getState())
  expect(isLocked()).toBe(true)
  releaseResponses()
  await waitFor(() => expect(isLocked()).toBe(false))

  // That the phone is verified says nothing about another code, whether its response arrives or is lost.
  for (const fail of [
    () => {},
    () => server.control.failNext('/v1/profiles/me/phone/verify', 500),
  ]) {
    fail()
    // The phone is verified by now, so a worker that took `phone_verified` as the answer to a lost
    // response would report success for this wrong code.
    check('0000')
    const failures = () => store.getState().user.verifyCodeFailCounter
    // Earlier failures are still in the counter, so only the step by one is checked. It can be
    // read after the dispatch, because no response arrives before this synchronous code ends.
    const before = failures()
    await waitFor(() => expect(failures()).toBe(before + 1))
  }
})

test('notification settings that fail to save show an error and are reverted, also after a refetch', async () => {
  const { store, me } = await signedInAs('guest-1')
  const choice = () => selectPushPermissions(store.getState())
  const before = choice()
  const toasts: unknown[] = []
  const stop = ToastSubject$.subscribe((toast) => toasts.push(toast?.type))
  server.control.failNext('/v1/profiles/guest-1', 400, 3)
  const chosen = { alerts: true, inspire: true, transactional: true }
  store.dispatch(setPushPermissions(chosen))
  // Stands for a profile that arrives during the save. It carries the old settings, since `me()`
  // is the profile from before. The choice must survive it, and the later revert must still lead
  // back to `before`.
  store.dispatch(getProfileSuccess({ data: { me: me()! }, message: '' }))
  expect(choice()).toEqual(chosen)
  await waitFor(() => expect(choice()).toEqual(before))
  expect(toasts).toEqual(['danger'])
  stop()
  // Clears failures that may be left over, so that they don't hit the requests of the next test.
  server.control.reset()
})

test('a new language applies at once, and is saved in the profile or reverted', async () => {
  const { store } = await signedInAs('guest-1')
  const language = () => store.getState().language
  // The method and the closing `$` narrow the match to the save itself, leaving reads and longer
  // paths such as `/v1/profiles/me/phone/verify` alone.
  server.control.failNext('PUT /v1/profiles/me$', 400)
  store.dispatch(setPreferredLangRequest('de-DE'))
  await waitFor(() => expect(language().errorMessage).toBeTruthy())
  // The language is held twice, in the store and as the app's locale, and the revert has to undo
  // both.
  expect([language().preferredLang, getDeviceLocale()]).toEqual(['en-US', 'en-US'])
  server.control.reset()

  store.dispatch(setPreferredLangRequest('fr-FR'))
  // No wait here: the locale has to change with the dispatch, before the server has answered.
  expect(getDeviceLocale()).toBe('fr-FR')
  await waitFor(() => expect(store.getState().language.isLanguageFetched).toBe(true))
  const kept = () => server.state.profiles.get('guest-1')?.preferred_locale
  expect(kept()).toBe('fr-FR')

  saveAppLocale('es-ES')
  store.dispatch(updateAppLocale())
  // The locale is now `es-ES`, but the profile has a chosen language, `fr-FR`, which must stay.
  // Nothing signals that a save did not happen, so the test allows some time for one.
  await new Promise((resolve) => setTimeout(resolve, 100))
  expect(kept()).toBe('fr-FR')
})

test('a changed profile is saved; a name of one letter is not sent', async () => {
  const { store, me } = await signedInAs('guest-1')
  // Three cases in one save: `M` is too short and is left out, so the name stays Maya; the
  // profession is sent as it is; `GB` ends up in the profile as `gb`.
  const changes = { firstName: 'M', profession: 'Painter', phoneCountry: 'GB' }
  store.dispatch(updateProfileRequest(changes))
  await waitFor(() => expect(me()?.profession).toBe('Painter'))
  expect(me()).toMatchObject({ first_name: 'Maya', phone_country: 'gb' })
})

test('saving the profile refetches what keeps the user from booking, without waiting for the help desk', async () => {
  const { store } = await signedInAs('guest-1')
  await logOutOfHelpDesk()
  // Stalls the help desk's part of the save. It is released only after the check, so the refetch
  // can't have waited for it.
  const releaseResponses = server.control.holdRequests('GET /v1/profiles/me$')
  // Put in by hand, so that the empty list expected below can only come from a refetch.
  store.dispatch(getProfileTransactSuccess({ data: ['Last Name'], message: '' }))
  store.dispatch(updateProfileRequest({ profession: 'Painter' }))
  // Before the request for the help desk times out.
  const isRefetched = () => expect(selectTransactProblem(store.getState())).toEqual([])
  await waitFor(isRefetched, { timeout: 20_000 })
  releaseResponses()
})

test('what the user changes while the profile is loading is not overwritten by the response', async () => {
  const { store, me } = await signedInAs('guest-2')
  const read = () => store.getState()
  // The sign-in has asked for the cards too. Without the reset, the count below could include that
  // request and not just the one of the new load.
  server.control.reset()
  const releaseResponses = server.control.holdRequests('/v2/payments/users/me/cards')
  store.dispatch(getProfileRequest({ ssoId: 'guest-2' }))
  // From here on the load is under way and stuck at the cards, so the three changes below fall in
  // the middle of it.
  await waitFor(() => expect(server.control.received('/v2/payments')).toHaveLength(1))

  store.dispatch(updateProfileRequest({ profession: 'Sculptor' }))
  await waitFor(() => expect(me()?.profession).toBe('Sculptor'))
  const chosen = { alerts: true, inspire: true, transactional: false }
  store.dispatch(setPushPermissions(chosen))
  // Each change is awaited until it is saved. The load then ends last, which is when an outdated
  // response could overwrite them.
  await waitFor(() => expect(read().profiles.arePermissionsSending).toBe(false))
  store.dispatch(setPreferredLangRequest('de-DE'))
  await waitFor(() => expect(read().language.isLanguageFetched).toBe(true))
  releaseResponses()
  await waitFor(() => expect(read().profiles.isProfileLoading).toBe(false))
  expect(me()?.profession).toBe('Sculptor')
  expect(selectPushPermissions(read())).toEqual(chosen)
  expect(getDeviceLocale()).toBe('de-DE')
})

test('the profile loads even if the payment service does not respond', async () => {
  const { store } = await signedInAs('guest-1')
  const isLoading = () => store.getState().profiles.isProfileLoading
  const releaseResponses = server.control.holdRequests('/v2/payments/users/me/cards')
  store.dispatch(getProfileRequest({ ssoId: 'guest-1' }))
  // Proves that a load has begun. The flag is false before the request as well, so the wait below
  // could otherwise pass without any load.
  expect(isLoading()).toBe(true)
  // The cards are still held when this passes, so the load has gone on without them.
  await waitFor(() => expect(isLoading()).toBe(false))
  releaseResponses()
})

test('a profile that loads while a new language is being saved does not revert it', async () => {
  const { store } = await signedInAs('guest-2')
  const read = () => store.getState()
  const releaseResponses = server.control.holdRequests('PUT /v1/profiles/me$')
  store.dispatch(setPreferredLangRequest('fr-FR'))
  // Only the save is held, so this load brings the profile as the server still has it, without
  // `fr-FR`.
  store.dispatch(getProfileRequest({ ssoId: 'guest-2' }))
  expect(read().profiles.isProfileLoading).toBe(true)
  await waitFor(() => expect(read().profiles.isProfileLoading).toBe(false))
  expect(getDeviceLocale()).toBe('fr-FR')
  releaseResponses()
  await waitFor(() => expect(read().language.isLanguageFetched).toBe(true))
  // Checked again because the end of the save is a second moment at which the old locale could
  // return.
  expect(getDeviceLocale()).toBe('fr-FR')
})

test('a card is saved once, and selected, although the response was lost', async () => {
  const { store } = await signedInAs('guest-1')
  const saved = () => selectProfileCreditCards(store.getState()).map(({ last4 }) => last4)
  const outcomes: boolean[] = []
  const stop = AddNewCreditCardSubject$.subscribe(({ success }) => void outcomes.push(success))
  // The server stores the card but the client sees no answer, so the worker has to find out
  // whether the save succeeded.
  server.control.dropResponses('POST /v2/payments/users/me/cards')
  // A card is recognised by its last digits, and another one with the same digits exists already.
  store.dispatch(addNewCreditCardRequest({ cardToken: 'token-4242' }))
  await waitFor(() => expect(outcomes).toEqual([true]))
  // One card was there before. Three would mean that the new one was sent and stored again, and a
  // single one that it was mistaken for the old.
  expect(saved()).toEqual(['4242', '4242'])
  // The digits can't tell the two cards apart, so the selected one is recognised by its id.
  expect(selectLastSelectedCard(store.getState())?.id).toMatch(/-2-4242$/)
  expect(server.state.cards.get('guest-1')).toHaveLength(2)
  stop()
})

test('the review flow opens the next review, restarts while one is pending, and stays after an error', async () => {
  const { store } = await signedInAs('guest-3')
  const reviews = () => store.getState().reviews.profileReviews['guest-3'] ?? []
  store.dispatch(getProfileReviews({ reviewType: 'user' }))
  await waitFor(() => expect(reviews().length).toBeGreaterThan(0))
  const steps: string[] = []
  const stop = ReviewDoneSubject$.subscribe(({ goTo }) => void steps.push(goTo))
  // Each submit claims to be the last review, so the next step has to follow from what is still
  // pending: `first` while reviews remain, `end` after the last.
  const submit = (review_id: string) =>
    store.dispatch(
      submitProfileReview({
        review_id,
        review_text: 'Lovely',
        stars: 5,
        would_you_book_again: true,
        isLastReview: true,
        askedBy: 'review',
      }),
    )
  const isBusy = () => selectIsReviewLoading(store.getState())

  const path = `/v1/reviews/${reviews()[0]._id}`
  server.control.failNext(path)
  submit(reviews()[0]._id)
  await waitFor(() => expect(isBusy()).toBe(false))
  // This failure, unlike the lost response below, means that the review was not stored, so the
  // flow must not move on.
  expect(steps).toEqual([])

  // The server stores it, but the response is lost.
  server.control.rewrite(path, () => {
    throw new Error('Lost')
  })
  // The list is read once, so the loop covers all the reviews even if a submitted one leaves the
  // state. Each is awaited before the next is sent.
  for (const { _id } of reviews()) {
    submit(_id)
    await waitFor(() => expect(isBusy()).toBe(false))
  }
  // How many times `first` occurs depends on the number of reviews, so it is filtered out. What
  // remains must be exactly one `end`.
  expect(steps.filter((step) => step !== 'first')).toEqual(['end'])
  stop()
})
