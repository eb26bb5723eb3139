/*
 * Puts a header, the sticky row of tabs and both lists into one `ScrollView`, and displays the
 * list of the selected tab. As the lists share one scroll position, the screen keeps an offset for
 * each tab. `changeTab` raises a flag and switches, the layout event of the newly shown list
 * restores its offset and lowers the flag, and scroll events record offsets while the flag is
 * down. Scrolling near the end of the featured list asks `useFeaturedPages` for another page.
 */
import { useFocusEffect, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback, useDeferredValue, useEffect, useRef, useState } from 'react'
import {
  ScrollView,
  StyleSheet,
  Text,
  View,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { BackButton } from 'app/components/buttons/BackButton'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { setShadowOverlay } from 'app/screens/Account/nuxSlice'
import type { IdeasParams } from 'app/screens/IdeasPages/ideasParams'
import { getUgcEligibleBookings } from 'app/screens/IdeasPages/ideasSlice'
import { addOSTrigger } from 'app/session/push'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { AllActivityIdeas } from './AllActivityIdeas'
import { FeaturedIdeasList } from './FeaturedIdeasList'
import { IdeasTab, IdeasTabs, TAB_ROW_HEIGHT } from './IdeasTabs'
import { NuxShade } from './NuxShade'
import { useFeaturedPages } from './useFeaturedPages'

/**
 * The least time between scroll events, in milliseconds. With a larger value, the stored offsets
 * and the check for the next page lag further behind.
 */
const SCROLL_INTERVAL = 480
/** The next page loads at this distance from the end, in points. */
const PAGE_DISTANCE = 600

const screenKeys = {
  [IdeasTab.Featured]: 'IdeasFeaturedScreen',
  [IdeasTab.Activity]: 'IdeasActivityList',
} as const
const triggers = {
  [IdeasTab.Featured]: 'Featured Ideas List',
  [IdeasTab.Activity]: 'Activity Ideas List',
} as const

/** Guests' photos. One tab shows the best of all, the other one a card for each activity. */
export function IdeasScreen() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { top } = useSafeAreaInsets()
  const { params } = useRoute<RouteProp<Partial<IdeasParams>, 'IdeasScreen'>>()
  const { handleFocus } = useScreenTracking()
  const [tab, setTab] = useState<IdeasTab>(
    params?.defaultToActivityTab ? IdeasTab.Activity : IdeasTab.Featured,
  )
  const { hasFailed, retry, loadMore } = useFeaturedPages()
  const scrollView = useRef<ScrollView>(null)
  // Refs, because recording an offset must not re-render the lists and the handlers need the
  // latest value at once.
  const offsets = useRef({ [IdeasTab.Featured]: 0, [IdeasTab.Activity]: 0 })
  const hasChangedTab = useRef(false)
  const isFeatured = tab === IdeasTab.Featured
  // The hidden tab renders after the visible one.
  const shouldRenderHiddenTab = useDeferredValue(true, false)

  // Runs on every focus, so also on the way back from another screen.
  useFocusEffect(
    useCallback(() => {
      dispatch(getUgcEligibleBookings())
    }, [dispatch]),
  )
  // Depends on `tab`, so a switch of tabs counts as a new focus, with the other key. What
  // `handleFocus` returns becomes the cleanup of the focus effect.
  useFocusEffect(useCallback(() => handleFocus(screenKeys[tab]), [handleFocus, tab]))
  useEffect(() => {
    void addOSTrigger('screen', triggers[tab])
  }, [tab])
  // Otherwise the tab bar would stay dimmed.
  useEffect(() => () => void dispatch(setShadowOverlay(false)), [dispatch])

  const changeTab = (next: IdeasTab) => {
    // A tap on the selected tab must not raise the flag. No layout event would follow to lower it,
    // and `handleScroll` would stop recording offsets.
    hasChangedTab.current = next !== tab
    setTab(next)
  }

  /** Restores the tab's scroll offset. If the row of tabs was stuck to the top, it stays there. */
  const restoreOffset = ({ nativeEvent }: LayoutChangeEvent) => {
    const { y, height } = nativeEvent.layout
    // The list being hidden reports a height of 0, and that event must not use up the flag.
    // Layouts without a change of tab, such as after another page of photos, must not move the
    // scroll position.
    if (!hasChangedTab.current || !height) return
    hasChangedTab.current = false
    // The offset at which the row of tabs sticks. A header 150 high puts the list at y = 198, and
    // 198 - 48 = 150.
    const top = y - TAB_ROW_HEIGHT
    const own = offsets.current[tab]
    const other = offsets.current[isFeatured ? IdeasTab.Activity : IdeasTab.Featured]
    // With `top` at 150 and the other tab at 400, an own offset of 0 becomes 150 and one of 900
    // stays. With the other tab at 60, the header was still in view and the own offset is used
    // unchanged.
    const offset = other >= top ? Math.max(own, top) : own
    offsets.current[tab] = offset
    scrollView.current?.scrollTo({ y: offset, animated: false })
  }

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    // Until the new tab's offset is restored, events still have the offset of the other one.
    if (!hasChangedTab.current) offsets.current[tab] = contentOffset.y
    const bottom = contentOffset.y + layoutMeasurement.height
    // With content 3000 high in a view of 800, this holds from offset 1600 on. It can hold for
    // many events in a row; `loadMore` drops the calls made while a page is loading.
    if (isFeatured && bottom >= contentSize.height - PAGE_DISTANCE) loadMore()
  }

  // `stickyHeaderIndices` counts the children of the `ScrollView`, so `IdeasTabs` has to remain
  // the second one. The shade inside the `ScrollView` doesn't reach the safe area above it, which
  // is why the status bar has its own.
  return (
    <ScreenContainer edges={['top']}>
      <ScrollView
        ref={scrollView}
        stickyHeaderIndices={[1]}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={SCROLL_INTERVAL}
        onScroll={handleScroll}
      >
        <View style={styles.header}>
          <BackButton onPress={() => navigation.goBack()} style={styles.back} />
          <Text role="heading" aria-level={1} style={styles.title}>
            {localized('ideas_pages.ideas_screen.screen_title')}
          </Text>
          <Text style={styles.subtitle}>
            {localized('ideas_pages.ideas_screen.screen_subtitle')}
          </Text>
        </View>
        <IdeasTabs selected={tab} onChange={changeTab} />
        <View onLayout={restoreOffset} style={!isFeatured && styles.hidden}>
          <FeaturedIdeasList />
          {hasFailed && <LoadFailure onRetry={retry} />}
        </View>
        <View onLayout={restoreOffset} style={isFeatured && styles.hidden}>
          {(shouldRenderHiddenTab || !isFeatured) && <AllActivityIdeas />}
        </View>
        <NuxShade />
      </ScrollView>
      <View style={[styles.statusBar, { height: top }]}>
        <NuxShade />
      </View>
    </ScreenContainer>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * `hidden` takes a list out of the layout but leaves it mounted, so its state and measured widths
 * survive a change of tab.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 12, gap: 8 },
  back: { alignSelf: 'flex-start', marginBottom: 12 },
  title: corvantiaHeadlines.H3,
  subtitle: { ...corvantiaTypography.Regular, color: colorTokens.gray700 },
  hidden: { display: 'none' },
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0 },
})
