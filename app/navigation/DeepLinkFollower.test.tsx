/*
 * Tests how links that are published on a subject turn into navigation, with the real navigator
 * and store. A test publishes a link, then reads the current route, its params and the recorded
 * screen views, and often goes back to see what lies underneath. The cases cover links that arrive
 * before the first render, jobs that run ahead of a screen, and links that wait for a sign-in, a
 * profile or the host's spaces.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { clearReports, reports } from 'app/platform/reports/reports'
import { getProfileSpacesSuccess, recognizeHost } from 'app/records/spaces/spacesSlice'
import { setSession } from 'app/screens/Auth/authSlice'
// Registers the jobs of links to bookings and to the calendar.
import 'app/screens/Bookings/bookingsState'
import 'app/screens/HostCalendar/hostCalendarState'
import { startCalendarAuthorization } from 'app/screens/HostCalendar/calendarAuthorization'
import { startTestServer } from 'app/services/startTestServer'
import { getProfileSuccess } from 'app/session/profilesSlice'
import { postContextToState } from 'app/session/userSlice'
import { renderNavigator } from 'app/store/renderNavigator'
import { registerDeepLinkJob } from './deepLinkJobs'
import { getDeepLink } from './deepLinks'
import { DeeplinkNavigationSubject$ } from './deepLinkSubject'
import { CurrentRoute, GoBack, Navigate, navigationRef, Replace } from './navigationService'
import type { Route } from './routeParams'

/**
 * Passed in as part of the gateway, so the tests can count how often a followed link is cleared.
 */
const clearDeepLink = jest.fn()
const gateway = { clearDeepLink }

beforeEach(() => {
  clearReports()
  clearDeepLink.mockClear()
  // The subject keeps its latest value for later subscribers, as the first test relies on, so a
  // link left by one test would be followed in the next.
  DeeplinkNavigationSubject$.next({})
})

/**
 * Works without a mounted navigator, which lets a test publish before the first render.
 */
const publish = (link: string) => DeeplinkNavigationSubject$.next(getDeepLink(link)!)
/**
 * Takes the part after the host name. The async act lets the resulting updates settle before the
 * test reads the route.
 */
const follow = (link: string) => act(async () => publish(`https://www.corvantia.com/${link}`))
const params = () => navigationRef.getCurrentRoute()?.params
const views = () =>
  reports.analytics
    .filter(({ type }) => type === 'screen')
    .map(({ name, properties }) => [name, properties])

test('of the links before the first render the last one is followed', async () => {
  publish('corvantia://boards')
  publish('https://www.corvantia.com/pages/listings/55')
  await renderNavigator({ gateway })
  expect(CurrentRoute()).toBe('ListingScreen')
  expect(params()).toEqual({ _id: '55', rwg_token: null })
  // Two links were published, but the replaced one was never followed, so there is a single call.
  expect(clearDeepLink).toHaveBeenCalledTimes(1)
  expect(views().at(-1)).toEqual([
    'Listing Detail',
    { referrer_screen: 'Explore', referrer_tap_source: 'deeplink' },
  ])

  clearReports()
  const link = { referrer_tap_source: 'deeplink' }
  await follow('pages/listings/56')
  expect(params()).toMatchObject({ _id: '56' })
  await follow('pages/listings/56')
  // The second link leads to the listing that is already open. It still counts as a view, but that
  // view names no referring screen.
  expect(views()).toEqual([
    ['Listing Detail', { referrer_screen: 'Listing Detail', ...link }],
    ['Listing Detail', link],
  ])
})

test('the job of a link runs before its screen opens, which opens even if the job fails', async () => {
  const server = await startTestServer()
  await server.signIn()
  await renderNavigator({ user: 'guest', gateway })
  // Makes the job's request fail, while the screen is still expected to open.
  server.control.failNext('/v1/attendees', 400)
  await follow('booking_details/7')
  await waitFor(() => expect(CurrentRoute()).toBe('BookDetailsScreen'))
  // The second half needs no server, as its job makes no request.
  await server.close()
  const errors = reports.analytics.filter(({ name }) => name === 'user error')
  expect(errors).toMatchObject([{ properties: { detail: 'Request failed with status code 400' } }])

  const load = jest.fn()
  registerDeepLinkJob('getAllRSVPsRequest', function* ({ payload }) {
    load(payload, params())
  })
  await follow('booking_details/8')
  // The second argument holds the params at the moment the job ran. They are still those of
  // booking 7, which shows that the job for booking 8 came before the navigation.
  expect(load).toHaveBeenCalledWith({ offset: 0, count: 5 }, { bookingId: '7' })
  expect(params()).toMatchObject({ bookingId: '8' })
})

