/*
 * Lays out one list entry as a row of two columns: a narrow one with the bullet, and one that
 * takes the remaining width. Wrapped lines therefore stay aligned with the first line instead of
 * running under the bullet.
 */
import type { ReactElement } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { SpecialCharacters } from 'app/i18n/specialCharacters'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

type BulletListProps = {
  /**
   * A string gets this row's own text style. An element is rendered as it is, so it has to bring
   * its own style.
   */
  text: string | ReactElement
  /** For entries that may need several lines. */
  isLongVariant?: boolean
}

/** One row of a list with bullet points. */
export function BulletList({ text, isLongVariant = false }: BulletListProps) {
  return (
    <View style={[styles.row, isLongVariant ? styles.long : styles.short]}>
      <View style={styles.bulletColumn}>
        <Text style={styles.bullet}>{SpecialCharacters.Circle} </Text>
      </View>
      <View style={styles.textColumn}>
        {typeof text === 'string' ? <Text style={styles.text}>{text}</Text> : text}
      </View>
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * `short` adds a small gap above the row, `long` a wide one below it.
 */
const styles = StyleSheet.create({
  // The bullet stands beside the first line.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start' },
  short: { marginTop: 2 },
  long: { marginBottom: 16 },
  bulletColumn: { width: 10 },
  bullet: { ...corvantiaTypography.Medium, color: colorTokens.gray900 },
  textColumn: { flex: 1, marginLeft: 5 },
  text: { ...corvantiaTypography.Regular, color: colorTokens.gray900 },
})
