import { type TouchableOpacityProps } from 'react-native'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { opacityTokens } from 'app/theme/opacityTokens'

type Props = TouchableOpacityProps & { 'aria-label': string }

/** An icon that is pressed. A finger may miss it a little. */
export const IconButton = (props: Props) => (
  <TouchableOpacity role="button" activeOpacity={opacityTokens.active} hitSlop={12} {...props} />
)