test.each<[string, string, ('guest' | 'host')?]>([
  ['DeepLinkBoardScreen', 'BoardsScreen'],
  // Hosts have their boards in the Account tab.
  ['DeepLinkBoardScreen', 'BoardsScreen', 'host'],
  ['StreamMessagesStack', 'MessageThreadsScreen'],
  ['MessageChatScreen', 'MessageThreadsScreen'],
  ['BookDetailsScreen', 'BookingsScreen'],
  ['ManageBooking', 'BookingsScreen'],
  ['NotificationSettings', 'AccountScreen'],
])('where nothing was open, Back leads from %s to %s', async (name, below, user = 'guest') => {
  const server = await startTestServer()
  await server.signIn()
  await renderNavigator({ user, gateway })
  const route = [name, { bookingId: '7' }] as Route
  // Publishes a route directly, without parsing an address, so the table can name screens. The
  // rows share one bookingId, whether or not their screen uses it.
  await act(async () => DeeplinkNavigationSubject$.next({ route }))
  // Makes sure that the link opened something above the expected screen, or going back would prove
  // nothing.
  expect(CurrentRoute()).not.toBe(below)
  await act(async () => GoBack())
  expect(CurrentRoute()).toBe(below)
  await server.close()
})

test('from a linked board, Back leads to the boards of a host whose profile is still loading', async () => {
  const store = await renderNavigator({ gateway })
  // Signs in and supplies the host's flag and spaces, but dispatches no getProfileSuccess. The app
  // therefore has to know the host from the flag and spaces alone.
  await act(async () => {
    const session = { accessToken: 'token', refreshToken: null, ssoid: 'u1' }
    store.dispatch(setSession({ ...session, tokenType: 'Bearer', expiresIn: 3600 }))
    store.dispatch(postContextToState({ credentials: { ssoId: 'u1' } }))
    store.dispatch(recognizeHost(true))
    store.dispatch(getProfileSpacesSuccess({ ssoId: 'u1', data: { spaces: [{ _id: 's1' }] } }))
  })
  await follow('boards/7')
  await act(async () => GoBack())
  expect(CurrentRoute()).toBe('BoardsScreen')
})

test('a link that is followed later opens above the current screen', async () => {
  await renderNavigator({ user: 'guest', gateway })
  await act(async () => Navigate('FilterScreen'))
  // Over another screen a listing opens as ListingScreenMessages, not as the ListingScreen of the
  // first test, and going back returns to the filter.
  for (const [link, route] of [
    ['settings', 'NotificationSettings'],
    ['pages/listings/55', 'ListingScreenMessages'],
  ]) {
    await follow(link)
    expect(CurrentRoute()).toBe(route)
    await act(async () => GoBack())
    expect(CurrentRoute()).toBe('FilterScreen')
  }
  expect(views()).toContainEqual(['Listing Detail', { referrer_tap_source: 'deeplink' }])
  // An item with an error shows a message and leaves the route as it is.
  await act(async () => DeeplinkNavigationSubject$.next({ error: true }))
  expect(CurrentRoute()).toBe('FilterScreen')
  // The lookup throws unless exactly one element matches, so it is the assertion. The selector
  // leaves out elements with the role alert.
  screen.getByText('This couldn’t be loaded.', { selector: ':not([role=alert])' })
})

test('unsaved values are kept if a link closes their form, and discarded if the user does', async () => {
  await renderNavigator({ user: 'guest', gateway })
  const field = () => screen.getByTestId<HTMLInputElement>('professionTxt')
  const open = () => act(async () => Navigate('AccountEditScreen'))
  const type = (value: string) => fireEvent.change(field(), { target: { value } })
  await open()
  type('Painter')
  // The inbox takes the place of the form, which closes without the user asking for it, so the
  // draft has to survive.
  await follow('inbox')
  expect(CurrentRoute()).toBe('MessageThreadsScreen')
  await open()
  expect(field().value).toBe('Painter')

  // The settings open above the form, so the first Back returns to it with the value intact. The
  // second Back closes the form itself, and that discards the draft.
  await follow('settings')
  await act(async () => GoBack())
  expect(field().value).toBe('Painter')
  await act(async () => GoBack())
  await open()
  expect(field().value).toBe('')
})

test('a link that needs a user opens the sign-in, and is followed only after it', async () => {
  const store = await renderNavigator({ gateway })
  const session = { accessToken: 'a', tokenType: 'b', expiresIn: 1, refreshToken: null, ssoid: 'u' }
  const load = jest.fn()
  registerDeepLinkJob('getAllRSVPsRequest', function* ({ payload }) {
    load(payload)
  })
  await follow('booking_details/7')
  expect(CurrentRoute()).toBe('SignInScreen')
  // Leaving the sign-in drops the link: the session that follows ends on the home screen instead
  // of the booking.
  await act(async () => GoBack())
  await act(async () => void store.dispatch(setSession(session)))
  expect(CurrentRoute()).toBe('LandingScreen')
  // A session without an access token signs the user out again for the second half.
  await act(async () => void store.dispatch(setSession({ ...session, accessToken: null })))

  // The welcome screen closes automatically below the sign-up.
  await act(async () => Navigate('FirstLaunchScreen'))
  await follow('booking_details/7')
  await act(async () => Replace('SignUpScreen'))
  await act(async () => void store.dispatch(setSession(session)))
  // Two routes remain once the welcome screen is gone from below the sign-up.
  expect(navigationRef.getRootState()?.routes).toHaveLength(2)
  // The session exists by now, but the link waits until the sign-up is closed: its job has not run
  // and it has not been cleared.
  expect(load).not.toHaveBeenCalled()
  expect(clearDeepLink).not.toHaveBeenCalled()
  await act(async () => GoBack())
  expect(CurrentRoute()).toBe('BookDetailsScreen')
})

