/*
 * Keeps what the home screen shows: rows of listings, space type shortcuts, guest photos and the
 * records behind its prompts. Sagas answer the actions that ask for data and put the results back
 * through the success actions, which cut, merge or replace what is stored. Loading and its result
 * are separate for the popular listings: one action starts them, others deliver rows or a failure,
 * and another ends the loading. The prompts differ, since their success action also ends their
 * loading.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { UseType } from 'app/records/listings/useTypes'
import type { FilterOption } from 'app/records/search/searchSlice'
import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'
import { startWorker } from 'app/services/state/requestReducers'
import type { SearchKeyword } from 'app/session/envConfig'
import { LANDING_LIMITS } from './homePageSections'
import type { Nudges, RecentSearch } from './nudgeRecords'
import type { NudgeType } from './nudgeRules'

export const MAX_RECENTLY_VIEWED = 8
/**
 * Applied in interleave after duplicates are dropped, so a repeated space type doesn't use up a
 * place.
 */
export const MAX_SPACE_TYPES = 6

/** A space type offered as a shortcut, with the activity whose search returned it. */
type PopularSpaceTypeItem = { keywordDropdown: string; spaceType: FilterOption }

/** The listings and space types of one use type, for a new guest. */
type UseTypeListings = {
  listings: ListingCardModel[]
  spaceTypes: PopularSpaceTypeItem[]
  listingType: UseType
}

/** A guest's photo of a booking, merged with the fields of its listing. */
export type GuestPhoto = {
  external_id?: string
  images?: { external_id?: string | null }[]
  guest_name?: { first_name?: string; last_name?: string }
  guest_avatar_id?: string
} & Record<string, unknown>

const initialState = {
  recommendedListings: [] as ListingCardModel[],
  recentlyViewedListings: [] as ListingCardModel[],
  popularListings: [] as ListingCardModel[],
  popularSpaceTypes: [] as PopularSpaceTypeItem[],
  isLoadingPopularListings: false,
  /** Some of the rows failed to load. They keep their previous listings. */
  haveListingsFailed: false,
  /** The app's loader waits for the first listings of the home screen. */
  holdLoaderForInitialListings: true,
  isReturningUser: false,
  micImages: [] as GuestPhoto[],
  initialParameters: { recentUseType: undefined as SearchKeyword | undefined },
  newUserListings: {} as Partial<Record<UseType, UseTypeListings>>,
  nudges: {} as Nudges,
  isNudgesLoading: false,
}

/**
 * Derived from the initial state, which is why its empty lists and undefined values are cast:
 * without the casts the fields would get types too narrow to hold the later data.
 */
type LandingState = typeof initialState

/** Interleaves the lists without duplicates: the first item of each list, then the second of each, and so on. */
function interleave(lists: PopularSpaceTypeItem[][]) {
  // The 0 keeps this a valid length when there are no lists, because Math.max() of nothing is
  // -Infinity.
  const longest = Math.max(0, ...lists.map(({ length }) => length))
  // Row number index holds the item at that index of each list. A list that is too short gives [],
  // which flatMap drops: [a1, a2, a3] and [b1] become [a1, b1], [a2], [a3].
  const interleaved = Array.from({ length: longest }, (_, index) =>
    lists.flatMap((list) => list[index] ?? []),
  )
  // A Map keeps the order of insertion, so a space type found by several activities stays at its
  // earliest place, with the activity that came first. Items without a canonical_id share the key
  // undefined, so one of them remains.
  const byId = new Map<string | undefined, PopularSpaceTypeItem>()
  for (const item of interleaved.flat()) {
    const id = item.spaceType.canonical_id
    if (!byId.has(id)) byId.set(id, item)
  }
  // With three lists of four different space types, the limit of 6 leaves the first two of each
  // list.
  return [...byId.values()].slice(0, MAX_SPACE_TYPES)
}

type Popular = Pick<LandingState, 'popularListings' | 'popularSpaceTypes'>

