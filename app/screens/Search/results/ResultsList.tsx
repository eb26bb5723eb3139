import { memo, useDeferredValue, useEffect, useRef, useState, type RefObject } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { FadeIn, type AnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useStore } from 'react-redux'
import { useContextualFiltersExperiment } from 'app/analytics/useExperimentValues'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { Spinner } from 'app/components/buttons/Spinner'
import { ErrorSearch } from 'app/components/ErrorSearch'
import { SheetFlatList, type SheetFlatListMethods } from 'app/components/sheets/sheetScrollables'
import { useScrollEvents } from 'app/components/sheets/useScrollEvents'
import { LoadFailure } from 'app/components/text/LoadFailure'
import {
  getHoveringButtonContainerStyles,
  getRoomForButton,
} from 'app/navigation/hoveringButtonLayout'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { useClearOfBar } from 'app/platform/views/useClearOfBar'
import {
  maxResultsSelector,
  selectFilterSpaceTypes,
  selectHasSearchFailed,
  selectIsSearchIdle,
  selectIsSearchLoading,
  selectRankedSpaceTypeFilters,
} from 'app/records/search/searchSelectors'
import type { SearchHit } from 'app/records/search/searchSlice'
import { SearchListingCard } from 'app/screens/ListingCards/SearchListingCard'
import { selectFoundHits } from 'app/screens/Search/derivedSearchSelectors'
import { filterSections } from 'app/screens/Search/filterSections'
import { useFilterChoice } from 'app/screens/Search/useFilterChoice'
import { useSearch } from 'app/screens/Search/useSearch'
import { useSearchRetry } from 'app/screens/Search/useSearchRetry'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { PhotoCell } from './PhotoCell'
import { SearchListItem } from './SearchListItem'
import { SpaceTypeFilter } from './SpaceTypeFilter'
import { useAugmentedListingData } from './useAugmentedListingData'

/** Ignores touches, so that the price above it receives those within its `hitSlop`. */
const Gap = memo(function Gap() {
  return <View pointerEvents="none" style={styles.gap} />
})

function NoListings() {
  const isIdle = useAppSelector(selectIsSearchIdle)
  const isLoading = useAppSelector(selectIsSearchLoading)
  const { hasFailed, retry } = useSearchRetry()
  if (isIdle) return null
  if (isLoading) return <BouncyLoader containerStyle={styles.loader} />
  return hasFailed ? <LoadFailure onRetry={retry} /> : <ErrorSearch />
}

/** The list's footer: a spinner while a further page loads, or a retry if it has failed. */
const NextPage = memo(function NextPage() {
  const isLoading = useAppSelector(selectIsSearchLoading)
  const hasListings = useAppSelector((state) => selectFoundHits(state).length > 0)
  const { hasFailed, retry } = useSearchRetry()
  if (!hasListings) return null
  if (isLoading) return <Spinner color={colorTokens.baseBlack} style={styles.footer} />
  return hasFailed ? <LoadFailure onRetry={retry} /> : null
})

/** The types of space that suit the activity. Choosing one starts a new search. */
function SpaceTypes({ onChoose }: { onChoose: () => void }) {
  const spaceTypes = useAppSelector(selectRankedSpaceTypeFilters)
  const selected = useAppSelector(selectFilterSpaceTypes)
  const { toggleSelection } = useFilterChoice()
  return (
    <SpaceTypeFilter
      spaceTypes={spaceTypes}
      selectedSpaceTypes={selected.map(({ name }) => name)}
      onSpaceTypeSelect={(name) => {
        toggleSelection(filterSections.SpaceType, name)
        onChoose()
      }}
      containerStyle={styles.spaceTypes}
    />
  )
}

/** Counts the new searches whose results were shown. A further page keeps the first listing, and doesn't count. */
function useSearchCount() {
  const first = useAppSelector((state) => selectFoundHits(state).at(0))
  const [shown, setShown] = useState({ first, count: 0 })
  if (first && first !== shown.first) setShown({ first, count: shown.count + 1 })
  return shown.count
}

/** Runs the rows' modules while the list is pre-rendered. With inline requires they would run at the first row. */
const preloadCards = () => [SearchListItem, SearchListingCard, PhotoCell, FadeIn]

type Props = {
  ref: RefObject<SheetFlatListMethods | null>
  firstListingStyle: AnimatedStyle<ViewStyle>
}

/** The search results, with infinite scrolling. */
export function ResultsList({ ref, firstListingStyle }: Props) {
  const { displayCarousel } = useContextualFiltersExperiment()
  const { performSearch } = useSearch()
  const { augmentedListingData: found } = useAugmentedListingData()
  // The rows of a further page render in an interruptible render, which doesn't block scrolling.
  const deferredRows = useDeferredValue(found)
  // Lets the last listing scroll clear of the map button and the tab bar.
  const { container } = getHoveringButtonContainerStyles(useSafeAreaInsets().bottom, true)
  const clearOfBars = useClearOfBar(getRoomForButton(container.bottom), styles.content)
  const rows = found.length && deferredRows.length ? deferredRows : found
  const { getState } = useStore<RootState>()
  useEffect(() => void preloadCards(), [])
  useRunWhileFocused(
    () => ref.current?.scrollToOffset({ offset: 0, animated: false }),
    [useSearchCount()],
  )

  // Further pages load only after scrolling: a first page that is too short for the sheet would load them all.
  const scrolledListings = useRef<SearchHit[]>(undefined)
  const scrollEvents = useScrollEvents(() => {
    scrolledListings.current = selectFoundHits(getState())
  })

  const loadNextPage = () => {
    const state = getState()
    const listings = selectFoundHits(state)
    // A failed page is retried by the guest, or on reconnect.
    if (selectIsSearchLoading(state) || selectHasSearchFailed(state)) return
    if (scrolledListings.current !== listings) return
    if (maxResultsSelector(state) === listings.length) return
    performSearch({ resetMap: false }, { idle: false })
  }

  return (
    <SheetFlatList
      ref={ref}
      data={rows}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item, index }) => (
        <SearchListItem item={item} index={index} firstListingStyle={firstListingStyle} />
      )}
      ListHeaderComponent={
        displayCarousel ? null : (
          <Animated.View style={firstListingStyle}>
            <SpaceTypes onChoose={() => performSearch({ resetMap: false })} />
          </Animated.View>
        )
      }
      ListEmptyComponent={NoListings}
      ListFooterComponent={NextPage}
      ItemSeparatorComponent={Gap}
      // Deferred, so that it doesn't block scrolling.
      onEndReached={() => void setTimeout(loadNextPage)}
      onEndReachedThreshold={1}
      {...scrollEvents}
      // The cards are costly: one at a time keeps the scrolling smooth. Two are in view at first.
      initialNumToRender={2}
      maxToRenderPerBatch={1}
      windowSize={7}
      removeClippedSubviews
      directionalLockEnabled
      showsVerticalScrollIndicator={false}
      {...clearOfBars}
    />
  )
}

const styles = StyleSheet.create({
  content: { paddingTop: 16 },
  spaceTypes: { marginTop: 8, marginBottom: 20 },
  gap: { height: 24 },
  loader: { minHeight: 240 },
  footer: { marginTop: 24 },
})
