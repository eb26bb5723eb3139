/*
 * Lays out a heading, a description and any content one below the other, closed by a divider.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

type Props = { title: string; description: string; children: ReactNode }

/** A section of the account's payments screen. */
export const PaymentsSection = ({ title, description, children }: Props) => (
  <View>
    <View style={styles.section}>
      <Text role="heading" aria-level={2} style={typography.headline1M}>
        {title}
      </Text>
      <Text style={styles.description}>{description}</Text>
      {children}
    </View>
    <Divider />
  </View>
)

/**
 * The gap separates heading, description and content alike, so children need no top margin. The
 * divider lies outside this box, below its padding.
 */
const styles = StyleSheet.create({
  section: { gap: 8, paddingVertical: 16 },
  description: { ...typography.body2, color: colorTokens.gray600 },
})
