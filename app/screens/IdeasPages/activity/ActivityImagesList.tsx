/*
 * Shows an activity's photos in a scrolling list that asks for more as the user nears the end. The
 * photos, page number, loading and failure flags and scroll settings come from the store, and
 * loading more means dispatching the next page number. Heights that the cards have stored come
 * back here as row layouts. A separate subject reports when the photos are being replaced, which
 * drives the loader over the list and the scroll to its top.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useDeferredValue, useEffect, useRef, useState } from 'react'
import {
  FlatList,
  StyleSheet,
  Text,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native'
import { useDispatch } from 'react-redux'
import { useSubject } from 'app/basics/useSubject'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { Spinner } from 'app/components/buttons/Spinner'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import type { IdeasImage } from 'app/screens/IdeasPages/ideasRecords'
import {
  selectActivityDecelerationRate,
  selectActivityHasPages,
  selectActivityImageHeights,
  selectActivityImagePage,
  selectActivityImages,
  selectActivityReloadWindow,
  selectFailedActivityLoad,
  selectIsLoadingActivityImages,
} from 'app/screens/IdeasPages/ideasSelectors'
import { setActivityImagePage } from 'app/screens/IdeasPages/ideasSlice'
import { ActivitiesLoadingSubject$ } from 'app/screens/IdeasPages/ideasSubjects'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { windowHeight } from 'app/theme/window'
import { ActivityCard, getCardHeight } from './ActivityCard'

/**
 * The least time in milliseconds between the scroll events that run the check for the next page.
 */
const SCROLL_INTERVAL = 100
/** Lets the new photos render before the list scrolls to its top. */
const TOP_DELAY = 100

/** For `getItemLayout`, so that the list needn't measure its cards while it scrolls. */
function getCardLayouts(images: IdeasImage[], heights: Record<string, number | undefined>) {
  let offset = 0
  return images.map(({ external_id }, index) => {
    // The length has to come from the same getCardHeight that the card styles itself with, or
    // layout and card would disagree. A photo without a stored height counts as 400 + 56 = 456, if
    // the width's cap allows 400.
    const layout = { index, offset, length: getCardHeight(heights[external_id]) }
    offset += layout.length
    return layout
  })
}

type Props = { activityId: string; activityLabel: string; onRetry: () => void }

export function ActivityImagesList({ activityId, activityLabel, onRetry }: Props) {
  const dispatch = useDispatch()
  const list = useRef<FlatList<IdeasImage>>(null)
  const images = useAppSelector(selectActivityImages)
  const page = useAppSelector(selectActivityImagePage)
  const hasPages = useAppSelector(selectActivityHasPages)
  const isLoading = useAppSelector(selectIsLoadingActivityImages)
  const failedLoad = useAppSelector(selectFailedActivityLoad)
  const decelerationRate = useAppSelector(selectActivityDecelerationRate)
  const reloadWindow = useAppSelector(selectActivityReloadWindow)
  // Each card stores its height as it appears. Deferred, so that the update doesn't block scrolling.
  const heights = useDeferredValue(useAppSelector(selectActivityImageHeights))
  // Rebuilt from the first card on each render, since one changed height moves every card after
  // it.
  const layouts = getCardLayouts(images ?? [], heights)
  // The ref is read when the callback runs, not now, because it is still null during the first
  // render.
  const isCovered = useIsCovered(() => list.current?.scrollToOffset({ offset: 0, animated: true }))

  const loadPage = () => void dispatch(setActivityImagePage(page + 1))
  // A failed further page is retried here through the page number; for other failures the caller's
  // onRetry loads again.
  const retry = failedLoad === 'page' ? loadPage : onRetry
  const failure = failedLoad && <LoadFailure onRetry={retry} />

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    const bottom = contentOffset.y + layoutMeasurement.height
    // With a reloadWindow of 5, a visible height of 700 and a content height of 10000, the limit
    // is 6500, reached at a scroll offset of 5800. A larger reloadWindow loads earlier.
    const isNear = bottom >= contentSize.height - reloadWindow * layoutMeasurement.height
    // Scroll events keep coming while the end is near, so a pending load must block a second
    // request. After a failure scrolling no longer loads; the user has to press retry.
    if (isNear && hasPages && !isLoading && !failedLoad) loadPage()
  }

  // A failed 'list' load shows above the cards, a failed 'page' load below them. Both the loader
  // and the empty message give way to a failure: the loader would hide the error, and the message
  // would wrongly say that no photo matches.
  return (
    <View style={styles.frame}>
      <FlatList
        ref={list}
        data={images}
        keyExtractor={({ external_id }) => external_id}
        getItemLayout={(_images, index) => layouts[index]}
        renderItem={({ item }) => (
          <ActivityCard item={item} activityId={activityId} activityLabel={activityLabel} />
        )}
        showsVerticalScrollIndicator={false}
        bounces={false}
        initialNumToRender={4}
        maxToRenderPerBatch={2}
        windowSize={9}
        decelerationRate={decelerationRate}
        scrollEventThrottle={SCROLL_INTERVAL}
        onScroll={handleScroll}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          <>
            <View style={styles.line} />
            <LinearGradient colors={['rgba(0,0,0,0.02)', 'transparent']} style={styles.shadow} />
            {failedLoad === 'list' && failure}
          </>
        }
        ListFooterComponent={
          <>
            {isLoading && <Spinner />}
            {failedLoad === 'page' && failure}
          </>
        }
        ListEmptyComponent={failedLoad ? null : EmptyActivityImages}
      />
      {(isCovered || !images) && !failedLoad && (
        <View style={styles.cover}>
          <BouncyLoader />
        </View>
      )}
    </View>
  )
}

