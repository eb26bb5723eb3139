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
import {
  getPopularListings,
  initializeLandingScreen,
  setIsReturningUser,
  setRecentlyViewedListings,
} from './landingSlice'
import { popularListingsWatchers } from './landingState'

const HALF_DAY = 12 * 60 * 60 * 1000

afterEach(() => void jest.restoreAllMocks())

function showPage(visibility: DocumentVisibilityState) {
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(visibility)
  act(() => void fireEvent(document, new Event('visibilitychange')))
}

test('the home screen is made anew after more than half a day away, and only then', async () => {
  const start = jest.fn()
  await renderNavigator({ watchers: [takeEvery(initializeLandingScreen, start)] })
  let now = Date.now()
  jest.spyOn(Date, 'now').mockImplementation(() => now)
  const stayAway = (duration: number) => {
    showPage('hidden')
    now += duration
    showPage('visible')
  }
  stayAway(HALF_DAY)
  expect(start).not.toHaveBeenCalled()
  stayAway(HALF_DAY + 1)
  stayAway(1000)
  expect(start).toHaveBeenCalledTimes(1)
})

test('each call for the phone number opens its screen once', async () => {
  const store = await renderNavigator()
  for (const _call of ['first', 'second']) {
    await act(async () => void store.dispatch(setShouldPhoneVerificationShow(true)))
    expect(navigationRef.getCurrentRoute()?.name).toBe('ConfirmPhoneScreen')
    await act(async () => navigationRef.goBack())
    expect(navigationRef.getCurrentRoute()?.name).toBe('LandingScreen')
  }
})

test('a look along a row counts once a visit; a new first space brings the row back', async () => {
  const store = await renderNavigator()
  const listing = (id: number) =>
    convertListingItemProps({ _id: String(id), title: `Space ${id}` } as never)
  const spaces = [1, 2, 3, 4, 5].map(listing)
  await act(async () => {
    store.dispatch(setIsReturningUser(true))
    store.dispatch(setRecentlyViewedListings(spaces))
  })
  let row = screen.getByText('Space 1').parentElement!
  while (getComputedStyle(row).overflowX !== 'auto') row = row.parentElement!
  /** A list tells of a scroll's end 100 ms after it. */
  const scrollTo = (left: number) =>
    act(async () => {
      fireEvent.scroll(row, { target: { scrollLeft: left } })
      await new Promise((resolve) => setTimeout(resolve, 150))
    })
  const views = () => reports.analytics.filter(({ name }) => name === 'Carousel viewed')

  clearReports()
  await scrollTo(290)
  await scrollTo(570)
  expect(views()).toMatchObject([
    { properties: { source: 'recently viewed', user_type: 'returning' } },
  ])
  await act(async () => navigationRef.navigate('Account'))
  await act(async () => navigationRef.navigate('Search'))
  await act(async () => void store.dispatch(setRecentlyViewedListings([listing(6), ...spaces])))
  expect(row.scrollLeft).toBe(0)
  await scrollTo(0)
  expect(views()).toHaveLength(1)
  await scrollTo(290)
  expect(views()).toHaveLength(2)
})

test('results that open before they were drawn ahead stay alone', async () => {
  await renderNavigator()
  const search = screen.getByTestId('youActivityTxt')
  let list = search.parentElement!
  while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement!
  await act(async () => navigationRef.navigate('SearchScreen'))
  // The home screen's rows change with the first search, and it moves.
  fireEvent.scroll(list)
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)))
  expect(screen.getAllByTestId('filtersBtn')).toHaveLength(1)
})

test('a home screen that could not be loaded says so, and fills when the connection returns', async () => {
  const server = await startTestServer()
  server.control.failNext('/v1/', 404, 1000)
  const store = await renderNavigator({ watchers: [...envWatchers, ...popularListingsWatchers] })
  expect(screen.queryByText(/No listings found/)).toBeNull()
  await act(async () => {
    store.dispatch(getEnvUserSettingsRequest())
    store.dispatch(getPopularListings())
  })
  expect(await screen.findByText('Try again')).toBeTruthy()
  expect(screen.queryByText(/No listings found/)).toBeNull()
  // Two answers are refused, one after the other.
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())

  server.control.reset()
  await act(async () => void fireEvent(window, new Event('online')))
  expect(await screen.findByText('Spaces near you')).toBeTruthy()
  expect(await screen.findByTestId('photoShootBtn')).toBeTruthy()
  expect(screen.queryByText('Try again')).toBeNull()
  await server.close()
})
