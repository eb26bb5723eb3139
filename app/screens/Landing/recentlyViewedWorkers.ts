/*
 * Keeps the list of listings viewed last, both on the phone and in the store. At the start, ids
 * from the server's history are merged with those on the phone, the listings are fetched, and
 * recommendations for the newest one are loaded separately. When a listing is viewed, it is
 * fetched and then moved to the front of both lists. Each user has a stored list of their own,
 * next to one for the signed-out state.
 */
import { call, put, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { array, string } from 'app/basics/schema'
import { getRecommendedListings } from 'app/records/listings/listingRequests'
import type { addRecentlyViewedListing as addRecentlyViewedListingAction } from 'app/records/listings/recentlyViewed'
import { findListingsApi } from 'app/screens/Search/searchRequests'
import { convertListingItemProps } from 'app/services/listings/convertListingItemProps'
import { MAX_IDS_IN_URL } from 'app/services/server/buildUrl'
import { reportServerFailure } from 'app/services/server/reportServerFailure'
import { LocalStorage } from 'app/services/state/LocalStorage'
import { quietWorker } from 'app/services/state/worker'
import { spawnForSession } from 'app/session/sessionEnded'
import { ssoIdSelector } from 'app/session/userSelectors'
import { fetchHistory } from './fetchHistory'
import { selectRecentlyViewedListings } from './landingSelectors'
import {
  getRecommendedListingsForIDSuccess,
  MAX_RECENTLY_VIEWED,
  setRecentlyViewedListings,
} from './landingSlice'

const SIGNED_OUT = 'recentlyViewedListings'
/**
 * User 42 gets the key `recentlyViewedListings-42`, and without an id the plain key is used.
 */
const keyOf = (userId?: string) => (userId ? `${SIGNED_OUT}-${userId}` : SIGNED_OUT)

const readIds = async (key: string) =>
  array(string())(await LocalStorage.getItem<unknown>(key, { shouldParseItem: true }))

const report = (step: string, error: unknown) => reportServerFailure(`landing/${step}`, error)

/** Listings viewed while signed out are moved to the first user who signs in and has no list yet. */
async function getRecentlyViewedListingsFromLocal(userId?: string) {
  const own = await readIds(keyOf(userId))
  // An empty list counts as the user's own, so only a user without any stored list takes over the
  // signed-out one.
  if (own || !userId) return own ?? []
  const signedOut = (await readIds(SIGNED_OUT)) ?? []
  if (signedOut.length) {
    // The user's copy is written before the other is emptied, so a failure in between loses no
    // ids.
    await LocalStorage.setItem(keyOf(userId), signedOut)
    await LocalStorage.setItem(SIGNED_OUT, [])
  }
  return signedOut
}

function* getRecentlyViewedListingsFromServer(userId?: string) {
  if (!userId) return []
  try {
    const events = yield* call(fetchHistory, { eventName: 'viewed-listing' } as const)
    // Events without an entity id contribute an empty array and so drop out.
    return events.flatMap(({ entity }) => entity?.id ?? [])
  } catch (error) {
    report('getRecentlyViewedListingsFromServer', error)
    // With an empty result here, the ids on the phone are still shown.
    return []
  }
}

/** The ids of the listings viewed last, the newest first. */
function* getRecentlyViewedListings() {
  const userId = yield* select(ssoIdSelector)
  try {
    const local = yield* call(getRecentlyViewedListingsFromLocal, userId)
    const server = yield* call(getRecentlyViewedListingsFromServer, userId)
    // The phone keeps only what the server doesn't have. With [a, b] on the phone and [b, c] from
    // the server, [a] is stored and the result is [b, c, a]. Server ids go first.
    const rest = local.filter((id) => !server.includes(id))
    if (rest.length < local.length) yield* call(LocalStorage.setItem, keyOf(userId), rest)
    return [...server, ...rest]
  } catch (error) {
    report('getRecentlyViewedListings', error)
    return []
  }
}

function* getRecommendedListingsForID(listingId?: string | null) {
  // Covers an empty list of listings too, where the caller has no first id to pass.
  if (!listingId) return
  try {
    const query = { from: 0, size: MAX_RECENTLY_VIEWED, get_total_price: true }
    const { data } = yield* call(getRecommendedListings, listingId, query)
    yield* put(getRecommendedListingsForIDSuccess(data.map(convertListingItemProps)))
  } catch (error) {
    reportFailure('landing/getRecommendedListingsForID', error)
  }
}

export function* getInitialRecentlyViewedListings() {
  try {
    const ids = yield* call(getRecentlyViewedListings)
    if (!ids.length) return
    // Repeated views are removed before the cut, so that they don't use up the places in the URL.
    // The set keeps the first, and thus newest, occurrence.
    const id = [...new Set(ids)].slice(0, MAX_IDS_IN_URL)
    const { data } = yield* call(findListingsApi, { id, size: MAX_RECENTLY_VIEWED }, true)
    // The response needn't follow the order of the requested ids, so the position in `ids`
    // restores it.
    const listings = data.hits.hits
      .slice(0, MAX_RECENTLY_VIEWED)
      .map(convertListingItemProps)
      .sort((a, b) => ids.indexOf(a.id ?? '') - ids.indexOf(b.id ?? ''))
    yield* put(setRecentlyViewedListings(listings))
    // Detached, so the viewed listings don't wait for the recommendations. The sort above makes
    // the first listing the newest.
    yield* spawnForSession(getRecommendedListingsForID, listings[0]?.id)
  } catch (error) {
    report('getInitialRecentlyViewedListings', error)
  }
}

/** Moves the listing to the start of the list that is stored on the phone. */
async function addRecentlyViewedListingStatic(listingId: string, userId?: string) {
  const ids = (await readIds(keyOf(userId))) ?? []
  // Removing the id before putting it in front avoids a duplicate: viewing c with [a, c, b] stored
  // gives [c, a, b]. The oldest ids beyond the maximum fall off.
  const newest = [listingId, ...ids.filter((id) => id !== listingId)].slice(0, MAX_RECENTLY_VIEWED)
  await LocalStorage.setItem(keyOf(userId), newest)
}

export const addRecentlyViewedListingWorker = quietWorker(
  'landing/addRecentlyViewedListing',
  function* ({ payload: { id } }: ReturnType<typeof addRecentlyViewedListingAction>) {
    if (!id) return
    const previous = yield* select(selectRecentlyViewedListings)
    const { data } = yield* call(findListingsApi, { id })
    const [hit] = data.hits.hits
    // Thrown before anything is written, so an id that finds no listing enters neither the phone's
    // list nor the store.
    if (!hit) throw new Error(`no responses found for listing ${id}`)
    const listing = convertListingItemProps(hit)
    const others = previous.filter((item) => item.id !== listing.id)
    yield* call(addRecentlyViewedListingStatic, id, yield* select(ssoIdSelector))
    yield* put(setRecentlyViewedListings([listing, ...others]))
    if (previous.length === 1) yield* spawnForSession(getRecommendedListingsForID, previous[0].id)
  },
)
