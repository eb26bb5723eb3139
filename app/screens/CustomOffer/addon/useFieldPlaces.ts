import { useRef } from 'react'
import type { LayoutChangeEvent, ScrollView } from 'react-native'

/** So much of what stands above stays in view. */
const MARGIN = 16

/** Knows where the fields of a scrolling form stand, so that none in error stays out of view. */
export function useFieldPlaces() {
  const scrollRef = useRef<ScrollView>(null)
  const places = useRef<Record<string, number>>({})
  return {
    scrollRef,
    /** For the view around the field, which must be a direct child of the scrolling content. */
    keepPlace: (name: string) => ({
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        places.current[name] = nativeEvent.layout.y
      },
    }),
    showFirst(names: string[]) {
      const first = Math.min(...names.map((name) => places.current[name] ?? Infinity))
      if (first < Infinity) {
        scrollRef.current?.scrollTo({ y: Math.max(first - MARGIN, 0), animated: true })
      }
    },
  }
}
