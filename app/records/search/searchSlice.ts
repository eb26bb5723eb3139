import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { SearchExperimentResult } from 'app/analytics/experiments'
import { FAILURE, IDLE, LOADING, SUCCESS } from 'app/basics/constants'
import { LocaleCurrencies, type CalendarTypeEnum } from 'app/basics/enumerations'
import type { ReviewDates } from 'app/i18n/timeUtils'
import type { ListingItemRecord } from 'app/services/listings/convertListingItemProps'
import type { SavedLocation } from 'app/services/places/savedLocation'
import { startWorker } from 'app/services/state/requestReducers'
import type { RequestStatus } from 'app/services/state/requestStatus'
import { initialFilter, resetFilter, type SearchFilter } from './searchFilter'

/** An option of the server's filter lists. */
export type FilterOption = {
  name: string
  display_name: string
  canonical_id?: string
  /** The picture of a type of space. */
  cloudinary_id?: string
  rank?: number
  estimated_total?: number
  /** The filter section that the option belongs to. */
  section?: string
  /** The guest has chosen it. */
  highlighted?: boolean
}

type FilterLists = Partial<
  Record<
    | 'space_types'
    | 'production_features'
    | 'indoor_features'
    | 'outdoor_features'
    | 'amenities'
    | 'styles'
    | 'ranked_space_types',
    FilterOption[]
  >
>

/** A listing in the response of a search. */
export type SearchHit = ListingItemRecord & {
  _id: string
  neighborhood?: string
  city?: string
  state?: string
  cover_images?: Record<string, string | undefined> | null
  boost_meta?: unknown
  is_new_promo_for_activity?: boolean | null
  is_new_for_activity?: boolean | null
  /** The position among all hits of the search. */
  sortOrder?: number
}

/** The day and times for which a listing was found. */
export type PrefilledDate = {
  listingId: string
  /** Equals `dateString`. */
  date?: string
  dateString: string
  startTime: string
  endTime: string
  startTimeIndex: number
  endTimeIndex: number
  /** The guest hasn't turned the wheels to these times. */
  isPreselected?: boolean
}

type TimeOfDay = { h: number; m: number }

export type DefaultTimes = { start?: TimeOfDay; end?: TimeOfDay }

export type SearchRequestOptions = {
  size?: number
  /** The offset of the first hit. If negative, the next page is loaded. */
  from?: number
  fromMap?: boolean
  suggestFilters?: boolean
  geoExp?: string
  demote?: boolean
  anon_id?: string
  dateless_availability?: boolean
  totalPrice?: boolean
  filter?: SearchFilter
  /** The map goes back to the searched region. */
  resetMap?: boolean
  message?: string
}

export type SearchResultPayload = {
  message: string
  data: Record<string, SearchHit>
  addressType?: string
  suggestedFilters?: FilterOption[]
  total?: number
  nextIndex?: number
  /** The currency of the prices. */
  currency?: string
}

type ExperimentValues = Omit<SearchExperimentResult, 'name' | 'variant'> & {
  name: string | null
  variant: string
  geoExp: string
}

const noExperiment: ExperimentValues = {
  name: '',
  variant: '',
  variantId: '',
  geoExp: '',
  isOverridden: false,
}

/** The message of a search whose response has no listings. */
export const NO_RESULTS = 'No results were returned'

const idle: { message?: string; status: RequestStatus } = { message: '', status: IDLE }

const initialState = {
  filter: initialFilter,
  /** Where the guest searches; the filter only names it. */
  place: {} as SavedLocation,
  /** The user hasn't chosen the place, and their position may still replace it. */
  isPlaceGuessed: false,
  /** The last search has used the filter as it is now. */
  isFilterSearched: false,
  /** The results screen that was opened last has closed, and has cleared its search. */
  isCleared: false,
  searchId: '',
  addressType: 'city',
  foundListings: {} as Record<string, SearchHit>,
  allFilters: {} as FilterLists,
  /** The activity that `allFilters` belong to. */
  allFiltersActivity: '',
  defaultTimesForActivity: {} as DefaultTimes,
  defaultTimesLoaded: false,
  maxResults: 0,
  /** The currency of the last results. It stays when they are cleared. */
  currency: LocaleCurrencies.USD as string,
  nextIndex: -1,
  firstPageNewListingSpotId: null as string | null,
  /** The map has yet to move to the searched region. */
  resetMap: false,
  filtersOpen: false,
  getSearch: idle,
  /** The options of the last request, for a retry. */
  lastRequest: {} as SearchRequestOptions,
  /** The results sheet is collapsed, so that the map is visible. */
  showSearchMap: false,
  experimentValues: noExperiment,
  suggestedFilters: [] as FilterOption[],
  typedInput: {
    locationInput: '',
    activityInput: '',
    locationSelected: {} as SavedLocation,
    activitySelected: '',
    focusedInput: '' as '' | 'activity' | 'location',
  },
  isListingCardShowing: false,
  /** Prefills the booking of the listing that was opened last. */
  prefilledDate: null as PrefilledDate | null,
  /** That day with the hours that opened listings can have, if the app had to ask; null if none are free. */
  freeDays: {} as Record<string, ReviewDates | null | undefined>,
}

