/*
 * Wraps `IconButton` with a fixed spoken label and a default arrow.
 */
import type { ComponentType } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { localized } from 'app/i18n/localized'
import { ChevronLeftIcon } from 'app/icons/namedIcons'
import { IconButton } from './IconButton'

type BackButtonProps = {
  onPress: () => void
  /**
   * Replaces the arrow but not the label, which still speaks of going back. It is rendered without
   * props, so it must bring its own size and colour.
   */
  Icon?: ComponentType
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** The back arrow of a screen. */
export const BackButton = ({ onPress, Icon = ChevronLeftIcon, style, testID }: BackButtonProps) => (
  <IconButton
    aria-label={localized('components.screen_loader.button.go_back')}
    onPress={onPress}
    style={style}
    testID={testID}
  >
    <Icon />
  </IconButton>
)
