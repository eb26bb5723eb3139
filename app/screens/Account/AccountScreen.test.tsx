/*
 * Runs the account screens inside the navigator and store against a test server, and checks what
 * the user sees, where they end up and which requests were sent. Most tests start from a signed-in
 * host whose profile has loaded; the others prepare a session themselves to reach a profile that
 * is absent or has failed. The server is shared, so tests steer it by holding, failing or counting
 * requests, and reset it where a later step depends on the count. The table at the end needs no
 * screen: it checks the rules that choose the menu's rows.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { PRODUCTION_ENVIRONMENT } from 'app/basics/constants'
import { saveAppLocale } from 'app/i18n/saveAppLocale'
import { CurrentRoute, GoBack, Navigate } from 'app/navigation/navigationService'
import { settings } from 'app/platform/settings/settings'
import { selectHaveEarningsFailed } from 'app/records/cards/cardsSlice'
import { cardsWatchers } from 'app/records/cards/cardsState'
import { spacesWatchers } from 'app/records/spaces/spacesState'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { setSession } from 'app/screens/Auth/authSlice'
import { referralsWatchers, termsWatchers } from 'app/screens/Auth/authState'
import { selectMyReferrals } from 'app/screens/Auth/referralsSlice'
import { EncryptedSession } from 'app/services/session/session'
import { startTestServer } from 'app/services/startTestServer'
import { getEnvRequest } from 'app/session/envSlice'
import { envWatchers } from 'app/session/envWorkers'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { getProfileRequest } from 'app/session/profilesSlice'
import { postContextToState } from 'app/session/userSlice'
import { logoutWatchers } from 'app/store/logoutWorkers'
import { renderNavigator } from 'app/store/renderNavigator'
import { sessionWatchers } from 'app/store/sessionWorkers'
import { forAllTests } from 'server/forAllTests'
import { filterRowItems, getProfileDataRows } from './accountRows'
import { languageWatchers, profileWatchers } from './accountState'

const userWatchers = [
  ...profileWatchers,
  ...cardsWatchers,
  ...spacesWatchers,
  ...referralsWatchers,
  ...termsWatchers,
]

/**
 * One server object serves the whole file, so a language saved by one test would still be in its
 * profile when the next one signs in.
 */
const server = forAllTests(startTestServer)
afterEach(async () => {
  // Otherwise the next test would start in the language that was chosen last.
  server.state.profiles.get('host-1')!.preferred_locale = 'en-US'
  // Saving a language changes both the profile on the server and the app's own texts, so both are
  // put back.
  await saveAppLocale('en-US')
})

/**
 * Signs in the host and returns the store once the profile and the active locales are there. Tests
 * that need a profile still loading or failed can't use it.
 */
async function renderForHost() {
  const session = await server.signIn('host-1')
  const watchers = [envWatchers, sessionWatchers, userWatchers, languageWatchers, logoutWatchers]
  const store = await renderNavigator({ watchers: watchers.flat() })
  const me = () => profilesMeSelector(store.getState())
  await act(async () => {
    store.dispatch(getEnvRequest())
    store.dispatch(setSession(session))
    store.dispatch(postContextToState({ credentials: { ssoId: 'host-1' } }))
    store.dispatch(getProfileRequest({ ssoId: 'host-1' }))
  })
  // The locales matter as much as the profile: the language screen reads its list once when it
  // opens, so opening it earlier would leave it without languages for good.
  await waitFor(() => expect(me()?.is_host && store.getState().env.activeLocales).toBeTruthy())
  return store
}

test('a host sees their spaces, changes the language and signs out, which clears the store', async () => {
  const store = await renderForHost()
  await act(async () => Navigate('TabStack', { screen: 'Account' }))
  await screen.findByText('6 spaces | 6 listings')
  screen.getByTestId('boardsBtn')

  await act(async () => Navigate('LanguageSelectScreen'))
  // The accessible name is the whole title, although the row shows the language and the country as
  // two texts.
  fireEvent.click(screen.getByRole('radio', { name: 'Français France' }))
  fireEvent.click(screen.getByTestId('saveAddBtn'))
  // The button goes home only when the save has ended, so the server's profile can be checked
  // right after this.
  await waitFor(() => expect(CurrentRoute()).toBe('LandingScreen'))
  expect(server.state.profiles.get('host-1')?.preferred_locale).toBe('fr-FR')

  await act(async () => Navigate('TabStack', { screen: 'Account' }))
  const signOut = await screen.findByText('Se déconnecter')
  // The whole app cancels pending requests when the session ends. With these watchers alone they go on.
  // Some begin a moment after the screen has opened.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)))
  await waitFor(() => expect(server.control.pending).toBe(0))
  fireEvent.click(signOut)
  await waitFor(() => expect(selectIsAuthorized(store.getState())).toBe(false))
  expect(CurrentRoute()).toBe('LandingScreen')
  const { profiles, user } = store.getState()
  // Searching the serialized slices finds the id or the name at any depth, also in fields that are
  // added later.
  expect(JSON.stringify({ profiles, user })).not.toMatch(/host-1|Theo/)
  expect((await EncryptedSession.get()).ssoid).toBeNull()
})

