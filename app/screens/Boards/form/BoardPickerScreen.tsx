import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

type Props = {
  title: string
  field: ReactNode
  /** Shows a line between the field and the scrolled list below it. */
  isScrolled?: boolean
  children?: ReactNode
}

/** The layout of a screen that edits one field of the board's form, with suggestions below the input. */
export const BoardPickerScreen = ({ title, field, isScrolled, children }: Props) => (
  <ScreenContainer edges={['bottom']}>
    <Text role="heading" aria-level={1} style={styles.title}>
      {title}
    </Text>
    <View style={[styles.field, isScrolled && styles.scrolled]}>{field}</View>
    {children}
  </ScreenContainer>
)

const styles = StyleSheet.create({
  title: { ...legacyTheme.corvantiaHeadlines.H4, marginTop: 8, marginHorizontal: 16 },
  field: {
    paddingHorizontal: 16,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: 'transparent',
  },
  scrolled: { borderBottomColor: colorTokens.gray300 },
})
