import { useEffect, useRef, useState, type ReactNode, type RefObject } from 'react'
import { View, type ScrollView } from 'react-native'

type Props = { scroller: RefObject<ScrollView | null>; draw: () => ReactNode }

/** A part of a long page in a browser. Two screens away from the view only its height is left of it. */
export function VirtualizedPart({ scroller, draw }: Props) {
  const place = useRef<View>(null)
  const [height, setHeight] = useState<number>()

  useEffect(() => {
    const element = place.current as unknown as HTMLElement
    const observer = new IntersectionObserver(
      (entries) => {
        const { isIntersecting, boundingClientRect } = entries[entries.length - 1]
        // Under another screen nothing has a height. What has the focus must not lose it.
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
    <View ref={place} style={height !== undefined && { height }}>
      {height === undefined && draw()}
    </View>
  )
}
