/*
 * Fills the home screen's rows of popular listings and space types. A returning guest gets one
 * search for the recent activity, while a new guest gets one search per use type, all running side
 * by side. Each search also yields suggested filters, whose totals then order the activity's space
 * types. Failures are reported where they occur, so that the action which ends the loading still
 * follows. When the language changes, the use type is derived again before the rows are requested
 * anew.
 */
import { all, call, fork, put, select, take } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { getDeviceLocale } from 'app/i18n/localized'
import { UseType } from 'app/records/listings/useTypes'
import { initialFilter } from 'app/records/search/searchFilter'
import { selectFilterKeyword, selectFilterLocation } from 'app/records/search/searchSelectors'
import { NO_RESULTS, postFiltersRequest, type FilterOption } from 'app/records/search/searchSlice'
import { performSearch } from 'app/screens/Search/performSearch'
import { getFiltersRequestByActivity } from 'app/screens/Search/searchRequests'
import { convertListingItemProps } from 'app/services/listings/convertListingItemProps'
import type { SearchKeyword } from 'app/session/envConfig'
import { selectEnteredActivityByKeyword } from 'app/session/envSelectors'
import { getEnvUserSettingsSuccess } from 'app/session/envSlice'
import type { RootState } from 'app/session/rootState'
import { LANDING_LIMITS } from './homePageSections'
import { selectIsReturningUser } from './landingSelectors'
import {
  failLoadingPopularListings,
  finishLoadingPopularListings,
  getNewUserListingsSuccess,
  getPopularListings,
  getPopularListingsSuccess,
  MAX_SPACE_TYPES,
  releaseLoaderForInitialListings,
} from './landingSlice'
import { getInitialUseType } from './recentSearchWorkers'

/**
 * The rank of an option that has no suggestion or no rank, which places it behind lower ranks when
 * totals are equal.
 */
const NO_RANK = 100

/** The activity's space types, those with the most listings first. */
function* getSuggestedSpaceTypes(
  activity: SearchKeyword | undefined,
  suggestedFilters: FilterOption[] = [],
) {
  // Without a use type or suggestions there is nothing to order by, and the request is saved.
  if (!activity?.use_type || !suggestedFilters.length) return []
  try {
    const { space_types: spaceTypes = [] } = yield* call(getFiltersRequestByActivity, activity.id)
    // Keyed by filter name, which is matched against a space type's canonical id. Suggestions
    // without listings are left out, so their space types count as total 0 with the default rank.
    const candidates = new Map(
      suggestedFilters
        .filter(({ estimated_total = 0 }) => estimated_total > 0)
        .map((filter) => [filter.name, filter]),
    )
    const total = (option: FilterOption) =>
      candidates.get(option.canonical_id ?? '')?.estimated_total ?? 0
    const rank = (option: FilterOption) =>
      candidates.get(option.canonical_id ?? '')?.rank ?? NO_RANK
    // Copied first, because sorting works in place. Rank decides only between equal totals: totals
    // of 12, 40 and 12 with ranks 3, 5 and 1 come out as 40, then the 12 of rank 1, then the 12 of
    // rank 3.
    return [...spaceTypes]
      .sort((a, b) => total(b) - total(a) || rank(a) - rank(b))
      .slice(0, MAX_SPACE_TYPES)
  } catch (error) {
    reportFailure('landing/getSuggestedSpaceTypes', error)
    return []
  }
}

/** One page of listings for an activity. Leaves the guest's own search unchanged. Undefined if the request fails. */
function* performLandingSearch(activity?: SearchKeyword) {
  try {
    const { MAX_HORIZONTAL_LISTINGS: size } = LANDING_LIMITS.POPULAR_LISTINGS
    const location = yield* select(selectFilterLocation)
    // Starts from the initial filter and takes over only the guest's location. The keyword here is
    // the activity's id, whereas the guest's stored filter receives its dropdown value.
    const filter = { ...initialFilter, location, keyword: activity?.id ?? '' }
    const response = yield* call(
      performSearch,
      { from: 0, size, suggestFilters: true, filter },
      true,
    )
    // The data is an object, so the order is restored from `sortOrder`. An entry without one
    // counts as 0.
    const listings = Object.values(response.data)
      .sort((a, b) => (a.sortOrder ?? 0) - (b.sortOrder ?? 0))
      .slice(0, size)
      .map(convertListingItemProps)
    return { activity, listings, suggestedFilters: response.suggestedFilters }
  } catch (error) {
    reportFailure('landing/performLandingSearch', error)
    // Finding nothing is a valid answer with an empty list. Other errors mark the loading as
    // failed and return undefined, which callers take as a sign to store no listings.
    if (error instanceof Error && error.message === NO_RESULTS) return { activity, listings: [] }
    yield* put(failLoadingPopularListings())
    return undefined
  }
}

