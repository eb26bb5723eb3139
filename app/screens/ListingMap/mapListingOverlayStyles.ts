import type { ViewStyle } from 'react-native'
import {
  MAR_BUTTON_AND_LISTING_SPACING,
  MAR_BUTTON_BOTTOM,
  MAR_BUTTON_HEIGHT,
} from 'app/navigation/hoveringButtonLayout'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

/** Places the selected listing's card over the map, above the row of floating buttons. */
export const mapListingOverlayStyles = (bottomInset: number) => ({
  card: {
    position: 'absolute',
    left: 16,
    right: 16,
    bottom: MAR_BUTTON_BOTTOM + MAR_BUTTON_HEIGHT + (bottomInset || MAR_BUTTON_AND_LISTING_SPACING),
    backgroundColor: colorTokens.baseWhite,
    borderRadius: radiusTokens.rounded9,
    overflow: 'hidden',
  } satisfies ViewStyle,
})
