import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { useIsScrolled } from 'app/components/layout/useIsScrolled'
import { emptyTitle, titled } from 'app/navigation/screenPresets'

/** Shows the title in the header while the heading of the list is scrolled out of view. */
export function useTitleOnScroll(title: string) {
  const navigation = useNavigation()
  const [headingHeight, setHeadingHeight] = useState(0)
  const { isScrolled, scrollProps } = useIsScrolled(headingHeight)
  useLayoutEffect(() => {
    // An empty title would still be a heading for screen readers.
    navigation.setOptions(isScrolled ? titled(title) : emptyTitle)
  }, [navigation, isScrolled, title])
  return {
    measureHeading: ({ nativeEvent }: LayoutChangeEvent) =>
      setHeadingHeight(nativeEvent.layout.height),
    scrollProps,
  }
}
