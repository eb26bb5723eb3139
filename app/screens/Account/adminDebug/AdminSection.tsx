/*
 * Frames one part of the debug screen: a thick line above, a heading one level below the screen's
 * title, and then whatever children it is given.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

export const AdminSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" aria-level={2} style={legacyTheme.corvantiaHeadlines.H5}>
      {title}
    </Text>
    {children}
  </View>
)

const styles = StyleSheet.create({
  section: { padding: 16, borderTopWidth: 10, borderTopColor: colorTokens.gray200 },
})
