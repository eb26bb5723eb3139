import { useState } from 'react'
import { StyleSheet, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import { legacyTheme } from 'app/theme/legacyTheme'

/** How far the picture is scrolled away when the header becomes white. */
const HEADER_SHOWN_FROM = 170

const { white, transparent } = legacyTheme.colors

/** The header over a picture at the top of a scroll view: clear at first, white further down. */
export function useHeroHeader() {
  const [isShown, setIsShown] = useState(false)
  return {
    headerProps: {
      backgroundColor: isShown ? white : transparent,
      containerStyle: styles.header,
    },
    scrollProps: {
      scrollEventThrottle: 16,
      showsVerticalScrollIndicator: false,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        setIsShown(nativeEvent.contentOffset.y > HEADER_SHOWN_FROM),
    },
  }
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
})
