import { Text, type TextProps } from 'react-native'
import { typography } from 'app/theme/typography'

type Props = Pick<TextProps, 'children' | 'style' | 'selectable' | 'numberOfLines' | 'testID'>

/** Body text, not truncated unless `numberOfLines` is set. */
export const DescriptionText = ({ style, ...props }: Props) => (
  <Text {...props} style={[typography.body2, style]} />
)
