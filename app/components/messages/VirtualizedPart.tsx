import { useEffect, useRef, useState, type ReactNode, type RefObject } from 'react'
import { View, type ScrollView } from 'react-native'

type Props = { scroller: RefObject<ScrollView | null>; renderContent: () => ReactNode }

/** A virtualised part of a long page in a browser. Two screens away from the viewport, an empty box replaces it. */
export function VirtualizedPart({ scroller, renderContent }: Props) {
  const container = useRef<View>(null)
  const [height, setHeight] = useState<number>()

  useEffect(() => {
    const element = container.current as unknown as HTMLElement
    const observer = new IntersectionObserver(
      (entries) => {
        const { isIntersecting, boundingClientRect } = entries[entries.length - 1]
        // On a covered screen every height is 0. A part that contains the focused element stays rendered.
        if (isIntersecting) setHeight(undefined)
        else if (boundingClientRect.height > 0 && !element.contains(document.activeElement)) {
          setHeight(boundingClientRect.height)
        }
      },
      { root: scroller.current?.getScrollableNode() as unknown as Element, rootMargin: '200% 0px' },
    )
    observer.observe(element)
    return () => observer.disconnect()
  }, [scroller])

  return (
    <View ref={container} style={height !== undefined && { height }}>
      {height === undefined && renderContent()}
    </View>
  )
}
