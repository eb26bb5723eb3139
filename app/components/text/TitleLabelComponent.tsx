import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { FittedText } from './FittedText'

type TitleLabelComponentProps = {
  children?: ReactNode
  highlighted?: boolean
  subtitle?: boolean
  styles?: StyleProp<TextStyle>
  testID?: string
}

/** A title on one line. */
export function TitleLabelComponent({
  children,
  highlighted = false,
  subtitle = false,
  styles,
  testID,
}: TitleLabelComponentProps) {
  return (
    <FittedText
      role="heading"
      aria-level={2}
      style={[
        ownStyles.title,
        highlighted && ownStyles.highlighted,
        subtitle && ownStyles.subtitle,
        styles,
      ]}
      testID={testID}
    >
      {children}
    </FittedText>
  )
}

const { corvantiaHeadlines, fontSizes } = legacyTheme

const ownStyles = StyleSheet.create({
  title: { ...corvantiaHeadlines.H4, color: colorTokens.gray900, textAlign: 'left' },
  highlighted: { color: colorTokens.purple600 },
  subtitle: { fontSize: fontSizes.md },
})
