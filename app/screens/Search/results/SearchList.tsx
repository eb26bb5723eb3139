/*
 * Lays the search results over the map in a sheet that rests either collapsed, with the map shown,
 * or full, with the list shown. The sheet's position is the source: it drives two shared values,
 * and reactions on the UI thread pass their changes on to the store and to local state. From there
 * the map flag decides which side is interactive, and the tab bar is shown or hidden. Buttons
 * therefore only move the sheet, and the map flag follows.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useRef, useState, type ReactNode } from 'react'
import { Pressable, StyleSheet, Text } from 'react-native'
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { useDispatch, useStore } from 'react-redux'
import { TrackMapButtonClick } from 'app/analytics/mapEvents'
import { ScreenKeys } from 'app/analytics/screenKeys'
import { Deferred } from 'app/components/layout/Deferred'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { bottomSheetStyles } from 'app/components/sheets/bottomSheetStyles'
import { Sheet } from 'app/components/sheets/Sheet'
import { createSheetHandle } from 'app/components/sheets/sheetHandle'
import type { SheetFlatListMethods } from 'app/components/sheets/sheetScrollables'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { activityInSentence } from 'app/i18n/labels'
import { localizedWithArgs } from 'app/i18n/localized'
import { localizedCount } from 'app/i18n/localizedCount'
import { AMOUNT_HIDDEN_UNDER_HEADER } from 'app/navigation/hoveringButtonLayout'
import { setTabBarVisibility } from 'app/navigation/tabBarSlice'
import { useChangeAnnouncement } from 'app/platform/views/announcement'
import { InertWhenCovered } from 'app/platform/views/focusScope'
import {
  maxResultsSelector,
  selectFilterKeyword,
  selectFilterLocation,
  selectHasSearchFailed,
  selectIsSearchIdle,
  selectIsSearchLoading,
  selectShowSearchMap,
} from 'app/records/search/searchSelectors'
import { setShowSearchMap } from 'app/records/search/searchSlice'
import { useBackToList } from 'app/screens/ListingMap/useBackToList'
import { selectFoundHits } from 'app/screens/Search/derivedSearchSelectors'
import { HoveringButtonContainer } from 'app/screens/Search/HoveringButtonContainer'
import { SearchExperimentButton } from 'app/screens/Search/SearchExperimentButton'
import type { SearchParams } from 'app/screens/Search/searchParams'
import { COLLAPSED, FULL } from 'app/screens/Search/searchSheetSnapPoints'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { MAX_FONT_SCALE, typography } from 'app/theme/typography'
import { ResultsList } from './ResultsList'
import { SearchMapButton } from './SearchMapButton'
import { useSearchListAnimations } from './useSearchListAnimations'

/**
 * In milliseconds. It delays only the showing of the tab bar; hiding has no delay.
 */
const TAB_BAR_DELAY = 50

// What changes with a response or with the map is a separate component: re-rendering the sheet is costly.

/** How many spaces were found. While the map is shown, a tap opens the list again. */
function ResultsCount({ showList }: { showList: () => void }) {
  // Decides whether the title is a button. In the list it is a plain heading, and taps on it do
  // nothing.
  const isMapShown = useAppSelector(selectShowSearchMap)
  const total = useAppSelector(maxResultsSelector)
  // There is no total before the first response, and after a failed new search it is still the previous one.
  const isCounted = useAppSelector(
    (state) =>
      selectFoundHits(state).length > 0 ||
      !(selectHasSearchFailed(state) || selectIsSearchLoading(state) || selectIsSearchIdle(state)),
  )
  const activity = activityInSentence(useAppSelector(selectFilterKeyword))
  const texts = 'search_screen.results'
  // With 12 spaces and an activity this gives the counted text for that activity. A first search
  // that is still loading gives the uncounted one. Loading a further page keeps the count, because
  // there are hits already, and a finished search without hits is counted too.
  const getText = () => {
    if (isCounted && activity) return localizedCount(`${texts}.count_for_activity`, total, activity)
    if (isCounted) return localizedCount(`${texts}.count`, total)
    return localizedWithArgs(`${texts}.uncounted.${activity ? 'for_activity' : 'any'}`, activity)
  }
  const text = getText()
  // What the title says when the screen opens is read with it, and it may have been rendered before.
  const isFocused = useIsFocused()
  // Three cases: the text when focused and counted, an empty string when focused without a count,
  // and undefined when the screen isn't focused.
  useChangeAnnouncement(isFocused ? (isCounted ? text : '') : undefined)
  return (
    <Pressable
      accessible={isMapShown}
      role={isMapShown ? 'button' : undefined}
      disabled={!isMapShown}
      onPress={showList}
    >
      <Text
        role="heading"
        aria-level={1}
        aria-live="polite"
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        style={styles.count}
        testID={resolveTestID(testIDs.screens.search.numberOfSpacesLabel)}
      >
        {text}
      </Text>
    </Pressable>
  )
}

/** Only the list or the map is interactive; the other one is inert. */
const InertWhileMapShown = (props: { isOverlay?: boolean; children: ReactNode }) => (
  <InertWhenCovered {...props} isCovered={useAppSelector(selectShowSearchMap)} />
)

/**
 * Renders nothing. It subscribes to the map flag here, so that a change re-renders this component
 * and not the sheet.
 */
function BackToList({ showList }: { showList: () => void }) {
  useBackToList(useAppSelector(selectShowSearchMap), showList)
  return null
}

