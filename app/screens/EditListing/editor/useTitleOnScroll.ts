import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect, useState } from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/** Puts the title into the header while the heading of the list is out of sight. */
export function useTitleOnScroll(title: string) {
  const navigation = useNavigation()
  const [headingHeight, setHeadingHeight] = useState(0)
  const [isScrolled, setIsScrolled] = useState(false)
  useLayoutEffect(() => {
    // An empty title would still be a heading for screen readers.
    navigation.setOptions({ headerTitle: isScrolled ? title : () => null })
  }, [navigation, isScrolled, title])
  return {
    measureHeading: ({ nativeEvent }: LayoutChangeEvent) =>
      setHeadingHeight(nativeEvent.layout.height),
    scrollProps: {
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        setIsScrolled(nativeEvent.contentOffset.y > headingHeight),
    },
  }
}
