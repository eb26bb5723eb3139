/*
 * Runs the home screen's sagas in a test store against a test server, and checks what they leave
 * in the store, in the phone's storage and in the server's request log. Most of the tests deal
 * with timing: a response, a location or another phone's search that arrives after the user has
 * moved on. `createHome` builds a fresh store for each test, whereas the server is shared, so a
 * test that adds history deletes it at its end.
 */
import { waitFor } from '@testing-library/dom'
import { convertLocation } from 'app/basics/converters'
import { plainStore } from 'app/platform/storage/plainStore'
import { addRecentlyViewedListing } from 'app/records/listings/recentlyViewed'
import { UseType } from 'app/records/listings/useTypes'
import { searchMade } from 'app/records/search/searchMade'
import {
  choosePlace,
  clearSearch,
  getSearchRequest,
  guessPlace,
  postFiltersRequest,
  postFirstPageNewListingSpotId,
  postSearchId,
} from 'app/records/search/searchSlice'
import { setSession } from 'app/screens/Auth/authSlice'
import { startTestServer } from 'app/services/startTestServer'
import { getEnvSuccess, getEnvUserSettingsSuccess } from 'app/session/envSlice'
import { getUsersLocationSuccess, postContextToState } from 'app/session/userSlice'
import { startTestStore } from 'app/store/startTestStore'
import { forAllTests } from 'server/forAllTests'
import { keywordsFor } from 'server/seed/activities'
import { metros, type Metro } from 'server/seed/metros'
import { getInitialUseTypeSuccess, getPopularListings, setIsReturningUser } from './landingSlice'
import { homeWatchers, landingWatchers, popularListingsWatchers } from './landingState'
import { getInitialRecentlyViewedListings } from './recentlyViewedWorkers'
import { saveRecentSearch } from './recentSearchWorkers'

const activities = keywordsFor('en-US')
/**
 * Removed before each test, since the storage outlives the store. Keys that end in a user's id
 * aren't covered.
 */
const storedKeys = ['recentSearch', 'savedActivityId', 'savedLocation', 'recentlyViewedListings']

const server = forAllTests(startTestServer)
beforeEach(async () => {
  await Promise.all(storedKeys.map((key) => plainStore.removeItem(key)))
})

function createHome() {
  const { dispatch, getState, run } = startTestStore([
    ...homeWatchers,
    ...landingWatchers,
    ...popularListingsWatchers,
  ])
  /** The settings are loaded after each sign-in. Then the last search is checked. */
  const loadSettings = () =>
    dispatch(getEnvUserSettingsSuccess({ searchActivities: activities } as never))
  // The order matters: session first, then the user's credentials, and the settings last, because
  // their arrival starts the check of the last search.
  async function signIn(userId: string) {
    const session = await server.signIn(userId)
    dispatch(setSession(session))
    const credentials = { ssoId: userId, accessToken: session.accessToken }
    dispatch(postContextToState({ credentials } as never))
    loadSettings()
  }
  return { run, dispatch, getState, signIn, loadSettings, getLanding: () => getState().landing }
}

test('the last search on any phone determines the use type, but not for the next user', async () => {
  const { signIn, getState, getLanding } = createHome()
  await signIn('guest-1')
  await waitFor(() => expect(getLanding().isReturningUser).toBe(true))
  await waitFor(() => expect(getLanding().initialParameters.recentUseType?.id).toBe('event'))
  expect(getLanding().nudges.search).toMatchObject({ activityId: 'birthday-party' })
  expect(getState().search.filter).toMatchObject({
    keyword: 'Birthday Party',
    location: 'San Francisco, CA, USA',
  })

  // The same store is used for the second user, so anything left over from the first one would
  // show here.
  await signIn('guest-2')
  await waitFor(() => expect(getLanding().isReturningUser).toBe(false))
  expect(getLanding().nudges.search).toBeUndefined()
})

test('the name of a place is decoded once if it can not be decoded twice', async () => {
  // The first decoding gives '100% Loft'. The second one fails at "% L", so the first result has
  // to be kept.
  const metadata = { keyword: 'dinner', location: '100%25 Loft', place_id: 'p1' }
  const search = { name: 'search' as const, timestamp: new Date().toISOString(), metadata }
  server.state.history.set('guest-2', [search])
  const { signIn, getState } = createHome()
  await signIn('guest-2')
  await waitFor(() => expect(getState().search.filter.location).toBe('100% Loft'))
  server.state.history.delete('guest-2')
})