/** A loader covers the list while its photos are replaced. Then the list scrolls to its top. */
function useIsCovered(scrollToTop: () => void) {
  // Starts covered, so that the loader shows until the subject reports that loading has ended.
  const [isCovered, setIsCovered] = useState(true)
  const timers = useRef<ReturnType<typeof setTimeout>[]>([])
  useSubject(ActivitiesLoadingSubject$, ({ isLoading, delay }) => {
    // A response for the previous filters must not uncover the list while the next request is pending.
    timers.current.forEach(clearTimeout)
    timers.current = []
    // A delayed change can still be cancelled by the next event: if loading is reported with a
    // delay of 300 and ends after 200, an uncovered list is never covered.
    if (delay) timers.current.push(setTimeout(() => setIsCovered(isLoading), delay))
    else setIsCovered(isLoading)
    // Counted from the event, not from the end of the delay, so with a delay over 100 the list
    // scrolls while still covered. It is kept with the other timers so that a new request cancels
    // it.
    if (!isLoading) timers.current.push(setTimeout(scrollToTop, TOP_DELAY))
  })
  // Without this, a pending timer would still set state or scroll after the list has unmounted.
  useEffect(() => () => timers.current.forEach(clearTimeout), [])
  return isCovered
}

/** Shown if no photo has all the selected tags. */
const EmptyActivityImages = () => (
  <View style={styles.empty}>
    <Text style={styles.emptyTitle}>{localized('ideas_pages.activity.empty_state.header')}</Text>
    <Text style={styles.emptyText}>{localized('ideas_pages.activity.empty_state.sub_header')}</Text>
  </View>
)

/**
 * The cover is opaque and repeats the header's thin grey line as its top border, so the line under
 * the pills stays visible while the list is hidden.
 */
const styles = StyleSheet.create({
  frame: { flex: 1 },
  content: { paddingBottom: 24 },
  line: { height: 0.5, backgroundColor: colorTokens.gray400 },
  shadow: { height: 20 },
  cover: {
    ...StyleSheet.absoluteFill,
    borderTopWidth: 0.5,
    borderTopColor: colorTokens.gray400,
    backgroundColor: colorTokens.baseWhite,
  },
  empty: {
    height: windowHeight / 2,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 32,
  },
  emptyTitle: { ...typography.body2M, color: colorTokens.gray600, textAlign: 'center' },
  emptyText: { ...typography.body1Long, color: colorTokens.gray600, textAlign: 'center' },
})
