import { Text, type TextProps } from 'react-native'
import { typography } from 'app/theme/typography'

type Props = Pick<TextProps, 'children' | 'style' | 'selectable' | 'numberOfLines' | 'testID'>

/** Running text, as long as it is unless it is given a number of lines. */
export const DescriptionText = ({ style, ...props }: Props) => (
  <Text {...props} style={[typography.body2, style]} />
)