type SearchState = typeof initialState

const clearResults = (state: SearchState) => {
  state.foundListings = {}
  state.nextIndex = -1
  state.getSearch = idle
  state.experimentValues = noExperiment
}

/** Adds a page of results. A listing that is already in the list keeps its position. */
function addListings({ foundListings }: SearchState, hits: SearchHit[]) {
  for (const hit of hits) {
    const previous = foundListings[hit._id]
    foundListings[hit._id] = previous ? { ...hit, sortOrder: previous.sortOrder } : hit
  }
}

const setPlace = (state: SearchState, { payload }: PayloadAction<SavedLocation>) => {
  state.place = payload
  state.isPlaceGuessed = false
}

const resetFilters = (state: SearchState) => {
  state.filter = resetFilter(state.filter)
  state.isFilterSearched = false
}

const searchSlice = createSlice({
  name: 'search',
  initialState,
  reducers: {
    getSearchRequest(state, { payload }: PayloadAction<SearchRequestOptions>) {
      const { filter: _searchedFilter, ...request } = payload
      state.lastRequest = request
      state.isFilterSearched = true
      state.isCleared = false
      state.getSearch = { message: payload.message, status: LOADING }
      // A filter may start another search before the map is visible: the reset is still pending then.
      state.resetMap ||= payload.resetMap ?? false
    },
    getSearchSuccess(state, { payload }: PayloadAction<SearchResultPayload>) {
      const { data, total = 0, nextIndex = -1, addressType, suggestedFilters = [] } = payload
      const isComplete = Object.keys(data).length === total
      // The results for a map region replace the previous ones; the list is loaded page by page.
      if (isComplete || state.lastRequest.fromMap) state.foundListings = data
      else addListings(state, Object.values(data))
      if (addressType) state.addressType = addressType
      if (payload.currency) state.currency = payload.currency
      state.maxResults = total
      state.nextIndex = nextIndex
      state.getSearch = { message: payload.message, status: SUCCESS }
      state.suggestedFilters = suggestedFilters
    },
    getSearchFailure(state, { payload }: PayloadAction<{ message: string }>) {
      state.getSearch = { message: payload.message, status: FAILURE }
      // The request has failed: the previous results stay.
      if (payload.message !== NO_RESULTS) return
      // In the list, a response without listings only means that there is no further page.
      if (state.lastRequest.fromMap) state.foundListings = {}
      state.maxResults = Object.keys(state.foundListings).length
      if (!state.maxResults) state.suggestedFilters = []
    },
    endMapReset(state) {
      state.resetMap = false
    },
    /** Clears the results. The response of a pending search is ignored. */
    getSearchIdle: clearResults,
    /** Changes the filter in the store. It sends no request. */
    postFiltersRequest(state, { payload }: PayloadAction<Partial<SearchFilter>>) {
      state.filter = { ...state.filter, ...payload }
      // `mapViewport` alone is set by a search itself, or right before one.
      if (Object.keys(payload).some((field) => field !== 'mapViewport')) {
        state.isFilterSearched = false
      }
    },
    /** The times that nobody has turned become those of another activity, as a part of its search. */
    movePreselectedTimes(state, { payload }: PayloadAction<Partial<SearchFilter>>) {
      if (state.filter.calendar.isPreselected) Object.assign(state.filter, payload)
    },
    choosePlace: setPlace,
    /** Restores the place that was stored before the app was closed. */
    restorePlace: setPlace,
    guessPlace(state, { payload }: PayloadAction<SavedLocation>) {
      state.place = payload
      state.isPlaceGuessed = true
    },
    resetSearchFilters: resetFilters,
    clearSearch(state) {
      resetFilters(state)
      clearResults(state)
      state.isCleared = true
      state.showSearchMap = false
      // Otherwise the next map would leave space for the card, and hide its buttons.
      state.isListingCardShowing = false
      state.maxResults = 0
      state.prefilledDate = null
    },
    postSearchId(state, { payload }: PayloadAction<string>) {
      state.searchId = payload
    },
    postFirstPageNewListingSpotId(state, { payload }: PayloadAction<string>) {
      state.firstPageNewListingSpotId = payload
    },
    clearFirstPageNewListingSpotId(state) {
      state.firstPageNewListingSpotId = null
    },
    getAllFiltersRequest: startWorker(),
    getAllFiltersSuccess(
      state,
      { payload }: PayloadAction<{ activityId: string; data?: FilterLists }>,
    ) {
      state.allFilters = payload.data ?? {}
      state.allFiltersActivity = payload.activityId
    },
    getAllFiltersFailure(_state, _action: PayloadAction<{ message: string }>) {},
    getDefaultTimesByActivityRequest(state, _action: PayloadAction<number[]>) {
      state.defaultTimesLoaded = false
    },
    getDefaultTimesByActivitySuccess(state, { payload }: PayloadAction<{ data?: DefaultTimes }>) {
      state.defaultTimesForActivity = payload.data ?? {}
      state.defaultTimesLoaded = true
    },
    getDefaultTimesByActivityFailure(state) {
      state.defaultTimesLoaded = false
    },
    setFiltersOpen(state, { payload }: PayloadAction<boolean>) {
      state.filtersOpen = payload
    },
    setShowSearchMap(state, { payload }: PayloadAction<boolean>) {
      state.showSearchMap = payload
    },
    setActivityInput(state, { payload }: PayloadAction<string>) {
      state.typedInput.activityInput = payload
    },
    /** Prefills the field with the place of the last search. */
    prefillLocationInput(state) {
      const title = state.place.title || state.place.city || ''
      state.typedInput.locationInput = title
      state.typedInput.locationSelected = title ? { ...state.place, title } : state.place
    },
    setLocationInput(state, { payload }: PayloadAction<string>) {
      state.typedInput.locationInput = payload
    },
    setActivitySelected(state, { payload }: PayloadAction<string>) {
      state.typedInput.activitySelected = payload
    },
    setLocationSelected(state, { payload }: PayloadAction<SavedLocation>) {
      state.typedInput.locationSelected = payload
    },
    setFocusedInput(state, { payload }: PayloadAction<'' | 'activity' | 'location'>) {
      state.typedInput.focusedInput = payload
    },
    setExperimentValues(state, { payload }: PayloadAction<ExperimentValues>) {
      state.experimentValues = payload
    },
    setSearchCalendarType(state, { payload }: PayloadAction<CalendarTypeEnum>) {
      state.filter.calendarType = payload
    },
    setIsListingCardShowing(state, { payload }: PayloadAction<boolean>) {
      state.isListingCardShowing = payload
    },
    setPrefilledDate(state, { payload }: PayloadAction<PrefilledDate>) {
      state.prefilledDate = payload
      state.freeDays = {}
    },
    /** Looks up which of the searched hours are free in a listing. */
    checkPrefilledDate: startWorker<{ listingId: string }>(),
    checkPrefilledDateSuccess(
      state,
      { payload }: PayloadAction<{ listingId: string; day: ReviewDates | null }>,
    ) {
      state.freeDays[payload.listingId] = payload.day
    },
    clearPrefilledDate(state) {
      state.prefilledDate = null
    },
  },
})

export const {
  getSearchRequest,
  getSearchSuccess,
  getSearchFailure,
  endMapReset,
  getSearchIdle,
  postFiltersRequest,
  movePreselectedTimes,
  choosePlace,
  restorePlace,
  guessPlace,
  resetSearchFilters,
  clearSearch,
  postSearchId,
  postFirstPageNewListingSpotId,
  clearFirstPageNewListingSpotId,
  getAllFiltersRequest,
  getAllFiltersSuccess,
  getAllFiltersFailure,
  getDefaultTimesByActivityRequest,
  getDefaultTimesByActivitySuccess,
  getDefaultTimesByActivityFailure,
  setFiltersOpen,
  setShowSearchMap,
  setActivityInput,
  prefillLocationInput,
  setLocationInput,
  setActivitySelected,
  setLocationSelected,
  setFocusedInput,
  setExperimentValues,
  setSearchCalendarType,
  setIsListingCardShowing,
  setPrefilledDate,
  checkPrefilledDate,
  checkPrefilledDateSuccess,
  clearPrefilledDate,
} = searchSlice.actions

export const searchReducer = searchSlice.reducer
