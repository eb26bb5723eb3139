import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

type SeparatorProps = {
  /** `Separator.DIRECTION_COLUMN` or `Separator.DIRECTION_ROW`. */
  direction?: number
  size?: number
  /** Draws a line with this text in its middle instead of a gap. */
  text?: string
  color?: string
  separatorStyles?: StyleProp<ViewStyle>
}

/** A gap of a given size in a column or a row, or a line around a short text. */
export function Separator({
  direction = Separator.DIRECTION_COLUMN,
  size = 0,
  text,
  color = 'transparent',
  separatorStyles,
}: SeparatorProps) {
  if (text) {
    return (
      <View style={styles.row}>
        <View style={styles.line} />
        <Text style={styles.text}>{text}</Text>
        <View style={styles.line} />
      </View>
    )
  }
  const gap = direction === Separator.DIRECTION_COLUMN ? { height: size } : { width: size }
  return <View style={[gap, !!color && { backgroundColor: color }, separatorStyles]} />
}

Separator.DIRECTION_COLUMN = 0
Separator.DIRECTION_ROW = 1

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  line: { flex: 1, height: 1, backgroundColor: colorTokens.gray300 },
  text: { ...corvantiaTypography.Tiny, color: colorTokens.gray900, marginHorizontal: 8 },
})
