import type { ComponentType } from 'react'
import { TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native'
import { localized } from 'app/i18n/localized'
import { ChevronLeftIcon } from 'app/icons/namedIcons'
import { opacityTokens } from 'app/theme/opacityTokens'

export type BackButtonProps = {
  onPress: () => void
  Icon?: ComponentType
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** The arrow with which a screen leads back. */
export const BackButton = ({ onPress, Icon = ChevronLeftIcon, style, testID }: BackButtonProps) => (
  <TouchableOpacity
    role="button"
    aria-label={localized('components.screen_loader.button.go_back')}
    activeOpacity={opacityTokens.active}
    hitSlop={12}
    onPress={onPress}
    style={style}
    testID={testID}
  >
    <Icon />
  </TouchableOpacity>
)