test('the account is refetched at each visit and return to the app, except after a save of its form', async () => {
  await renderForHost()
  // Each load of the account screen sends three requests. Counting the one for the listings is
  // enough to count the loads.
  const fetchCount = () => server.control.received('/v1/listings/owner/host-1').length
  // Drops what was recorded during the setup, so that the visits below count 1, 2, 3.
  server.control.reset()
  await act(async () => Navigate('TabStack', { screen: 'Account' }))
  await waitFor(() => expect(fetchCount()).toBe(1))

  await act(async () => Navigate('AccountEditScreen', {}))
  fireEvent.click(screen.getByTestId('saveBtn'))
  await waitFor(() => expect(CurrentRoute()).toBe('AccountScreen'))
  await act(async () => Navigate('LanguageSelectScreen'))
  // Checked only after a further screen has opened, so that the return from the form has had its
  // chance to fetch. The count is still 1 because that return was skipped.
  expect(fetchCount()).toBe(1)
  await act(async () => GoBack())
  // The route still holds the parameters of the save, but they were already used up, so this
  // return loads again.
  await waitFor(() => expect(fetchCount()).toBe(2))
  fireEvent(document, new Event('visibilitychange'))
  await waitFor(() => expect(fetchCount()).toBe(3))
})

test('unsaved changes in the account survive a refetch of the profile, and a change of the language', async () => {
  const store = await renderForHost()
  // Kept for its identity: the refetched profile has equal contents, so only a new object shows
  // that the answer has arrived.
  const previous = profilesMeSelector(store.getState())
  await act(async () => Navigate('AccountEditScreen', {}))
  // By its role, since the labels depend on the language.
  const name = () => screen.getAllByRole<HTMLInputElement>('textbox')[0]
  fireEvent.change(name(), { target: { value: 'Theodor' } })
  await act(async () => void store.dispatch(getProfileRequest({ ssoId: 'host-1' })))
  await waitFor(() => expect(profilesMeSelector(store.getState())).not.toBe(previous))
  expect(name().value).toBe('Theodor')

  await act(async () => Navigate('LanguageSelectScreen'))
  fireEvent.click(screen.getByRole('radio', { name: /^Deutsch/ }))
  fireEvent.click(screen.getByTestId('saveAddBtn'))
  await waitFor(() => expect(CurrentRoute()).toBe('LandingScreen'))
  // Saving the language went to the home screen and closed the form, so the name must have been
  // kept outside of it.
  await act(async () => Navigate('AccountEditScreen', {}))
  expect(name().value).toBe('Theodor')
  // Closing the form discards the changes.
  await act(async () => GoBack())
  await act(async () => Navigate('AccountEditScreen', {}))
  expect(name().value).toBe('Theo')
})

test('the settings of a profile that has not loaded yet are neither shown nor changed', async () => {
  // Unlike in `renderForHost`, no request for the profile is dispatched, so the screen opens with
  // nothing to show.
  const session = await server.signIn('host-1')
  const store = await renderNavigator({
    watchers: [...sessionWatchers, ...userWatchers],
  })
  await act(async () => {
    store.dispatch(setSession(session))
    store.dispatch(postContextToState({ credentials: { ssoId: 'host-1' } }))
  })
  await act(async () => Navigate('NotificationSettings'))
  expect(screen.queryAllByRole('switch')).toEqual([])
})

test('a save that ends after its screen was left does not navigate away from another one', async () => {
  const store = await renderForHost()
  const go = (...route: Parameters<typeof Navigate>) => act(async () => Navigate(...route))
  // Answers to matching requests wait until the returned function is called. That leaves time to
  // move to another screen while the save is still running.
  let releaseResponses = server.control.holdRequests('PUT /v1/profiles/me$')

  await go('AccountEditScreen', {})
  fireEvent.change(screen.getByTestId('professionTxt'), { target: { value: 'Painter' } })
  fireEvent.click(screen.getByTestId('saveBtn'))
  await go('LanguageSelectScreen')
  releaseResponses()
  // The message is set when the save has ended. Checking the route before that would pass even if
  // the save navigated away later.
  await waitFor(() => expect(store.getState().profiles.message).toMatch(/^Update.*completed/))
  expect(CurrentRoute()).toBe('LanguageSelectScreen')

  releaseResponses = server.control.holdRequests('PUT /v1/profiles/me$')
  fireEvent.click(screen.getByRole('radio', { name: /^Deutsch/ }))
  fireEvent.click(screen.getByTestId('saveAddBtn'))
  await act(async () => GoBack())
  releaseResponses()
  await waitFor(() => expect(store.getState().language.savedLang).toBe('de-DE'))
  // This visit has a new save button that has not saved anything itself, so the language saved by
  // the earlier one must not send the user home.
  await go('LanguageSelectScreen')
  expect(CurrentRoute()).toBe('LanguageSelectScreen')
  server.control.reset()
})

