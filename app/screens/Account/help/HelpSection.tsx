/*
 * Lays out a translated heading with its content below, marked as a second-level heading for
 * screen readers.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { typography } from 'app/theme/typography'

/** One subject of the help page under its heading. */
export const HelpSection = ({ heading, children }: { heading: TextKey; children: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" aria-level={2} style={typography.headline2M}>
      {localized(heading)}
    </Text>
    {children}
  </View>
)

/**
 * The space between sections is padding at the bottom of each one, so sections can be stacked
 * without a wrapper that sets a gap.
 */
const styles = StyleSheet.create({ section: { gap: 8, paddingBottom: 32 } })
