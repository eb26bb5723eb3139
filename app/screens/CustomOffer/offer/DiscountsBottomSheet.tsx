/*
 * Renders one localized text about discounts, opened from the discount lines of the current rental
 * price.
 */
import { Text } from 'react-native'
import { localized } from 'app/i18n/localized'
import { legacyTheme } from 'app/theme/legacyTheme'

export const DiscountsBottomSheet = () => (
  <Text style={legacyTheme.corvantiaTypography.Regular}>
    {localized('components.discounts_bottom_sheet.description')}
  </Text>
)
