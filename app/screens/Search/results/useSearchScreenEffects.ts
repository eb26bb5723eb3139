import { useIsFocused } from '@react-navigation/native'
import { startTransition, useEffect, useEffectEvent, useRef, useState } from 'react'
import { useDispatch, useStore } from 'react-redux'
import { changeSource } from 'app/analytics/analyticsSlice'
import { ScreenKeys } from 'app/analytics/screenKeys'
import { useOpenDateTimeOnSearchExperiment } from 'app/analytics/useExperimentValues'
import { CalendarTypeEnum } from 'app/basics/enumerations'
import { whileMounted } from 'app/basics/whileMounted'
import { useToday } from 'app/components/calendar/useToday'
import { nowIn } from 'app/i18n/dates'
import { Navigate } from 'app/navigation/navigationService'
import { openInBoardsTab } from 'app/navigation/openInBoardsTab'
import { useOnBack } from 'app/navigation/useOnBack'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { userIdleFor } from 'app/platform/device/userIdle'
import { dropPastDays } from 'app/records/search/dropPastDays'
import {
  selectEnteredActivity,
  selectHasActivityFilters,
} from 'app/records/search/searchedActivity'
import type { FilterChoice } from 'app/records/search/searchFilter'
import {
  filterSelector,
  selectAllSpaceTypeFilters,
  selectIsFilterSearched,
  selectIsSearchCleared,
  selectIsSearchLoading,
  selectResetMap,
  selectShowSearchMap,
} from 'app/records/search/searchSelectors'
import {
  choosePlace,
  getAllFiltersRequest,
  postFiltersRequest,
  setSearchCalendarType,
} from 'app/records/search/searchSlice'
import { getDefaultSpaceTypeFiltersForActivity } from 'app/screens/Search/defaultSpaceTypes'
import { selectSearchedTimeZone } from 'app/screens/Search/derivedSearchSelectors'
import { dropMissingChoices } from 'app/screens/Search/filters/dropMissingChoices'
import type { SearchParams } from 'app/screens/Search/searchParams'
import { useSearch } from 'app/screens/Search/useSearch'
import { useSearchRetry } from 'app/screens/Search/useSearchRetry'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { profilesMeIsHostSelector } from 'app/session/profileSelectors'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'

/** Sets the analytics origin of the bookings and messages that start here. */
export function useSearchOrigin() {
  const dispatch = useDispatch()
  const isMapShown = useAppSelector(selectShowSearchMap)
  useEffect(() => {
    dispatch(changeSource({ origin: isMapShown ? 'map pin' : 'search thumbnail' }))
  }, [isMapShown, dispatch])
}

/** Going back returns to the board that opened the results, also in another tab or above the tabs. */
export function useReturnToBoard({ from, externalId }: SearchParams['SearchScreen'] = {}) {
  const isHost = useAppSelector(profilesMeIsHostSelector)
  useOnBack(() => {
    if (from === ScreenKeys.BoardScreen) openInBoardsTab(isHost, externalId)
  })
}

/** An experiment: opens the date screen immediately, unless the search already has dates. */
export function useDatePrompt(hasDates = false) {
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const isInExperiment = useOpenDateTimeOnSearchExperiment(hasDates)
  const hasPrompted = useRef(false)
  useEffect(() => {
    if (!isInExperiment || hasDates || !isFocused || hasPrompted.current) return
    hasPrompted.current = true
    dispatch(setSearchCalendarType(CalendarTypeEnum.FLEXIBLE))
    Navigate('SearchDateTimeScreen')
  }, [isInExperiment, hasDates, isFocused, dispatch])
}

/**
 * A board or a listing's address may open another results screen above this one, which clears the search when
 * it closes. This restores the place and the filters, and `useSearchOnFilterChange` searches again.
 */
export function useRestoreSearch() {
  const { dispatch, getState } = useStore<RootState>()
  const isFocused = useIsFocused()
  const lastSearch = useRef<RootState['search']>(undefined)
  // Not on the navigator's focus event, which comes after the effects, and so after the new search.
  useEffect(() => {
    if (!isFocused) return
    if (lastSearch.current && selectIsSearchCleared(getState())) {
      dispatch(choosePlace(lastSearch.current.place))
      dispatch(postFiltersRequest({ mapViewport: null, ...lastSearch.current.filter }))
    }
    return () => {
      lastSearch.current = getState().search
    }
  }, [isFocused, dispatch, getState])
}

