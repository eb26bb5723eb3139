import { colorTokens } from 'app/theme/colorTokens'
import { corvantiaTypography } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import { shadowStyles } from 'app/theme/shadowStyles'

const { baseBlack, baseWhite, gray400 } = colorTokens

/** A pin turns from white to black while it is selected. */
export function usePriceMapPinStyles(isSelected: boolean) {
  const background = isSelected ? baseBlack : baseWhite
  const containerStyle = {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderWidth: 1,
    // A selected pin has a border in its own colour, so that it keeps its size.
    borderColor: isSelected ? baseBlack : gray400,
    borderRadius: radiusTokens.roundedCircular,
    ...shadowStyles.shadowMd,
    backgroundColor: background,
  } as const
  const textStyle = {
    ...corvantiaTypography.SmallBold,
    color: isSelected ? baseWhite : baseBlack,
  } as const
  return {
    containerStyle,
    textStyle,
    instantBookingIconColor: isSelected ? baseWhite : baseBlack,
    favoriteIconColor: isSelected ? baseWhite : colorTokens.purple600,
  }
}