/** The results, in a sheet over the map. */
export function SearchList() {
  const dispatch = useDispatch()
  const { getState } = useStore<RootState>()
  const isFocused = useIsFocused()
  const { bottom } = useSafeAreaInsets()

  // React calls the initialiser on the first render only, so the handle stays the same for the
  // life of the screen and can be an effect's dependency.
  const [sheet] = useState(createSheetHandle)
  const list = useRef<SheetFlatListMethods>(null)
  // Starts at the same snap point as the sheet's `index` prop. Both shared values go to the sheet
  // and to the animations hook.
  const animatedIndex = useSharedValue(FULL)
  const animatedPosition = useSharedValue(0)
  const { mapButtonStyle, firstListingStyle, shouldHideTabBar } = useSearchListAnimations(
    animatedIndex,
    animatedPosition,
  )

  // Called from two places: by `onAnimate` with the target, as soon as the sheet starts to move,
  // and by the reaction below once it has arrived. Both give the same answer for a completed move,
  // so the second dispatch changes nothing.
  const setIsMapShown = (isShown: boolean) => dispatch(setShowSearchMap(isShown))
  useAnimatedReaction(
    () => animatedIndex.get(),
    (index, before) => {
      // The package doesn't call `onAnimate` when a moving sheet returns to its last snap point, nor for a sheet
      // that was rendered in a covered screen.
      const isAtRest = index === COLLAPSED || index === FULL
      // While the sheet moves, the index has fractional values, which are skipped. `before` is
      // null on the first run, so the initial position is reported too. The reaction runs on the
      // UI thread, and the dispatch has to be scheduled on the JavaScript one.
      if (isAtRest && index !== before) scheduleOnRN(setIsMapShown, index === COLLAPSED)
    },
  )

  // A copy of the shared value in React state, because an effect can't depend on changes of a
  // shared value.
  const [isTabBarHidden, setIsTabBarHidden] = useState(false)
  useAnimatedReaction(
    () => shouldHideTabBar.get(),
    (isHidden, before) => {
      if (isHidden !== before) scheduleOnRN(setIsTabBarHidden, isHidden)
    },
  )
  // Without focus the tab bar is left alone. When focus returns, the effect runs again and applies
  // the current state.
  useEffect(() => {
    if (!isFocused) return
    // When a listing's card closes and the sheet returns, the sheet still counts as closed for a moment.
    const delay = isTabBarHidden ? 0 : TAB_BAR_DELAY
    const timer = setTimeout(() => dispatch(setTabBarVisibility(!isTabBarHidden)), delay)
    // Cancels a pending change if the screen loses focus or the sheet moves on within the delay.
    // Otherwise an outdated timer could show the bar again.
    return () => clearTimeout(timer)
  }, [isFocused, isTabBarHidden, dispatch])

  // Doesn't touch the map flag: that follows from the sheet's movement.
  const showList = () => sheet.snapToIndex(FULL)
  const showMap = () => {
    sheet.snapToIndex(COLLAPSED)
    list.current?.scrollToOffset({ offset: 0, animated: true })
    // Hides the bar at once, without waiting for `shouldHideTabBar` to pass through state and the
    // effect above.
    dispatch(setTabBarVisibility(false))
    // Read at the tap rather than with selectors, which would re-render the sheet whenever the
    // filters change.
    const state = getState()
    TrackMapButtonClick({
      shown: true,
      source: 'search',
      ssoId: ssoIdSelector(state),
      location: selectFilterLocation(state),
      activityType: selectFilterKeyword(state),
    })
  }

  // From a board the list opens, even if the map was shown last.
  const { params } = useRoute<RouteProp<SearchParams, 'SearchScreen'>>()
  // Depends on the whole `params` object, so new params open the list again even if `from` has the
  // same value.
  useEffect(() => {
    if (params?.from === ScreenKeys.BoardScreen) sheet.snapToIndex(FULL)
  }, [params, sheet])

  // With a bottom inset of 34 this is the hidden amount plus 42. The sheet also gets a snap point
  // one unit lower, and `onAnimate` treats targets at or below COLLAPSED as the map.
  const collapsedHeight = AMOUNT_HIDDEN_UNDER_HEADER + bottom + 8

  // `ResultsCount` stays outside the inert wrapper, because it must take the tap that reopens the
  // list while the map is shown. The hovering buttons come after the sheet, so they are drawn over
  // it.
  return (
    <>
      <Sheet
        name={BottomSheetNames.SearchList}
        handle={sheet}
        index={FULL}
        snapPoints={[collapsedHeight - 1, collapsedHeight, '100%']}
        enablePanDownToClose={false}
        enableDynamicSizing={false}
        animateOnMount={false}
        backdropShown={false}
        animatedIndex={animatedIndex}
        animatedPosition={animatedPosition}
        onAnimate={(_from, to) => setIsMapShown(to <= COLLAPSED)}
        handleIndicatorStyle={bottomSheetStyles.indicator()}
        style={bottomSheetStyles.roundedTopCornersLarge}
      >
        <ResultsCount showList={showList} />
        <InertWhileMapShown>
          <ResultsList ref={list} firstListingStyle={firstListingStyle} />
        </InertWhileMapShown>
      </Sheet>
      <BackToList showList={showList} />
      <Deferred>
        <InertWhileMapShown isOverlay>
          <HoveringButtonContainer
            isAnimated
            style={mapButtonStyle}
            renderCenterItem={() => <SearchMapButton onToggle={showMap} />}
            renderRightItem={() => <SearchExperimentButton />}
          />
        </InertWhileMapShown>
      </Deferred>
    </>
  )
}

const styles = StyleSheet.create({
  count: { ...typography.body1MLong, paddingVertical: 8, textAlign: 'center' },
})
