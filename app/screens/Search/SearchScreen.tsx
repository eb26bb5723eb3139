/*
 * Assembles the search results screen and decides how much of it runs before it is opened. While
 * it is only pre-rendered, it first yields a placeholder and later the header and the list, at low
 * priority. The first focus latches isOpened, which adds the effects and the map under the list.
 * ClearSearchOnLeave wraps everything, and FreezeUnderFilters wraps only the visible parts and the
 * search on filter changes, so the other effects are outside the freeze.
 */
import { Portal } from '@gorhom/portal'
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native'
import { useDeferredValue, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Deferred } from 'app/components/layout/Deferred'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { AMOUNT_HIDDEN_UNDER_HEADER } from 'app/navigation/hoveringButtonLayout'
import { InertWhenCovered } from 'app/platform/views/focusScope'
import { MeasureWhileHidden } from 'app/platform/views/measureWhileHidden'
import { useRefetchSavedListings } from 'app/records/boards/useRefetchSavedListings'
import { selectShowSearchMap } from 'app/records/search/searchSelectors'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ClearSearchOnLeave, FreezeUnderFilters } from './results/ClearSearchOnLeave'
import { SearchExperimentValuesBottomSheet } from './results/SearchExperimentValuesBottomSheet'
import { SearchHeader } from './results/SearchHeader'
import { SearchList } from './results/SearchList'
import {
  useActivityFilters,
  useDatePrompt,
  useDropPastDays,
  useIsMapMounted,
  useRefetchOnReconnect,
  useRestoreSearch,
  useReturnToBoard,
  useSearchOnFilterChange,
  useSearchOrigin,
} from './results/useSearchScreenEffects'
import { SearchMap } from './SearchMap'
import type { SearchParams } from './searchParams'
import { useShowsSearchExperiment } from './useShowsSearchExperiment'

/** Effects that run only once the screen has opened, not while it is pre-rendered. */
function SearchEffects() {
  // The screen can be opened without params, which is why they are read with optional chaining
  // below.
  const { params } = useRoute<RouteProp<SearchParams, 'SearchScreen'>>()
  useReturnToBoard(params)
  useSearchOrigin()
  useRefetchSavedListings(useAppSelector(selectIsAuthorized))
  useDatePrompt(params?.availabilityAlreadySelected)
  useActivityFilters()
  useRestoreSearch()
  useDropPastDays()
  useRefetchOnReconnect()
  return null
}

/** Must be inside `FreezeUnderFilters`: open filters search themselves. */
function SearchOnFilterChange() {
  useSearchOnFilterChange()
  return null
}

/**
 * While the list is on top the map is marked as covered rather than removed. The experiment sheet
 * is placed outside InertWhenCovered and rendered through a Portal, so covering the map does not
 * disable the sheet.
 */
function UnderlyingMap() {
  const isMapMounted = useIsMapMounted()
  const isMapShown = useAppSelector(selectShowSearchMap)
  const showsExperiment = useShowsSearchExperiment()
  return (
    <>
      <InertWhenCovered isCovered={!isMapShown}>
        {isMapMounted ? <SearchMap /> : null}
      </InertWhenCovered>
      {showsExperiment && isMapMounted && (
        <Portal>
          <SearchExperimentValuesBottomSheet />
        </Portal>
      )}
    </>
  )
}

/**
 * The search results: a list in a sheet, over a map. The home screen pre-renders it in an interruptible
 * render (`usePreRenderedSearch`); its effects and the map wait until it opens.
 */
export function SearchScreen() {
  const isFocused = useIsFocused()
  const [isOpened, setIsOpened] = useState(isFocused)
  // A latch: it is set on the first focus and not reset here. Opening a listing above the results
  // takes the focus away, but the effects and the map stay mounted.
  if (isFocused && !isOpened) setIsOpened(true)
  // In a pre-render the initial value is false, so the first pass returns the placeholder and
  // React renders the rest in a deferred pass that it can interrupt. If the screen is focused from
  // the start, the initial value is already true. The second operand covers a screen that opens
  // before the deferred pass is done: it then renders at once.
  const shouldRender = useDeferredValue(true, isOpened) || isOpened
  if (!shouldRender) return <MeasureWhileHidden />

  return (
    <ClearSearchOnLeave>
      {isOpened && (
        <Deferred>
          <SearchEffects />
        </Deferred>
      )}
      <FreezeUnderFilters>
        {isOpened && <SearchOnFilterChange />}
        <ScreenContainer edges={['top']}>
          <SearchHeader />
          <View style={styles.results}>
            {isOpened && <UnderlyingMap />}
            <SearchList />
          </View>
        </ScreenContainer>
      </FreezeUnderFilters>
    </ClearSearchOnLeave>
  )
}

/**
 * Pulls the results up beneath the header by the hidden amount. SearchMap adds the same amount
 * back as its own margin, so change both together.
 */
const styles = StyleSheet.create({
  results: { flex: 1, marginTop: -AMOUNT_HIDDEN_UNDER_HEADER, overflow: 'hidden' },
})
