import type { TextProps } from 'react-native'
import { FittedText } from 'app/components/text/FittedText'
import { corvantiaTypography } from 'app/theme/legacyTheme'

/** The title in a navigator's header, whose size is fixed: a larger font scale applies only as far as it fits. */
export const ScreenTitle = ({ style, ...props }: TextProps) => (
  <FittedText
    role="heading"
    aria-level={1}
    {...props}
    style={[corvantiaTypography.Medium, style]}
  />
)
