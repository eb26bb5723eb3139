/*
 * Prints an optional title and one bulleted row per rule, in one of two text sizes.
 */
import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { SpecialCharacters } from 'app/i18n/specialCharacters'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

export type RulesVariant = 'normal' | 'small'

/**
 * Without data the group has no rows, and empty strings are dropped: ['a', '', 'b'] gives two
 * rows. The rule text is also the React key, so texts should not repeat within a group.
 */
type Props = { title: string; data?: string[]; variant?: RulesVariant }

/** A group of rules under its title. */
export const CheckoutRule = ({ title, data = [], variant = 'normal' }: Props) => (
  <View style={styles.group}>
    {!!title && (
      <Text style={variant === 'small' ? typography.body1M : typography.body2M}>{title}</Text>
    )}
    {data.filter(Boolean).map((rule) => (
      <Row key={rule} label={rule} variant={variant} />
    ))}
  </View>
)

/**
 * What body1 sets takes precedence over the body2 style, as it comes last in the array. It applies
 * to the label only, so the bullet keeps its size in the small variant.
 */
const Row = ({ label, variant }: { label: string; variant: RulesVariant }) => (
  <View style={styles.row} testID={resolveTestID(testIDs.components.rules.ruleRowContainer)}>
    <Text style={styles.rule}>{SpecialCharacters.Circle}</Text>
    <Text style={[styles.rule, styles.text, variant === 'small' && typography.body1]}>{label}</Text>
  </View>
)

const styles = StyleSheet.create({
  group: { gap: 12 },
  row: { flexDirection: 'row', gap: 8 },
  rule: { ...typography.body2, color: colorTokens.gray600 },
  text: { flex: 1 },
})
