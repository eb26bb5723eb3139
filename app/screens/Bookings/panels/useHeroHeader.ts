import { StyleSheet } from 'react-native'
import { useIsScrolled } from 'app/components/layout/useIsScrolled'
import { colorTokens } from 'app/theme/colorTokens'

/** The scroll offset from which the header is white. */
const HEADER_SHOWN_FROM = 170

/** The header over a picture at the top of a scroll view: transparent at first, white further down. */
export function useHeroHeader() {
  const { isScrolled, scrollProps } = useIsScrolled(HEADER_SHOWN_FROM)
  return {
    headerProps: {
      backgroundColor: isScrolled ? colorTokens.baseWhite : colorTokens.transparent,
      containerStyle: styles.header,
    },
    scrollProps: { ...scrollProps, showsVerticalScrollIndicator: false },
  }
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
})
