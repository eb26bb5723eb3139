/*
 * Renders one radio row with a title and, if checked, a mark in front of it. It holds no state, so
 * the parent has to pass a new type after a press.
 */
import { StyleSheet, Text, View } from 'react-native'
import { DoneCheckMarkIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'

type Props = {
  /** "checked" or nothing. */
  type?: string
  /** Passed to `onPress` instead of the title. */
  value?: string
  /** The title. */
  children: string
  onPress: (value: string) => void
}

/**
 * Without a value, as in PhotoFilterList, a press on "Garden" passes "Garden" itself.
 */
export const PhotoFilterItem = ({ type, value, children, onPress }: Props) => (
  <TouchableOpacity
    role="radio"
    aria-checked={type === 'checked'}
    activeOpacity={opacityTokens.active}
    onPress={() => onPress(value ?? children)}
    style={styles.row}
  >
    <View style={styles.mark}>{type === 'checked' && <DoneCheckMarkIcon />}</View>
    <Text numberOfLines={2} style={styles.title}>
      {children}
    </Text>
  </TouchableOpacity>
)

/**
 * The mark's box keeps its width when empty, so titles stay aligned and don't shift as the mark
 * moves.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  mark: { width: 24, minHeight: 24 },
  title: { ...legacyTheme.corvantiaTypography.Regular, flex: 1 },
})