/**
 * Searches when the filter has changed. Open filters search themselves (`useLiveSearch`), but not for a change
 * that is made as they close: on phones a price field loses the focus only then.
 */
export function useSearchOnFilterChange() {
  const isSearched = useAppSelector(selectIsFilterSearched)
  const { performSearch } = useSearch()
  useRunWhileFocused(() => {
    if (!isSearched) performSearch({ resetMap: false })
  }, [isSearched])
}

/** The place where a day ends last. */
const LAST_ZONE = 'Pacific/Pago_Pago'

/**
 * Removes past days from the search at midnight; `useSearchOnFilterChange` then searches again. Until the region of a
 * new place is known, a day counts as long as it isn't over everywhere.
 */
export function useDropPastDays() {
  const { dispatch, getState } = useStore<RootState>()
  const timeZone = useAppSelector(selectSearchedTimeZone) || LAST_ZONE
  const today = useToday(timeZone)
  useEffect(() => {
    const filter = filterSelector(getState())
    const search = dropPastDays(filter, nowIn(timeZone))
    if (search !== filter) dispatch(postFiltersRequest(search))
  }, [today, timeZone, dispatch, getState])
}

const MAP_DELAY = 300

/** The map is costly. It mounts once the first results have loaded and the user is idle, or when it is opened. */
export function useIsMapMounted() {
  const isLoading = useAppSelector(selectIsSearchLoading)
  const isMapShown = useAppSelector(selectShowSearchMap)
  const [isMounted, setIsMounted] = useState(false)
  useEffect(() => {
    if (isLoading || isMounted) return
    return whileMounted(async (isShown) => {
      await userIdleFor(MAP_DELAY)
      if (isShown()) startTransition(() => setIsMounted(true))
    })
  }, [isLoading, isMounted])
  return isMounted || isMapShown
}

/** Retries a failed search and missing filter options on reconnect. */
export function useRefetchOnReconnect() {
  const dispatch = useDispatch()
  const { hasFailed, retry } = useSearchRetry()
  const hasOptions = useAppSelector(selectHasActivityFilters)
  useRetryOnReconnect(hasFailed, retry)
  useRetryOnReconnect(!hasOptions, () => dispatch(getAllFiltersRequest()))
}

const namesOf = (choices: FilterChoice[]) => choices.map(({ name }) => name).join()

/**
 * Loads the filter options of the activity. Removes choices that only the previous activity offered, and
 * replaces its default space types with those of this one.
 */
export function useActivityFilters() {
  const { dispatch, getState } = useStore<RootState>()
  const { performSearch } = useSearch()
  const activity = useAppSelector(selectEnteredActivity)
  const options = useAppSelector(selectAllSpaceTypeFilters)

  useEffect(() => {
    dispatch(getAllFiltersRequest())
  }, [activity, dispatch])

  /** The default types that were set here last, and for which activity. The guest may have changed them since. */
  const lastDefaults = useRef({ types: '', activityId: '' })
  const applyActivityFilters = useEffectEvent(() => {
    const filter = filterSelector(getState())
    const validFilter = selectHasActivityFilters(getState())
      ? dropMissingChoices(getState())
      : filter
    const defaultTypes = getDefaultSpaceTypeFiltersForActivity(options, activity)
    const last = lastDefaults.current
    const isGuestsChoice = namesOf(filter.spaceTypes) !== last.types
    const hasNewDefaults = defaultTypes.length > 0 && activity?.id !== last.activityId
    const spaceTypes = isGuestsChoice && !hasNewDefaults ? validFilter.spaceTypes : defaultTypes
    lastDefaults.current = {
      types: namesOf(defaultTypes),
      activityId: defaultTypes.length ? (activity?.id ?? '') : '',
    }
    if (validFilter === filter && namesOf(spaceTypes) === namesOf(filter.spaceTypes)) return
    dispatch(postFiltersRequest({ ...validFilter, spaceTypes }))
    // The search that opened the screen didn't include these changes.
    performSearch({ resetMap: selectResetMap(getState()) })
  })
  useEffect(() => applyActivityFilters(), [options, activity])
}
