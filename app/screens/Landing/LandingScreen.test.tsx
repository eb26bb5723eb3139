/*
 * Tests the home screen inside the whole navigator, with a store, a test server and the sagas that
 * a test passes in. The tests change what surrounds the screen, such as the page's visibility, the
 * clock, the current route or the server's answers, and then check what is dispatched, shown or
 * tracked. Mocks are restored after each test, so a faked clock or visibility doesn't leak into
 * the next.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { takeEvery } from 'redux-saga/effects'
import { navigationRef } from 'app/navigation/navigationService'
import { clearReports, reports } from 'app/platform/reports/reports'
import { convertListingItemProps } from 'app/services/listings/convertListingItemProps'
import { startTestServer } from 'app/services/startTestServer'
import { getEnvUserSettingsRequest } from 'app/session/envSlice'
import { envWatchers } from 'app/session/envWorkers'
import { setShouldPhoneVerificationShow } from 'app/session/userSlice'
import { renderNavigator } from 'app/store/renderNavigator'
import { forAllTests } from 'server/forAllTests'
import {
  getPopularListings,
  initializeLandingScreen,
  setIsReturningUser,
  setRecentlyViewedListings,
} from './landingSlice'
import { popularListingsWatchers } from './landingState'

const server = forAllTests(startTestServer)

const HALF_DAY = 12 * 60 * 60 * 1000

afterEach(() => void jest.restoreAllMocks())

function showPage(visibility: DocumentVisibilityState) {
  // The getter is replaced before the event is fired, because a listener that reads the state
  // would otherwise still see the old one.
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(visibility)
  act(() => void fireEvent(document, new Event('visibilitychange')))
}

test('the home screen reloads after more than half a day away, and only then', async () => {
  const start = jest.fn()
  await renderNavigator({ watchers: [takeEvery(initializeLandingScreen, start)] })
  // From here on the clock moves only through `stayAway`. The time the test itself takes can't
  // push the first absence over the limit.
  let now = Date.now()
  jest.spyOn(Date, 'now').mockImplementation(() => now)
  const stayAway = (duration: number) => {
    showPage('hidden')
    now += duration
    showPage('visible')
  }
  stayAway(HALF_DAY)
  expect(start).not.toHaveBeenCalled()
  // One millisecond beyond the limit reloads. The short absence after it must not, which shows
  // that absences aren't added up.
  stayAway(HALF_DAY + 1)
  stayAway(1000)
  expect(start).toHaveBeenCalledTimes(1)
})

test('each request to confirm the phone number opens its screen once', async () => {
  const store = await renderNavigator()
  // The second round matters most: a request left marked as handled, or a flag that stayed true,
  // could keep the screen from opening again.
  for (const _call of ['first', 'second']) {
    await act(async () => void store.dispatch(setShouldPhoneVerificationShow(true)))
    expect(navigationRef.getCurrentRoute()?.name).toBe('ConfirmPhoneScreen')
    await act(async () => navigationRef.goBack())
    expect(navigationRef.getCurrentRoute()?.name).toBe('LandingScreen')
  }
})

test('scrolling a row is tracked once per visit, and a new first listing scrolls it back', async () => {
  const store = await renderNavigator()
  const listing = (id: number) =>
    convertListingItemProps({ _id: String(id), title: `Space ${id}` } as never)
  const spaces = [1, 2, 3, 4, 5].map(listing)
  await act(async () => {
    store.dispatch(setIsReturningUser(true))
    store.dispatch(setRecentlyViewedListings(spaces))
  })
  // The scrolling element is found by its style: the loop climbs from a title to the nearest
  // ancestor with horizontal scrolling, and throws if there is none.
  let row = screen.getByText('Space 1').parentElement!
  while (getComputedStyle(row).overflowX !== 'auto') row = row.parentElement!
  /** A list reports the end of a scroll 100 ms later. */
  const scrollTo = (left: number) =>
    act(async () => {
      fireEvent.scroll(row, { target: { scrollLeft: left } })
      await new Promise((resolve) => setTimeout(resolve, 150))
    })
  const views = () => reports.analytics.filter(({ name }) => name === 'Carousel viewed')

  clearReports()
  await scrollTo(290)
  await scrollTo(570)
  // Two scrolls, one report: `toMatchObject` also compares the length of an array.
  expect(views()).toMatchObject([
    { properties: { source: 'recently viewed', user_type: 'returning' } },
  ])
  // Leaving the tab and coming back starts a new visit, in which a scroll may be tracked again.
  await act(async () => navigationRef.navigate('Account'))
  await act(async () => navigationRef.navigate('Search'))
  // Listing 6 becomes the first, so the row has to return from 570 to 0.
  await act(async () => void store.dispatch(setRecentlyViewedListings([listing(6), ...spaces])))
  expect(row.scrollLeft).toBe(0)
  // Reports the end of that return. It isn't the guest's own scroll and must not be tracked,
  // unlike the one to 290 that follows.
  await scrollTo(0)
  expect(views()).toHaveLength(1)
  await scrollTo(290)
  expect(views()).toHaveLength(2)
})

test('search results that open before they are pre-rendered are rendered only once', async () => {
  await renderNavigator()
  const search = screen.getByTestId('youActivityTxt')
  let list = search.parentElement!
  while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement!
  await act(async () => navigationRef.navigate('SearchScreen'))
  // The first search changes the home screen's rows, which scrolls it.
  fireEvent.scroll(list)
  // Leaves time for the pre-rendering. If that rendered the search results again, there would be a
  // second filter button.
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)))
  expect(screen.getAllByTestId('filtersBtn')).toHaveLength(1)
})

// The first column only completes the test's name. The path decides which requests fail.
test.each([
  ['everything', '/v1/'],
  ['its listings', '/v1/search/listings'],
])(
  'a home screen that failed to load %s shows "Try again", and reloads when the connection returns',
  async (_what, path) => {
    server.control.failNext(path, 404, 1000)
    const store = await renderNavigator({ watchers: [...envWatchers, ...popularListingsWatchers] })
    // This text would claim an empty result, so it must appear neither before the requests nor
    // after they fail.
    expect(screen.queryByText(/No listings found/)).toBeNull()
    await act(async () => {
      store.dispatch(getEnvUserSettingsRequest())
      store.dispatch(getPopularListings())
    })
    expect(await screen.findByText('Try again')).toBeTruthy()
    expect(screen.queryByText(/No listings found/)).toBeNull()
    // Two requests fail, one after the other.
    await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())

    // The server has to answer again before the event is fired. "Try again" is not pressed here,
    // so the reload can only come from the returning connection.
    server.control.reset()
    await act(async () => void fireEvent(window, new Event('online')))
    expect(await screen.findByText('Spaces near you')).toBeTruthy()
    expect(await screen.findByTestId('photoShootBtn')).toBeTruthy()
    expect(screen.queryByText('Try again')).toBeNull()
  },
)
