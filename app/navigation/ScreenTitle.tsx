import type { TextProps } from 'react-native'
import { FittedText } from 'app/components/text/FittedText'
import { corvantiaTypography } from 'app/theme/legacyTheme'

/** The title in a navigator's header, whose room is fixed: larger letters grow only as far as it goes. */
export const ScreenTitle = ({ style, ...props }: TextProps) => (
  <FittedText
    role="heading"
    aria-level={1}
    {...props}
    style={[corvantiaTypography.Medium, style]}
  />
)
