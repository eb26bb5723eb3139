import { Portal } from '@gorhom/portal'
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native'
import { useDeferredValue, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Deferred } from 'app/components/layout/Deferred'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { AMOUNT_HIDDEN_UNDER_HEADER } from 'app/navigation/hoveringButtonLayout'
import { MeasureWhileHidden } from 'app/platform/views/earlyLayout'
import { InertWhenCovered } from 'app/platform/views/focusScope'
import { useHearts } from 'app/records/boards/useHearts'
import { selectShowSearchMap } from 'app/records/search/searchSelectors'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { SearchExperimentValuesBottomSheet } from './results/SearchExperimentValuesBottomSheet'
import { SearchHeader } from './results/SearchHeader'
import { SearchList } from './results/SearchList'
import { ResultsWhileSeen, SearchWhileShown } from './results/SearchWhileShown'
import {
  useDateQuestion,
  useDaysToCome,
  useFiltersOfActivity,
  useIsMapMounted,
  useOwnSearch,
  useRefetchOnReconnect,
  useSearchOfLateChoice,
  useSearchOrigin,
  useWayBackToBoard,
} from './results/useSearchScreenEffects'
import { SearchMap } from './SearchMap'
import type { SearchParams } from './searchParams'
import { useShowsSearchExperiment } from './useShowsSearchExperiment'

/** What a search starts once its screen is open. */
function SearchEffects() {
  const { params } = useRoute<RouteProp<SearchParams, 'SearchScreen'>>()
  useWayBackToBoard(params)
  useSearchOrigin()
  useHearts(useAppSelector(selectIsAuthorized))
  useDateQuestion(params?.availabilityAlreadySelected)
  useFiltersOfActivity()
  useOwnSearch()
  useDaysToCome()
  useRefetchOnReconnect()
  return null
}

/** Waits with the results while the filters lie over them, which search by themselves. */
function SearchOfLateChoice() {
  useSearchOfLateChoice()
  return null
}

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
 * The results of the guest's search: a list in a sheet, over a map. The home screen has it drawn ahead,
 * in small pieces; what it starts waits until it opens.
 */
export function SearchScreen() {
  const isFocused = useIsFocused()
  const [isOpened, setIsOpened] = useState(isFocused)
  if (isFocused && !isOpened) setIsOpened(true)
  const isDue = useDeferredValue(true, isOpened) || isOpened
  if (!isDue) return <MeasureWhileHidden />

  return (
    <SearchWhileShown>
      {isOpened && (
        <Deferred>
          <SearchEffects />
        </Deferred>
      )}
      <ResultsWhileSeen>
        {isOpened && <SearchOfLateChoice />}
        <ScreenContainer edges={['top']}>
          <SearchHeader />
          <View style={styles.results}>
            {isOpened && <UnderlyingMap />}
            <SearchList />
          </View>
        </ScreenContainer>
      </ResultsWhileSeen>
    </SearchWhileShown>
  )
}

const styles = StyleSheet.create({
  results: { flex: 1, marginTop: -AMOUNT_HIDDEN_UNDER_HEADER, overflow: 'hidden' },
})
