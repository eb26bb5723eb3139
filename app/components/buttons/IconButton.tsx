import { type TouchableOpacityProps } from 'react-native'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { opacityTokens } from 'app/theme/opacityTokens'

type Props = TouchableOpacityProps & { 'aria-label': string }

/** A button with only an icon. Its touch area is larger than the icon. */
export const IconButton = (props: Props) => (
  <TouchableOpacity role="button" activeOpacity={opacityTokens.active} hitSlop={12} {...props} />
)
