/*
 * Turns the state of a text field into style lists for its parts, such as the frame, the icons and
 * the letter counter. It calls no React hook and keeps no state: the sheet is created once when
 * the module loads, and a render only picks entries from it. In each list a later entry wins over
 * an earlier one for the same property, and a flag that is off leaves `false`, which React Native
 * skips.
 */
import { Platform, StyleSheet } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { body, typography } from 'app/theme/typography'
import { fieldFrame } from './fieldFrame'

type State = {
  active: boolean
  /**
   * Its frame comes last in the container's list, so where the active or read-only frame sets the
   * same property, the error's value wins.
   */
  hasError: boolean
  /**
   * Used inverted: false adds the read-only frame. This changes the look and does not block
   * typing.
   */
  editable: boolean
  /**
   * With the border, the distance between icon and text grows from 8 to 25: a padding of 12, a
   * line of 1 and a margin of 12.
   */
  rightIconBorder: boolean
  leftIconBorder: boolean
  /** The character limit is reached. */
  limitExhausted: boolean
}

/** The styles of an `Input` in its current state. */
export const useInputStyles = ({
  active,
  hasError,
  editable,
  rightIconBorder,
  leftIconBorder,
  limitExhausted,
}: State) => ({
  textInputContainer: [
    fieldFrame.normal,
    styles.row,
    active && fieldFrame.active,
    !editable && fieldFrame.readOnly,
    hasError && fieldFrame.error,
  ],
  textInput: styles.text,
  textInputLineHeight: styles.lineHeight,
  iconContainer: styles.icon,
  leftIconContainer: [styles.leftIcon, leftIconBorder && styles.leftIconBorder],
  rightIconContainer: [styles.rightIcon, rightIconBorder && styles.rightIconBorder],
  title: styles.title,
  description: styles.description,
  remainLettersIndicator: [styles.remaining, limitExhausted && styles.exhausted],
  mask: styles.mask,
  leftIconLabel: styles.leftIconLabel,
})

/**
 * Has to stand above the sheet, which spreads `Small` from it while the module loads.
 */
const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: 40,
    paddingHorizontal: 12,
    backgroundColor: colorTokens.baseWhite,
  },
  text: {
    ...typography.body2,
    flex: 1,
    minWidth: 0,
    textAlignVertical: 'center',
    // The frame shows the focus instead of the browser's outline.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  // With a line height iOS places the text too low. Android has padding by default.
  lineHeight: Platform.select({
    ios: { lineHeight: undefined },
    android: { paddingTop: 0, paddingBottom: 0, paddingHorizontal: 0 },
    default: {},
  }),
  icon: {
    minWidth: 25,
    maxWidth: 40,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  leftIcon: { paddingRight: 8 },
  leftIconBorder: {
    paddingRight: 12,
    marginRight: 12,
    borderRightWidth: 1,
    borderRightColor: colorTokens.gray500,
  },
  rightIcon: { paddingLeft: 8 },
  rightIconBorder: {
    paddingLeft: 12,
    marginLeft: 12,
    borderLeftWidth: 1,
    borderLeftColor: colorTokens.gray500,
  },
  title: { ...typography.body2M, width: '100%', marginBottom: 8 },
  description: {
    ...corvantiaTypography.Small,
    color: colorTokens.gray600,
    width: '100%',
    marginTop: 8,
  },
  remaining: {
    ...corvantiaTypography.Small,
    color: colorTokens.gray600,
    maxWidth: '20%',
    marginLeft: 8,
    marginRight: 12,
  },
  exhausted: { color: colorTokens.red400 },
  mask: { flex: 1, flexDirection: 'row', alignSelf: 'stretch' },
  leftIconLabel: { ...body.body2, color: colorTokens.gray600 },
})