test("this phone's own search in the server's history does not change the place", async () => {
  // The phone saves a search in Oakland. The server's record of it names another place and is 500
  // ms newer, so a plain comparison of times would prefer San Francisco.
  const { run, dispatch, signIn, getState, getLanding } = createHome()
  dispatch(postFiltersRequest({ location: 'Oakland' }))
  await run(saveRecentSearch, searchMade({ activityId: 'dinner' })).toPromise()
  const metadata = { keyword: 'dinner', location: 'San%20Francisco', place_id: 'p1' }
  const timestamp = new Date(Date.now() + 500).toISOString()
  server.state.history.set('guest-2', [{ name: 'search', timestamp, metadata }])
  await signIn('guest-2')
  // Wait for the sign-in to take effect first. Checked at once, the place would still be Oakland
  // whatever the sagas do later.
  await waitFor(() => expect(getLanding().isReturningUser).toBe(true))
  expect(getState().search.filter.location).toBe('Oakland')
  server.state.history.delete('guest-2')
})

test('a search on another phone does not move the results that are open on this one', async () => {
  const { dispatch, signIn, getState, getLanding } = createHome()
  dispatch(postFiltersRequest({ location: 'Oakland' }))
  // This opens the results. The nudge may then take up the other phone's search, but the filter
  // behind the results has to stay.
  dispatch(getSearchRequest({}))
  await signIn('guest-1')
  await waitFor(() => expect(getLanding().nudges.search?.activityId).toBe('birthday-party'))
  expect(getState().search.filter.location).toBe('Oakland')
})

test('a late geolocation replaces a guessed place, but no chosen one, and not below open results', async () => {
  const { dispatch, getState, getLanding } = createHome()
  // The test needs three different places: the one where the phone is, a guessed one and a chosen
  // one.
  const [sanFrancisco, losAngeles, chosen] = convertLocation(metros)
  dispatch(getEnvSuccess({ data: { env: { metros } }, message: '' } as never))
  const search = (place: typeof chosen, choose: typeof choosePlace | typeof guessPlace) => {
    dispatch(choose(place))
    dispatch(postFiltersRequest({ location: place.title }))
  }
  // Reports San Francisco's center as the user's position. The pause of 700 ms gives a delayed
  // reaction time to happen, which the checks that nothing changes rely on.
  const locate = () => {
    const data = { country: 'US', ...sanFrancisco.map_center }
    dispatch(getUsersLocationSuccess({ data, message: '' }))
    return new Promise((resolve) => setTimeout(resolve, 700))
  }
  const searched = () => getState().search.filter.location
  // Los Angeles is just a guess, yet it stays while results are open. Clearing the search lets the
  // located place replace it, and the rows are loaded for that place.
  search(losAngeles, guessPlace)
  dispatch(getSearchRequest({}))
  await locate()
  expect(searched()).toBe(losAngeles.title)
  dispatch(clearSearch())
  await waitFor(() => expect(searched()).toBe(sanFrancisco.title))
  await waitFor(() => expect(getLanding().newUserListings.Event?.listings).toHaveLength(8))

  // Loading has to end before the log is emptied, or requests still under way would be counted
  // below.
  await waitFor(() => expect(getLanding().isLoadingPopularListings).toBe(false))
  server.control.requests.length = 0
  // The guess already equals the located place, so nothing should be requested again.
  search(sanFrancisco, guessPlace)
  await locate()
  expect(server.control.requests).toEqual([])

  // Choosing a place after a guess makes it final: the location that arrives afterwards is
  // ignored.
  search(losAngeles, guessPlace)
  search(chosen, choosePlace)
  await locate()
  expect(searched()).toBe(chosen.title)
})

test('listings viewed while signed out are moved to the user who signs in, the newest first', async () => {
  // The key without a user's id holds what was viewed while signed out, as a JSON array with the
  // newest id first.
  await plainStore.setItem('recentlyViewedListings', '["10002","10001"]')
  const { run, dispatch, signIn, getLanding } = createHome()
  await signIn('guest-2')
  await run(getInitialRecentlyViewedListings).toPromise()
  const ids = () => getLanding().recentlyViewedListings.map(({ id }) => id)
  expect(ids()).toEqual(['10002', '10001'])
  // The shared list must be emptied, or the next user to sign in would receive the same listings.
  expect(await plainStore.getItem('recentlyViewedListings')).toBe('[]')
  await waitFor(() => expect(getLanding().recommendedListings).toHaveLength(8))

  // Viewing a listing again moves its id to the front and adds no second entry.
  dispatch(addRecentlyViewedListing({ id: '10001' }))
  await waitFor(() => expect(ids()).toEqual(['10001', '10002']))
  // This key belongs to the user and isn't in `storedKeys`, so the test removes it itself.
  expect(await plainStore.getItem('recentlyViewedListings-guest-2')).toBe('["10001","10002"]')
  await plainStore.removeItem('recentlyViewedListings-guest-2')
})

