/*
 * Wraps the cross icon in an `IconButton`, which brings the press opacity and the touch area. The
 * localized label is needed because an icon has no text to read out; `color` reaches only the
 * icon.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { localized } from 'app/i18n/localized'
import { CloseIcon } from 'app/icons/namedIcons'
import { IconButton } from './IconButton'

type CloseButtonProps = {
  onPress: () => void
  color?: string
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** The cross that closes a screen, a sheet or a message. */
export const CloseButton = ({ onPress, color, style, testID }: CloseButtonProps) => (
  <IconButton
    aria-label={localized('common.actions.close')}
    onPress={onPress}
    style={style}
    testID={testID}
  >
    <CloseIcon color={color} />
  </IconButton>
)