type LandingSearch = { activity?: SearchKeyword; suggestedFilters?: FilterOption[] }

function* getPopularSpaceTypes({ activity, suggestedFilters }: LandingSearch) {
  const spaceTypes = yield* call(getSuggestedSpaceTypes, activity, suggestedFilters)
  const keywordDropdown = activity?.dropdown ?? ''
  return spaceTypes.map((spaceType) => ({ keywordDropdown, spaceType }))
}

const selectRecentUseTypeActivity = (state: RootState) =>
  state.landing.initialParameters.recentUseType

function* getPopularListingsForReturningUser() {
  try {
    const activity = yield* select(selectRecentUseTypeActivity)
    // Doesn't replace an activity that the guest has chosen.
    if (activity && !(yield* select(selectFilterKeyword))) {
      yield* put(postFiltersRequest({ keyword: activity.dropdown }))
    }
    const found = yield* call(performLandingSearch, activity)
    if (found) {
      const popularSpaceTypes = yield* call(getPopularSpaceTypes, found)
      yield* put(getPopularListingsSuccess({ popularListings: found.listings, popularSpaceTypes }))
    }
  } catch (error) {
    reportFailure('landing/getPopularListingsForReturningUser', error)
  }
  // Stands after the catch, so loading ends whether or not the search succeeded.
  yield* put(finishLoadingPopularListings())
}

const selectNewUserListings = (state: RootState) => state.landing.newUserListings

function* searchUseType(listingType: UseType) {
  const activity = yield* select(selectEnteredActivityByKeyword(listingType.toLowerCase()))
  const found = yield* call(performLandingSearch, activity ?? undefined)
  // An empty array disappears when the results are flattened, so a failed use type adds no row.
  if (!found) return []
  // Space types from an earlier load stay in the row until the new ones arrive.
  const known = (yield* select(selectNewUserListings))[listingType]
  const row = { listings: found.listings, spaceTypes: known?.spaceTypes ?? [], listingType }
  // The listings don't wait for the space types, which take another request.
  yield* put(getNewUserListingsSuccess({ [listingType]: row }))
  const spaceTypes = yield* call(getPopularSpaceTypes, found)
  // The pair is wrapped once more because the caller flattens one level: [[[type, row]], []]
  // becomes [[type, row]], which is what `Object.fromEntries` needs.
  return [[listingType, { ...row, spaceTypes }] as const]
}

function* getPopularListingsForNewUser() {
  try {
    const results = yield* all(
      Object.values(UseType).map((useType) => call(searchUseType, useType)),
    )
    yield* put(getNewUserListingsSuccess(Object.fromEntries(results.flat())))
  } catch (error) {
    reportFailure('landing/getPopularListingsForNewUser', error)
  }
  yield* put(finishLoadingPopularListings())
}

/** Loads the home screen's rows. The app's loader waits for those of a returning guest. */
export function* getPopularListingsWorker() {
  // `call` holds back the release of the loader until the returning guest's rows are done. `fork`
  // lets it go at once, while the new guest's searches continue.
  if (yield* select(selectIsReturningUser)) yield* call(getPopularListingsForReturningUser)
  else yield* fork(getPopularListingsForNewUser)
  yield* put(releaseLoaderForInitialListings())
}

/** Reloads the rows when the language changes: the names of activities and space types are translated. */
export function* reloadInNewLanguage() {
  // Remembered between rounds, since the settings action also arrives when the language is
  // unchanged.
  let locale = getDeviceLocale()
  for (;;) {
    yield* take(getEnvUserSettingsSuccess)
    if (locale === getDeviceLocale()) continue
    locale = getDeviceLocale()
    // Has to finish first, because the reload reads the returning state and the recent activity
    // that it stores.
    yield* call(getInitialUseType)
    yield* put(getPopularListings())
  }
}
