import { useEffect, useRef, useState } from 'react'
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
} from 'react-native'
import { HERO_HEADER_HEIGHT } from './HeroAnimatedHeader'
import type { ListingSectionKey } from './useListingSections'

/** The scroll offset at which the header becomes white. */
const HEADER_SHOWN_FROM = 170

const SCROLL_END_MS = 150

type Options = {
  /** In the order of the page. */
  sections: ListingSectionKey[]
  /** How much of the page the header covers. */
  headerOffset: number
  onSectionReached: (section?: ListingSectionKey) => void
}

/** Scrollspy: returns the section in view, and scrolls to a section. */
export function useSectionScroll({ sections, headerOffset, onSectionReached }: Options) {
  const scrollView = useRef<ScrollView>(null)
  const heights = useRef(new Map<ListingSectionKey, number>())
  const isAppScrolling = useRef(false)
  const scrollEndTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [isHeaderShown, setIsHeaderShown] = useState(false)
  const [activeSection, setActiveSection] = useState<ListingSectionKey | undefined>('photos')

  useEffect(() => () => clearTimeout(scrollEndTimer.current), [])

  /** Summed from heights: browsers report a section's new height, but not that it has moved with those above it. */
  const topOf = (index: number) =>
    sections.slice(0, index).reduce((y, section) => y + (heights.current.get(section) ?? 0), 0)

  const sectionAt = (offset: number) =>
    sections.find((_, index) => topOf(index + 1) - HERO_HEADER_HEIGHT > offset + headerOffset)

  return {
    isHeaderShown,
    activeSection,
    measureSection: (section: ListingSectionKey) => (event: LayoutChangeEvent) => {
      heights.current.set(section, event.nativeEvent.layout.height)
    },
    scrollToSection(section: ListingSectionKey) {
      if (!sections.includes(section)) return
      setActiveSection(section)
      isAppScrolling.current = true
      scrollView.current?.scrollTo({
        y: topOf(sections.indexOf(section)) - headerOffset,
        animated: true,
      })
    },
    scrollProps: {
      ref: scrollView,
      scrollEventThrottle: 16,
      onScrollBeginDrag: () => void (isAppScrolling.current = false),
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        const { y } = nativeEvent.contentOffset
        const section = sectionAt(y)
        if (!isAppScrolling.current) setActiveSection(section)
        // Browsers don't report the start of a drag, so the app's own scroll ends when its events stop.
        clearTimeout(scrollEndTimer.current)
        scrollEndTimer.current = setTimeout(() => (isAppScrolling.current = false), SCROLL_END_MS)
        setIsHeaderShown(y > HEADER_SHOWN_FROM)
        onSectionReached(section)
      },
    },
  }
}
