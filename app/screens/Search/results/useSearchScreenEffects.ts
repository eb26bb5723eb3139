import { useIsFocused } from '@react-navigation/native'
import { startTransition, useEffect, useEffectEvent, useRef, useState } from 'react'
import { useDispatch, useStore } from 'react-redux'
import { changeSource } from 'app/analytics/analyticsSlice'
import { ScreenKeys } from 'app/analytics/screenKeys'
import { useOpenDateTimeOnSearchExperiment } from 'app/analytics/useExperimentValues'
import { CalendarTypeEnum } from 'app/basics/enumerations'
import { whileMounted } from 'app/basics/whileMounted'
import { useToday } from 'app/components/calendar/useToday'
import { Navigate } from 'app/navigation/navigationService'
import { openInBoardsTab } from 'app/navigation/openInBoardsTab'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { useWayBack } from 'app/navigation/useWayBack'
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
  selectIsSearchForgotten,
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
import { dropMissingChoices } from 'app/screens/Search/filters/dropMissingChoices'
import type { SearchParams } from 'app/screens/Search/searchParams'
import { useSearch } from 'app/screens/Search/useSearch'
import { useSearchRetry } from 'app/screens/Search/useSearchRetry'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { profilesMeIsHostSelector } from 'app/session/profileSelectors'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'

/** Names the place on the screen where a booking or a message may start. */
export function useSearchOrigin() {
  const dispatch = useDispatch()
  const isMapShown = useAppSelector(selectShowSearchMap)
  useEffect(() => {
    dispatch(changeSource({ origin: isMapShown ? 'map pin' : 'search thumbnail' }))
  }, [isMapShown, dispatch])
}

/** A board in another tab, or above the tabs, may have opened the results. */
export function useWayBackToBoard({ from, externalId }: SearchParams['SearchScreen'] = {}) {
  const isHost = useAppSelector(profilesMeIsHostSelector)
  useWayBack(() => {
    if (from === ScreenKeys.BoardScreen) openInBoardsTab(isHost, externalId)
  })
}

/** Some guests are asked for their dates at once, unless the search came with dates. */
export function useDateQuestion(hasDates = false) {
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const isInExperiment = useOpenDateTimeOnSearchExperiment(hasDates)
  const isAsked = useRef(false)
  useEffect(() => {
    if (!isInExperiment || hasDates || !isFocused || isAsked.current) return
    isAsked.current = true
    dispatch(setSearchCalendarType(CalendarTypeEnum.FLEXIBLE))
    Navigate('SearchDateTimeScreen')
  }, [isInExperiment, hasDates, isFocused, dispatch])
}

/**
 * A board or the address of a space may open further results above these, whose search is forgotten when
 * they close. Then this one has its place and its filters back, for `useSearchOfLateChoice` to search.
 */
export function useOwnSearch() {
  const { dispatch, getState } = useStore<RootState>()
  const isFocused = useIsFocused()
  const left = useRef<RootState['search']>(undefined)
  // Not at the navigator's focus event: that comes after the effects, and so after the new search.
  useEffect(() => {
    if (!isFocused) return
    if (left.current && selectIsSearchForgotten(getState())) {
      dispatch(choosePlace(left.current.place))
      dispatch(postFiltersRequest({ mapViewport: null, ...left.current.filter }))
    }
    return () => {
      left.current = getState().search
    }
  }, [isFocused, dispatch, getState])
}

/**
 * The filters search while they lie above the results. What is chosen as they close is left to the
 * results: a phone's price field is left only then.
 */
export function useSearchOfLateChoice() {
  const isSearched = useAppSelector(selectIsFilterSearched)
  const { performSearch } = useSearch()
  useRunWhileFocused(() => {
    if (!isSearched) performSearch({ resetMap: false })
  }, [isSearched])
}

/** Takes days that are over out of the search at midnight; `useSearchOfLateChoice` then searches anew. */
export function useDaysToCome() {
  const { dispatch, getState } = useStore<RootState>()
  const today = useToday()
  useEffect(() => {
    const filter = filterSelector(getState())
    const search = dropPastDays(filter)
    if (search !== filter) dispatch(postFiltersRequest(search))
  }, [today, dispatch, getState])
}

const MAP_DELAY = 300

/** The map is costly: it comes after the first listings, when nobody scrolls them or to whom asks for it. */
export function useIsMapMounted() {
  const isLoading = useAppSelector(selectIsSearchLoading)
  const isWanted = useAppSelector(selectShowSearchMap)
  const [isMounted, setIsMounted] = useState(false)
  useEffect(() => {
    if (isLoading || isMounted) return
    return whileMounted(async (isShown) => {
      await userIdleFor(MAP_DELAY)
      if (isShown()) startTransition(() => setIsMounted(true))
    })
  }, [isLoading, isMounted])
  return isMounted || isWanted
}

/** What was lost with the connection is asked for again when it returns. */
export function useRefetchOnReconnect() {
  const dispatch = useDispatch()
  const { hasFailed, retry } = useSearchRetry()
  const hasOptions = useAppSelector(selectHasActivityFilters)
  useRetryOnReconnect(hasFailed, retry)
  useRetryOnReconnect(!hasOptions, () => dispatch(getAllFiltersRequest()))
}

const namesOf = (choices: FilterChoice[]) => choices.map(({ name }) => name).join()

/**
 * Loads the filters that suit the activity. What only the former one had is no longer chosen, and its usual
 * types of space give way to those of this one.
 */
export function useFiltersOfActivity() {
  const { dispatch, getState } = useStore<RootState>()
  const { performSearch } = useSearch()
  const activity = useAppSelector(selectEnteredActivity)
  const options = useAppSelector(selectAllSpaceTypeFilters)

  useEffect(() => {
    dispatch(getAllFiltersRequest())
  }, [activity, dispatch])

  /** The types that were chosen here last, which the guest may have changed since. */
  const usualTypes = useRef('')
  const suitActivity = useEffectEvent(() => {
    const filter = filterSelector(getState())
    const known = selectHasActivityFilters(getState()) ? dropMissingChoices(getState()) : filter
    const defaultValue = getDefaultSpaceTypeFiltersForActivity(options, activity)
    const isGuestsChoice = namesOf(filter.spaceTypes) !== usualTypes.current
    usualTypes.current = namesOf(defaultValue)
    const spaceTypes = isGuestsChoice && !defaultValue.length ? known.spaceTypes : defaultValue
    if (known === filter && namesOf(spaceTypes) === namesOf(filter.spaceTypes)) return
    dispatch(postFiltersRequest({ ...known, spaceTypes }))
    // The search that opened the screen went without them.
    performSearch({ resetMap: selectResetMap(getState()) })
  })
  useEffect(() => suitActivity(), [options, activity])
}
