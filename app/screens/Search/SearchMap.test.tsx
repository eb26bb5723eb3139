/*
 * Runs the search map in jsdom, mostly through the real navigator and store: search actions are
 * dispatched, pins and cards are clicked, and the resulting state, analytics events and texts are
 * checked. Both navigator tests open SearchScreen, so the map is exercised together with the list
 * sheet and the listing card. The last two tests call the region helpers directly with plain
 * numbers.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react'
import { Navigate } from 'app/navigation/navigationService'
import { reports } from 'app/platform/reports/reports'
import {
  getSearchIdle,
  getSearchRequest,
  getSearchSuccess,
  postFiltersRequest,
  setShowSearchMap,
  type SearchHit,
} from 'app/records/search/searchSlice'
import { renderNavigator } from 'app/store/renderNavigator'
import { setToday } from 'server/setToday'
import { getStartRegion, haveRegionsChanged } from './searchRegion'

setToday()

/**
 * Every hit has the same hourly price, so a pin that reads $80 shows that price and not the total.
 */
const hit = (_id: string, total: number, location?: SearchHit['location']): SearchHit => ({
  _id,
  title: `Space ${_id}`,
  'price.hourly': 80,
  detailed_pricing: { total },
  location,
})

/**
 * One hit for each pin case: a total of 149.2 is shown as $150, a total of 0 falls back to the
 * hourly $80, and a hit without a location gets no pin.
 */
const hits = [
  hit('a', 149.2, { lat: 37.77, lon: -122.42 }),
  hit('b', 0, { lat: 37.76, lon: -122.41 }),
  hit('nowhere', 500),
]

const pin = (label: string) => screen.getByText(label)
/**
 * Waits in real time inside act, so that state updates caused by map timers are flushed before the
 * next check.
 */
const pause = (time: number) => act(() => new Promise((resolve) => setTimeout(resolve, time)))
const lastEvent = (name: string) => reports.analytics.findLast((event) => event.name === name)

// jsdom has no layout, so the map would have no size.
beforeAll(() => {
  const size = { clientWidth: 390, clientHeight: 700 }
  for (const [side, value] of Object.entries(size)) {
    // jsdom defines both sides on Element.prototype, so getters on HTMLElement.prototype shadow
    // them for every HTML element.
    Object.defineProperty(HTMLElement.prototype, side, { configurable: true, get: () => value })
  }
})

test('a guest looks at a space on the map, moves on and searches there', async () => {
  const query = jest.fn(async () => ({ state: 'denied' }))
  // The stub records its calls, which is how the test sees whether the map has asked about the
  // position.
  Object.defineProperty(navigator, 'permissions', { value: { query }, configurable: true })
  const store = await renderNavigator()
  const getSearch = () => store.getState().search
  await act(async () => {
    const data = Object.fromEntries(hits.map((one) => [one._id, one]))
    // The results are in the store before the screen opens, so the map starts out with its pins.
    store.dispatch(getSearchSuccess({ message: '', data, total: 3, nextIndex: 3 }))
    Navigate('SearchScreen')
  })
  await waitFor(() => expect(pin('$150')).toBeTruthy())
  expect(pin('$80')).toBeTruthy()
  expect(screen.queryByText('$500')).toBeNull()
  // The map gets ready, then moves to fit all pins, and settles.
  await pause(0)
  await pause(1000)
  // Only a visible map requests the guest's position.
  expect(query).not.toHaveBeenCalled()
  await act(async () => void store.dispatch(setShowSearchMap(true)))
  expect(query).toHaveBeenCalled()

  fireEvent.click(pin('$150'))
  expect(getSearch().isListingCardShowing).toBe(true)
  expect(lastEvent('map pin clicked')?.properties).toMatchObject({
    listing_id: 'a',
    location: { latitude: 37.77, longitude: -122.42 },
    source: 'search',
  })
  // The map's own animation to the pin leaves the card open; the guest's next move closes it.
  await pause(700)
  expect(getSearch().isListingCardShowing).toBe(true)
  const map = document.querySelector<HTMLElement>('.leaflet-container')!
  map.focus()
  // Key code 39 is the right arrow, with which Leaflet pans east. The map needs the focus first,
  // as its keyboard handling is tied to it.
  await act(async () => void fireEvent.keyDown(map, { keyCode: 39 }))
  expect(getSearch().isListingCardShowing).toBe(false)

  await waitFor(() => expect(screen.getByText('Search this area')).toBeTruthy())
  fireEvent.click(screen.getByText('Search this area'))
  // A viewport is ordered north, west, south, east, the same order that getStartRegion takes.
  const [north, west, south, east] = getSearch().filter.mapViewport!
  // The map moved south of the pin, to show it above the card, and then east.
  expect(north).toBeGreaterThan(37.77)
  expect(south).toBeLessThan(37.76)
  expect((north + south) / 2).toBeLessThan(37.77)
  expect((west + east) / 2).toBeGreaterThan(-122.42)
})

