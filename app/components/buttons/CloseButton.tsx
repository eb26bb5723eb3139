import { TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native'
import { localized } from 'app/i18n/localized'
import { CloseIcon } from 'app/icons/namedIcons'
import { opacityTokens } from 'app/theme/opacityTokens'

export type CloseButtonProps = {
  onPress: () => void
  color?: string
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** The cross that closes a screen, a sheet or a message. */
export const CloseButton = ({ onPress, color, style, testID }: CloseButtonProps) => (
  <TouchableOpacity
    role="button"
    aria-label={localized('common.actions.close')}
    activeOpacity={opacityTokens.active}
    hitSlop={12}
    onPress={onPress}
    style={style}
    testID={testID}
  >
    <CloseIcon color={color} />
  </TouchableOpacity>
)
