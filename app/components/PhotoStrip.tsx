import { useFocusEffect } from '@react-navigation/native'
import {
  startTransition,
  useCallback,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react'
import {
  ScrollView,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { whileMounted } from 'app/basics/whileMounted'
import { localizedWithArgs } from 'app/i18n/localized'
import { userIdleFor } from 'app/platform/device/userIdle'
import { enableMouseDrag } from 'app/platform/views/mouseDrag'

const IDLE_MS = 300

export type PhotoStripHandle = { scrollToPage: (page: number, animated?: boolean) => void }

type Props = {
  ref?: Ref<PhotoStripHandle>
  count: number
  /** The current page. The parent keeps it in its state. Only this page and its neighbours are rendered. */
  page: number
  onPage: (page: number) => void
  pageWidth: number
  height: number
  pagingEnabled?: boolean
  scrollEnabled?: boolean
  renderPage: (page: number) => ReactNode
  /** Makes the strip itself focusable, for pages without controls of their own. */
  tabIndex?: 0
  style?: StyleProp<ViewStyle>
}

/**
 * A horizontal carousel. Virtualised, so that it is cheap in long lists of cards: empty boxes take the place of
 * distant pages.
 */
export function PhotoStrip({
  ref,
  count,
  page,
  onPage,
  pageWidth,
  height,
  pagingEnabled = true,
  scrollEnabled = true,
  renderPage,
  tabIndex,
  style,
}: Props) {
  const list = useRef<ScrollView>(null)
  // The same strip may get another list with fewer pages.
  const shown = Math.min(page, count - 1)
  const [initialOffset] = useState({ x: Math.max(0, shown) * pageWidth, y: 0 })

  // The neighbours are rendered on the first touch, or once the user no longer scrolls the list around the strip. Their
  // photos don't load for a user who has already opened the next screen.
  const [overscan, setOverscan] = useState(0)
  useFocusEffect(
    useCallback(
      () =>
        whileMounted(async (isFocused) => {
          await userIdleFor(IDLE_MS)
          if (isFocused()) startTransition(() => setOverscan(1))
        }),
      [],
    ),
  )
  const first = Math.max(0, shown - overscan)
  const rendered = Array.from({ length: Math.min(shown + overscan, count - 1) - first + 1 })
  const spacer = (pages: number) =>
    pages > 0 && <View style={{ width: pages * pageWidth, height }} />

  const scrollToPage = (target: number, animated = true) => {
    if (target >= 0 && target < count) list.current?.scrollTo({ x: target * pageWidth, animated })
  }
  useImperativeHandle(ref, () => ({ scrollToPage }))

  // Browsers ignore `contentOffset`, and don't scroll a strip that is hidden by another screen.
  useLayoutEffect(() => {
    if (initialOffset.x > 0) list.current?.scrollTo({ ...initialOffset, animated: false })
  }, [initialOffset])
  const restoreOffset = initialOffset.x > 0 ? () => scrollToPage(shown, false) : undefined
  useEffect(() => (scrollEnabled ? enableMouseDrag(list.current) : undefined), [scrollEnabled])

  const reportPage = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The last scroll event is delayed. In a browser, a strip that has been covered by then has no width.
    if (nativeEvent.layoutMeasurement.width === 0) return
    const seen = Math.round(nativeEvent.contentOffset.x / pageWidth)
    const inside = Math.max(0, Math.min(seen, count - 1))
    if (inside !== page) onPage(inside)
  }

  return (
    <ScrollView
      ref={list}
      horizontal
      tabIndex={tabIndex}
      role={tabIndex === 0 ? 'group' : undefined}
      aria-label={tabIndex === 0 ? localizedWithArgs('spoken.photo', shown + 1) : undefined}
      pagingEnabled={pagingEnabled}
      scrollEnabled={scrollEnabled}
      contentOffset={initialOffset}
      bounces={false}
      directionalLockEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={reportPage}
      onTouchStart={() => setOverscan(1)}
      onLayout={restoreOffset}
      style={[{ width: pageWidth, height }, style]}
    >
      {spacer(first)}
      {rendered.map((_, index) => (
        <View key={first + index} style={{ width: pageWidth, height }}>
          {renderPage(first + index)}
        </View>
      ))}
      {spacer(count - first - rendered.length)}
    </ScrollView>
  )
}
