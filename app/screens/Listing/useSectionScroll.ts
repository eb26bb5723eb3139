import { useEffect, useRef, useState } from 'react'
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
} from 'react-native'
import { HERO_HEADER_HEIGHT } from './HeroAnimatedHeader'
import type { SectionKey } from './useListingSections'

/** How far the photos are scrolled away when the header becomes white. */
const HEADER_SHOWN_FROM = 170

const SETTLED_AFTER_MS = 150

type Options = {
  /** What the header covers of the column. */
  headerOffset: number
  onSectionReached: (section?: SectionKey) => void
}

/** Where the page is scrolled to, by its sections. */
export function useSectionScroll({ headerOffset, onSectionReached }: Options) {
  const column = useRef<ScrollView>(null)
  const layouts = useRef(new Map<SectionKey, { y: number; height: number }>())
  const isAppScrolling = useRef(false)
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [isHeaderShown, setIsHeaderShown] = useState(false)
  const [activeSection, setActiveSection] = useState<SectionKey | undefined>('photos')

  useEffect(() => () => clearTimeout(settling.current), [])

  const sectionAt = (offset: number) =>
    [...layouts.current]
      .sort(([, a], [, b]) => a.y - b.y)
      .find(([, { y, height }]) => y + height - HERO_HEADER_HEIGHT > offset + headerOffset)?.[0]

  return {
    isHeaderShown,
    activeSection,
    measureSection: (section: SectionKey) => (event: LayoutChangeEvent) => {
      const { y, height } = event.nativeEvent.layout
      layouts.current.set(section, { y, height })
    },
    scrollToSection(section: SectionKey) {
      const layout = layouts.current.get(section)
      if (!layout) return
      setActiveSection(section)
      isAppScrolling.current = true
      column.current?.scrollTo({ y: layout.y - headerOffset, animated: true })
    },
    scrollProps: {
      ref: column,
      scrollEventThrottle: 16,
      onScrollBeginDrag: () => void (isAppScrolling.current = false),
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        const { y } = nativeEvent.contentOffset
        const section = sectionAt(y)
        if (!isAppScrolling.current) setActiveSection(section)
        // Browsers don't tell when a drag begins, so that the app's own scroll ends with its last step.
        clearTimeout(settling.current)
        settling.current = setTimeout(() => (isAppScrolling.current = false), SETTLED_AFTER_MS)
        setIsHeaderShown(y > HEADER_SHOWN_FROM)
        onSectionReached(section)
      },
    },
  }
}
