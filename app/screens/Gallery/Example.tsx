import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

type Props = {
  name: string
  children: ReactNode
  /** Side by side instead of one below the other. */
  isRow?: boolean
  /** A dark background for white components. */
  isDark?: boolean
}

/** A component in one state, or in a few that belong together. */
export function Example({ name, children, isRow = false, isDark = false }: Props) {
  return (
    <View style={styles.example}>
      <Text style={styles.name}>{name}</Text>
      <View style={[isRow ? styles.row : styles.column, isDark && styles.dark]}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  example: { gap: 8 },
  name: { ...typography.caption2M, color: colorTokens.gray600 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  column: { gap: 12 },
  dark: { padding: 12, backgroundColor: colorTokens.gray700 },
})
