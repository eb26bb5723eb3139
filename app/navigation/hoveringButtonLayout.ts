import type { ViewStyle } from 'react-native'
import { typography } from 'app/theme/typography'
import { TABBAR_HEIGHT } from './tabBarConfig'

/**
 * How far the results screen's header reaches down over the results. The collapsed results sheet
 * shows a band of the same height: its handle and the line with the number of spaces.
 */
export const AMOUNT_HIDDEN_UNDER_HEADER = 24 + typography.body1MLong.lineHeight + 16

/** Places a row of floating buttons above the tab bar or, without one, above the collapsed results sheet. */
export function getHoveringButtonContainerStyles(bottomInset: number, isTabBarShowing: boolean) {
  const below = isTabBarShowing ? TABBAR_HEIGHT : AMOUNT_HIDDEN_UNDER_HEADER
  return {
    container: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 20 + (bottomInset || 24) + below,
      flexDirection: 'row',
      paddingHorizontal: 24,
    },
    left: { flex: 1, alignItems: 'flex-start' },
    // As wide as its button: with a fixed share of the row, the text could wrap or cover a card's title.
    center: { alignItems: 'center' },
    right: { flex: 1, alignItems: 'flex-end' },
  } satisfies Record<string, ViewStyle>
}

/** A floating map button, with the gaps below it and above it. */
export const MAR_BUTTON_BOTTOM = 24
export const MAR_BUTTON_HEIGHT = 40
export const MAR_BUTTON_AND_LISTING_SPACING = 24

/** How far above the edge a map button floats where there is no tab bar. */
export const getMapButtonBottom = (bottomInset: number) => bottomInset || MAR_BUTTON_BOTTOM

/** The padding at the end of a list that keeps its last card clear of a floating button. */
export const getRoomForButton = (buttonBottom: number) =>
  buttonBottom + MAR_BUTTON_HEIGHT + MAR_BUTTON_AND_LISTING_SPACING
