import { Text } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const { corvantiaTypography } = legacyTheme
const style = { ...corvantiaTypography.Medium, color: colorTokens.purple600 }

export const CreateAddonHeaderButton = () => (
  <Text
    role="button"
    onPress={() => Navigate('CreateAddon', {})}
    style={style}
    testID={resolveTestID(testIDs.screens.manageBooking.customOfferAddOns.createButton)}
  >
    {localized('screens.create_board.navigation_header.create_button')}
  </Text>
)
