import type { ReactNode } from 'react'
import { Text, type StyleProp, type TextStyle } from 'react-native'
import { body } from 'app/theme/typography'

type DescriptionTextProps = {
  children: ReactNode
  style?: StyleProp<TextStyle>
  selectable?: boolean
  /** 0 sets no limit. */
  numberOfLines?: number
  testID?: string
}

export function DescriptionText({
  children,
  style,
  selectable = false,
  numberOfLines = 0,
  testID,
}: DescriptionTextProps) {
  return (
    <Text
      numberOfLines={numberOfLines}
      selectable={selectable}
      style={[body.body2, style]}
      testID={testID}
    >
      {children}
    </Text>
  )
}
