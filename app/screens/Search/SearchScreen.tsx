import { Portal } from '@gorhom/portal'
import { useRoute, type RouteProp } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { CoveredReach } from 'app/platform/views/reach'
import { useAppSelector } from 'app/session/useAppSelector'
import { AMOUNT_HIDDEN_UNDER_HEADER } from './hoveringButtonLayout'
import { SearchExperimentValuesBottomSheet } from './results/SearchExperimentValuesBottomSheet'
import { SearchHeader } from './results/SearchHeader'
import { SearchList } from './results/SearchList'
import { SearchWhileShown } from './results/SearchWhileShown'
import {
  useBoardsOnFocus,
  useDateQuestion,
  useFiltersOfActivity,
  useIsMapMounted,
  useReconnection,
  useSearchOrigin,
} from './results/useSearchScreenEffects'
import { SearchMap } from './SearchMap'
import type { SearchParams } from './searchParams'
import { selectShowSearchMap } from './searchSelectors'
import { useShowsSearchExperiment } from './useShowsSearchExperiment'

function Results() {
  const { params } = useRoute<RouteProp<SearchParams, 'SearchScreen'>>()
  const showsExperiment = useShowsSearchExperiment()
  useSearchOrigin()
  useBoardsOnFocus()
  useDateQuestion(params?.availabilityAlreadySelected)
  const isMapMounted = useIsMapMounted()
  const isMapShown = useAppSelector(selectShowSearchMap)
  useFiltersOfActivity()
  useReconnection()

  return (
    <ScreenContainer edges={['top']}>
      <SearchHeader />
      <View style={styles.results}>
        <CoveredReach isCovered={!isMapShown}>{isMapMounted ? <SearchMap /> : null}</CoveredReach>
        <SearchList />
      </View>
      {showsExperiment && isMapMounted && (
        <Portal>
          <SearchExperimentValuesBottomSheet />
        </Portal>
      )}
    </ScreenContainer>
  )
}

/** The results of the guest's search: a list in a sheet, over a map. */
export const SearchScreen = () => (
  <SearchWhileShown>
    <Results />
  </SearchWhileShown>
)

const styles = StyleSheet.create({
  results: { flex: 1, marginTop: -AMOUNT_HIDDEN_UNDER_HEADER, overflow: 'hidden' },
})
