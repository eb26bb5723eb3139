import {
  startTransition,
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
import { localizedWithArgs } from 'app/i18n/localized'
import { userIdleFor } from 'app/platform/device/userIdle'
import { enableMouseDrag } from 'app/platform/views/mouseDrag'

const REST_MS = 300

export type PhotoStripHandle = { scrollToPage: (page: number, animated?: boolean) => void }

type Properties = {
  ref?: Ref<PhotoStripHandle>
  count: number
  /** The page in view, first and later, which the owner keeps. Only its neighbours are drawn beside it. */
  page: number
  onPage: (page: number) => void
  pageWidth: number
  height: number
  pagingEnabled?: boolean
  scrollEnabled?: boolean
  renderPage: (page: number) => ReactNode
  /** For pages without controls of their own: the keyboard reaches the strip itself. */
  tabIndex?: 0
  style?: StyleProp<ViewStyle>
}

/** Pages side by side, light enough for long lists of cards: an empty box stands for the far ones. */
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
}: Properties) {
  const list = useRef<ScrollView>(null)
  // Another list in the same strip may have fewer pages.
  const shown = Math.min(page, count - 1)
  const [start] = useState({ x: Math.max(0, shown) * pageWidth, y: 0 })

  // The pages beside the one in view wait for a touch, or until nobody scrolls the list around them.
  const [reach, setReach] = useState(0)
  useEffect(() => {
    void userIdleFor(REST_MS).then(() => startTransition(() => setReach(1)))
  }, [])
  const first = Math.max(0, shown - reach)
  const drawn = Array.from({ length: Math.min(shown + reach, count - 1) - first + 1 })
  const room = (pages: number) => pages > 0 && <View style={{ width: pages * pageWidth, height }} />

  const scrollToPage = (target: number, animated = true) => {
    if (target >= 0 && target < count) list.current?.scrollTo({ x: target * pageWidth, animated })
  }
  useImperativeHandle(ref, () => ({ scrollToPage }))

  // A browser knows no first offset, and moves no strip that another screen hides.
  useLayoutEffect(() => {
    if (start.x > 0) list.current?.scrollTo({ ...start, animated: false })
  }, [start])
  const moveWhenShown = start.x > 0 ? () => scrollToPage(shown, false) : undefined
  useEffect(() => (scrollEnabled ? enableMouseDrag(list.current) : undefined), [scrollEnabled])

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The end of a scroll is told a moment later. In a browser a strip that is covered by then has no place.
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
      contentOffset={start}
      bounces={false}
      directionalLockEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={follow}
      onTouchStart={() => setReach(1)}
      onLayout={moveWhenShown}
      style={[{ width: pageWidth, height }, style]}
    >
      {room(first)}
      {drawn.map((_, index) => (
        <View key={first + index} style={{ width: pageWidth, height }}>
          {renderPage(first + index)}
        </View>
      ))}
      {room(count - first - drawn.length)}
    </ScrollView>
  )
}