test('stale responses for the previous place change neither the next search nor its rows', async () => {
  const { dispatch, getState, loadSettings, getLanding } = createHome()
  loadSettings()
  // The viewport is reset along with the place, so the map service has to be asked for it.
  const choose = ({ title, place_id: placeId }: Metro) => {
    dispatch(choosePlace({ title, placeId }))
    dispatch(postFiltersRequest({ location: title, mapViewport: null }))
  }
  const loadRows = () => dispatch(getPopularListings())
  const loaded = () => waitFor(() => expect(getLanding().isLoadingPopularListings).toBe(false))
  // Returns once the server has received the request but not yet answered it, so the caller can
  // change the place in between. The log is emptied first, since an older request to the same path
  // would end the wait too early.
  async function requestSlowly(path: string) {
    server.control.requests.length = 0
    const releaseResponses = server.control.holdRequests(path, 1)
    loadRows()
    await waitFor(() => expect(server.control.received(path)).not.toHaveLength(0))
    return releaseResponses
  }
  // The first test that needs a place caches its viewport.
  const [second, first] = metros
  choose(first)
  const releasePlace = await requestSlowly('/maps')
  // The second place is chosen while the answer for the first is held back. That answer must not
  // set the new search's viewport.
  choose(second)
  releasePlace()
  await loaded()
  // The searches of all rows share it.
  expect(server.control.received('/maps')).toHaveLength(1)
  expect(getState().search.filter.mapViewport).toBeNull()
  expect(getState().searchParamsForPrices).toEqual({})

  const releaseListings = await requestSlowly('/v1/search/listings')
  choose(first)
  loadRows()
  await loaded()
  // Compared by identity below: storing the late response would replace this object even if its
  // content were equal. The wait of 100 ms gives that response time to arrive.
  const rows = getLanding().newUserListings
  releaseListings()
  await new Promise((resolve) => setTimeout(resolve, 100))
  expect(getLanding().newUserListings).toBe(rows)
})

test('if the map service does not know a place, the rows are those of the previous one', async () => {
  const { dispatch, getState, loadSettings, getLanding } = createHome()
  loadSettings()
  // The place id is a known one, but the location's name is not, and the empty viewport forces a
  // lookup.
  const { title, place_id: placeId } = metros[0]
  dispatch(choosePlace({ title, placeId }))
  dispatch(postFiltersRequest({ location: 'Atlantis', mapViewport: null }))
  dispatch(getPopularListings())
  await waitFor(() => expect(getLanding().isLoadingPopularListings).toBe(false))
  // Reads the area of each listings search. There should be three, one for each use type's row,
  // and none without a box.
  const boxes = server.control
    .received('/v1/search/listings')
    .map(({ query }) => query.bbox_of_interest?.[0])
  expect(boxes).toHaveLength(3)
  expect(boxes.every(Boolean)).toBe(true)
  // The search for the new place doesn't use that box.
  expect(getState().search.filter.mapViewport).toBeNull()
})

test('rows that load below open search results do not change the state of that search', async () => {
  const { dispatch, getState, loadSettings, getLanding } = createHome()
  loadSettings()
  // Sets up open results with an id and a first new listing. The rows use the same search
  // endpoint, so their responses could overwrite both values.
  dispatch(getSearchRequest({}))
  dispatch(postSearchId('s1'))
  dispatch(postFirstPageNewListingSpotId('10001'))
  dispatch(getPopularListings())
  await waitFor(() => expect(getLanding().isLoadingPopularListings).toBe(false))
  expect(getLanding().newUserListings.Event?.listings).toHaveLength(8)
  const { searchId, firstPageNewListingSpotId } = getState().search
  expect([searchId, firstPageNewListingSpotId]).toEqual(['s1', '10001'])
})

test('an activity chosen while the rows load stays, and a row that fails does not affect the others', async () => {
  const { dispatch, getState, loadSettings, getLanding } = createHome()
  loadSettings()
  // One of the three row requests fails, which leaves two rows of 8 listings.
  server.control.failNext('/v1/search/listings', 404)
  dispatch(getPopularListings())
  dispatch(postFiltersRequest({ keyword: 'Dinner' }))
  await waitFor(() => expect(getLanding().isLoadingPopularListings).toBe(false))
  // A missing row adds no entry, rather than a 0, so the result is `[8, 8]` whichever row fails.
  const rows = () =>
    Object.values(UseType).flatMap(
      (type) => getLanding().newUserListings[type]?.listings.length ?? [],
    )
  expect(rows()).toEqual([8, 8])
  expect(getLanding().haveListingsFailed).toBe(true)
  expect(getLanding().popularSpaceTypes).toHaveLength(6)
  expect(getState().search.filter.keyword).toBe('Dinner')

  // The same check for a returning user, whose listings go to `popularListings` instead of the
  // rows by use type.
  dispatch(setIsReturningUser(true))
  dispatch(getInitialUseTypeSuccess(activities.find(({ id }) => id === 'event')))
  dispatch(getPopularListings())
  await waitFor(() => expect(getLanding().popularListings).toHaveLength(8))
  expect(getState().search.filter.keyword).toBe('Dinner')
})