test('saving an unchanged account closes it without a request', async () => {
  await renderForHost()
  await act(async () => Navigate('AccountEditScreen', {}))
  // Comes after the form has opened, so that only requests caused by the save are looked at.
  server.control.reset()
  fireEvent.click(screen.getByTestId('saveBtn'))
  await waitFor(() => expect(CurrentRoute()).toBe('AccountScreen'))
  expect(server.control.requests.filter(({ method }) => method === 'PUT')).toEqual([])
})

test('an account that has failed to load is not shown as an empty one', async () => {
  const session = await server.signIn('host-1')
  const store = await renderNavigator({
    watchers: userWatchers,
  })
  // Only the first load fails. The retry below gets the real profile.
  server.control.failNext('GET /v1/profiles/host-1', 400)
  await act(async () => {
    store.dispatch(setSession(session))
    store.dispatch(postContextToState({ credentials: { ssoId: 'host-1' } }))
    store.dispatch(getProfileRequest({ ssoId: 'host-1' }))
    // Navigates in the same step as the request, so the form opens before there is any answer.
    Navigate('AccountEditScreen', {})
  })
  // The home screen below may have the same button.
  const findRetry = () =>
    screen.queryAllByText('Try again').find((button) => !button.closest('[inert]'))
  // `find` gives undefined while the only buttons are on covered, inert screens, so this waits for
  // the one the user can press.
  await waitFor(() => expect(findRetry()).toBeDefined())
  expect(screen.queryByTestId('firstNameTxt')).toBeNull()
  fireEvent.click(findRetry()!)
  expect(await screen.findByTestId('firstNameTxt')).toHaveProperty('value', 'Theo')
})

test('earnings of referrals that have failed to load are not told as 0, and refetched at the next visit', async () => {
  const store = await renderForHost()
  server.control.failNext('/v1/profiles/host-1/credit', 400, 9)
  const open = () => act(async () => Navigate('ReferralsScreen', { comesFromBooking: false }))
  await open()
  await waitFor(() => expect(selectMyReferrals(store.getState())).toBeTruthy())
  // Waiting for the failure as well as for the referrals makes the next check meaningful: a
  // missing value could otherwise just mean that it is still loading.
  await waitFor(() => expect(selectHaveEarningsFailed(store.getState())).toBe(true))
  expect(screen.queryByTestId('earningsReferralsValue')).toBeNull()
  await act(async () => GoBack())
  server.control.reset()
  await open()
  await screen.findAllByText('$100')
})

/**
 * The ids in the order of the menu, which is why 10 stands before 7. The comparisons below check
 * the order too.
 */
const all = [1, 2, 3, 4, 5, 6, 10, 7]
const without = (...hidden: number[]) => all.filter((id) => !hidden.includes(id))

// Id 3 needs a signed-in host and id 5 a signed-in user in the United States, in either letter
// case. The signed-out row passes `isHost` as true to show that this alone reveals nothing.
test.each([
  ['a host in the United States', true, true, 'us', all],
  ['a guest in the United States', true, false, 'US', without(3)],
  ['a host in Great Britain', true, true, 'GB', without(5)],
  ['a guest in an unknown country', true, false, null, without(3, 5)],
  ['a signed-out user', false, true, 'US', without(3, 5)],
])('the menu of %s', (_name, isAuthorized, isHost, country, ids) => {
  // The settings object is shared by all rows of the table, so its environment is remembered here
  // and put back at the end.
  const { ENVIRONMENT } = settings
  const shown = (gate: boolean) =>
    filterRowItems(getProfileDataRows(true, gate), isAuthorized, isHost, country).map(
      ({ id }) => id,
    )
  // Outside production, 8 and 9 follow even with the gate closed. In production both go, and an
  // open gate brings back only 9.
  expect(shown(false)).toEqual([...ids, 8, 9])
  Object.assign(settings, { ENVIRONMENT: PRODUCTION_ENVIRONMENT })
  expect(shown(false)).toEqual(ids)
  expect(shown(true)).toEqual([...ids, 9])
  Object.assign(settings, { ENVIRONMENT })
})