const landingSlice = createSlice({
  name: 'landing',
  initialState,
  reducers: {
    getRecommendedListingsForIDSuccess(state, { payload }: PayloadAction<ListingCardModel[]>) {
      state.recommendedListings = payload
    },
    // Replaces the whole row and keeps the first 8, so the payload must begin with the listings
    // that matter most.
    setRecentlyViewedListings(state, { payload }: PayloadAction<ListingCardModel[]>) {
      state.recentlyViewedListings = payload.slice(0, MAX_RECENTLY_VIEWED)
    },
    // Forgets an earlier failure at the start of each load. Neither the success nor the failure
    // action resets isLoadingPopularListings, so a load must end with
    // finishLoadingPopularListings, whatever its result.
    getPopularListings(state) {
      state.isLoadingPopularListings = true
      state.haveListingsFailed = false
    },
    failLoadingPopularListings(state) {
      state.haveListingsFailed = true
    },
    // Cuts the listings to the row's limit but stores the space types as they come.
    // getNewUserListingsSuccess writes popularSpaceTypes too, so the later of the two actions
    // decides the shortcuts.
    getPopularListingsSuccess(state, { payload }: PayloadAction<Popular>) {
      const { MAX_LISTINGS } = LANDING_LIMITS.POPULAR_LISTINGS
      state.popularListings = payload.popularListings.slice(0, MAX_LISTINGS)
      state.popularSpaceTypes = payload.popularSpaceTypes
    },
    setIsReturningUser(state, { payload }: PayloadAction<boolean>) {
      state.isReturningUser = payload
    },
    initializeLandingScreen: startWorker(),
    getInitialUseTypeSuccess(state, { payload }: PayloadAction<SearchKeyword | undefined>) {
      state.initialParameters.recentUseType = payload
    },
    getMiCImages: startWorker(),
    getMiCImagesSuccess(state, { payload }: PayloadAction<GuestPhoto[]>) {
      state.micImages = payload
    },
    getNewUserListingsSuccess(state, { payload }: PayloadAction<LandingState['newUserListings']>) {
      // Merges by use type: one that is absent from the payload keeps its earlier listings, so use
      // types can arrive one at a time.
      Object.assign(state.newUserListings, payload)
      // Rebuilt from the merged state rather than the payload, in the order of the UseType enum,
      // so the shortcuts don't depend on which use type arrived first. One that hasn't loaded
      // counts as an empty list.
      state.popularSpaceTypes = interleave(
        Object.values(UseType).map((type) => state.newUserListings[type]?.spaceTypes ?? []),
      )
    },
    finishLoadingPopularListings(state) {
      state.isLoadingPopularListings = false
    },
    // No reducer here sets the flag to true again, so later reloads don't hold the loader.
    releaseLoaderForInitialListings(state) {
      state.holdLoaderForInitialListings = false
    },
    setNudgeSearch(state, { payload }: PayloadAction<RecentSearch | undefined>) {
      state.nudges.search = payload
    },
    // The reducer ignores the payload, which is there for the saga that takes this action.
    getNudges(state, _action: PayloadAction<NudgeType | undefined>) {
      state.isNudgesLoading = true
    },
    /** Checks the prompts again while the last one stays on the screen. */
    refreshNudges: startWorker<undefined>(),
    // The last search and the guest's photo survive unless the payload has those keys. Bookings,
    // review and board don't: one that the payload lacks is dropped, so an outdated prompt can't
    // stay after a reload.
    getNudgesSuccess(state, { payload }: PayloadAction<Nudges>) {
      const { search, mic } = state.nudges
      state.nudges = { search, mic, ...payload }
      state.isNudgesLoading = false
    },
    setIsNudgesLoading(state, { payload }: PayloadAction<boolean>) {
      state.isNudgesLoading = payload
    },
  },
})

export const {
  getRecommendedListingsForIDSuccess,
  setRecentlyViewedListings,
  failLoadingPopularListings,
  getPopularListings,
  getPopularListingsSuccess,
  setIsReturningUser,
  initializeLandingScreen,
  getInitialUseTypeSuccess,
  getMiCImages,
  getMiCImagesSuccess,
  getNewUserListingsSuccess,
  finishLoadingPopularListings,
  releaseLoaderForInitialListings,
  setNudgeSearch,
  getNudges,
  refreshNudges,
  getNudgesSuccess,
  setIsNudgesLoading,
} = landingSlice.actions

export const landingReducer = landingSlice.reducer
