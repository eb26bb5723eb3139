import { useRef } from 'react'
import type { LayoutChangeEvent, ScrollView } from 'react-native'

/** The space above the field that stays visible. */
const MARGIN = 16

/** Scrolls a form to its first invalid field. The fields report their positions through `onLayout`. */
export function useScrollToField() {
  const scrollRef = useRef<ScrollView>(null)
  const positions = useRef<Record<string, number>>({})
  return {
    scrollRef,
    /** Props for the view around a field, which must be a direct child of the scrolling content. */
    trackPosition: (name: string) => ({
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        positions.current[name] = nativeEvent.layout.y
      },
    }),
    scrollToFirst(names: string[]) {
      const first = Math.min(...names.map((name) => positions.current[name] ?? Infinity))
      if (first < Infinity) {
        scrollRef.current?.scrollTo({ y: Math.max(first - MARGIN, 0), animated: true })
      }
    },
  }
}