test('the card over the map follows the dates of the search, and closes if its space is no longer found', async () => {
  const store = await renderNavigator()
  // Runs one complete search for a day. The request and the success are in separate act calls, so
  // the loading state is rendered before the results arrive, as it would be with a real server.
  const find = async (day: string, found: SearchHit[]) => {
    const availability_hits = [{ queried_range: { start: `${day}T09:00`, end: `${day}T17:00` } }]
    const data = Object.fromEntries(found.map((one) => [one._id, { ...one, availability_hits }]))
    await act(async () => {
      store.dispatch(postFiltersRequest({ dates: [day] }))
      store.dispatch(getSearchIdle())
      store.dispatch(getSearchRequest({ message: '', resetMap: false }))
    })
    await act(async () => {
      store.dispatch(getSearchSuccess({ message: '', data, total: found.length, nextIndex: -1 }))
    })
  }
  await find('2030-06-14', hits)
  await act(async () => {
    store.dispatch(setShowSearchMap(true))
    Navigate('SearchScreen')
  })
  fireEvent.click(await screen.findByText('$150'))
  // The card was opened from the results of the 14th and stays open during this search. Pressing
  // it must prefill the 15th, so it may not hold on to the listing object it was opened with.
  await find('2030-06-15', hits)
  const map = within(screen.getByTestId('mapCntr'))
  fireEvent.click(await map.findByTestId('listingLowTouchZone'))
  expect(store.getState().search.prefilledDate?.dateString).toBe('2030-06-15')

  // Leaves out the first hit, whose card is open.
  await find('2030-06-16', hits.slice(1))
  await waitFor(() => expect(map.queryByTestId('listingLowTouchZone')).toBeNull())
  expect(store.getState().search.isListingCardShowing).toBe(false)
})

// Viewports are north, west, south, east; the expected values are the middle latitude, the middle
// longitude and half the width. For the city, (37.943 + 37.578) / 2 = 37.7605 and 0.366 / 2 =
// 0.183. Over the date line, 170 to -160 is 30 degrees wide, so the middle is 170 + 15 = 185,
// written as -175. From -120 to 100 the width is 220: a box wider than 180 degrees must not be
// taken the short way round.
test.each([
  ['a city', [37.943, -122.585, 37.578, -122.219], [37.7605, -122.402, 0.183]],
  ['no box', undefined, [39.8283, -98.5795, 10]],
  ['a box over the date line', [-10, 170, -20, -160], [-15, -175, 15]],
  ['most of the world', [60, -120, -20, 100], [20, -10, 110]],
])('the map starts in the middle of %s', (_name, viewport, expected) => {
  const { lat, lng, deltaLng } = getStartRegion(viewport as [number, number, number, number])
  const found = [lat, lng, deltaLng]
  found.forEach((value, index) => expect(value).toBeCloseTo(expected[index], 6))
})

test('a region has changed when a number differs in its sixth decimal', () => {
  const region = { latitude: 37.77, longitude: -122.42, latitudeDelta: 0.1, longitudeDelta: 0.05 }
  // A difference of 0.0000001 is below the threshold, while 0.000001 on the next line counts.
  // Without a second region there is nothing to compare, so the answer is false.
  expect(haveRegionsChanged(region, { ...region, latitude: 37.7700001 })).toBe(false)
  expect(haveRegionsChanged(region, { ...region, longitudeDelta: 0.050001 })).toBe(true)
  expect(haveRegionsChanged(region, undefined)).toBe(false)
})