test('signed out, a link to the notification settings opens them only after the sign-in', async () => {
  const store = await renderNavigator({ gateway })
  await follow('settings')
  expect(CurrentRoute()).toBe('SignInScreen')
  const session = { accessToken: 'a', tokenType: 'b', expiresIn: 1, refreshToken: null, ssoid: 'u' }
  await act(async () => void store.dispatch(setSession(session)))
  // The session alone is not enough here either; the sign-in has to close before the link is
  // followed.
  await act(async () => GoBack())
  expect(CurrentRoute()).toBe('NotificationSettings')
})

test('a referral leads to the sign-up, but tells a signed-in user that it is for new ones', async () => {
  const store = await renderNavigator({ user: 'guest', gateway })
  await follow('referrals/7')
  expect(CurrentRoute()).toBe('LandingScreen')
  screen.getByText('This gift is for new users only.', { selector: ':not([role=alert])' })
  // The link counts as dealt with although it opened no screen.
  expect(clearDeepLink).toHaveBeenCalledTimes(1)
  const noSession = { accessToken: null, tokenType: 'b', expiresIn: 1, refreshToken: null }
  await act(async () => void store.dispatch(setSession({ ...noSession, ssoid: null })))
  await follow('referrals/7')
  expect(CurrentRoute()).toBe('SignUpScreen')
})

test('signed out, a link to the inbox opens the sign-up, and Back leads from there to the home screen', async () => {
  await renderNavigator({ gateway })
  await follow('inbox')
  expect(CurrentRoute()).toBe('SignUpScreen')
  // A second link must not stack another sign-up, or the single Back below would end on the first
  // one.
  await follow('inbox')
  expect(CurrentRoute()).toBe('SignUpScreen')
  await act(async () => GoBack())
  expect(CurrentRoute()).toBe('LandingScreen')
})

test('signed out, a link to the photo upload leads to the sign-in over the ideas', async () => {
  await renderNavigator({ gateway })
  await follow('ideas/upload')
  expect(CurrentRoute()).toBe('SignInScreen')
  // The sign-in carries the name of the screen to open afterwards.
  expect(params()).toMatchObject({ nextScreen: 'IdeasUploadSheetScreen' })
  // The first root route holds the tabs, and the first tab holds a stack of its own. The ideas lie
  // there, below the sign-in.
  const [tabs] = navigationRef.getRootState()!.routes
  expect(tabs.state?.routes[0].state?.routes.map(({ name }) => name)).toEqual([
    'LandingScreen',
    'IdeasScreen',
  ])
})

test('a link to the calendar waits for the spaces and for its tab', async () => {
  const store = await renderNavigator({ user: 'guest', gateway })
  await follow('calendar')
  const me = { SSOid: 'u1', is_host: true }
  // The profile says that the user is a host, but the link keeps waiting until the spaces have
  // arrived too.
  await act(async () => void store.dispatch(getProfileSuccess({ data: { me }, message: '' })))
  expect(CurrentRoute()).toBe('LandingScreen')
  const spaces = { ssoId: 'u1', data: { spaces: [{ _id: 's1' }] } }
  await act(async () => void store.dispatch(getProfileSpacesSuccess(spaces)))
  await waitFor(() => expect(CurrentRoute()).toBe('HostCalendarScreen'))
})

test('a calendar is connected only if the app has requested it', async () => {
  await renderNavigator({ user: 'host', gateway })
  const link = 'calendar?space_id=s1&auth_code=c0de'
  await follow(link)
  await waitFor(() => expect(CurrentRoute()).toBe('HostCalendarScreen'))
  // No authorization was started, so the code in the link is ignored and the calendar merely
  // opens.
  expect(params()).toEqual({ showAvailability: true })

  await startCalendarAuthorization('s1')
  await follow(link)
  await waitFor(() => expect(CurrentRoute()).toBe('SyncCalScreen'))
  expect(params()).toEqual({ spaceId: 's1', cronofyAuthCode: 'c0de' })

  // The first use consumed the authorization, so repeating the same link no longer connects
  // anything.
  await follow(link)
  await waitFor(() => expect(CurrentRoute()).toBe('HostCalendarScreen'))

  // An authorization that the host started long ago has expired.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(0)
  // Called while the clock reads 0, so the start is recorded as long past. The clock is restored
  // before the promise is awaited, so that the rest runs on real time.
  const start = startCalendarAuthorization('s1')
  clock.mockRestore()
  await start
  // Leaves the calendar first, as the last assertion would otherwise hold before the link was
  // followed.
  await act(async () => Navigate('Search'))
  await follow(link)
  await waitFor(() => expect(CurrentRoute()).toBe('HostCalendarScreen'))
})
