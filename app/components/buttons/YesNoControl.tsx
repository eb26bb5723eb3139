/*
 * Renders a question with two joined segments, of which exactly one is selected. The control is
 * controlled: the parent's value decides which segment is filled, and a press only reports the
 * answer through onChange, so nothing changes until the parent passes a new value. The outer
 * component chooses texts, corners and borders, and hands them to a segment component that adds
 * the radio role and the selected look.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { DrinkAlcoholicIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'

type YesNoControlProps = {
  /** Anything but true means No. */
  value: boolean | null | undefined
  /**
   * Gets the answer of the pressed segment, even if that one is already selected, so it can repeat
   * the current value.
   */
  onChange: (value: boolean) => void
  title?: string
  /**
   * Also names the radio group for screen readers, ahead of the title and then of the aria-label.
   */
  label?: string
  yesLabel?: string
  noLabel?: string
  /** For screen readers, if there is neither a title nor a label. */
  'aria-label'?: string
  /** Shows a drink icon beside the control. */
  showIcon?: boolean
  /**
   * Goes to the outermost view that has a layout of its own: the row if the icon shows, otherwise
   * the column with the texts and segments.
   */
  containerStyle?: StyleProp<ViewStyle>
  testID?: string
}

const { switcher, yesNo } = testIDs.components

export function YesNoControl({
  value,
  onChange,
  title,
  label,
  yesLabel,
  noLabel,
  'aria-label': accessibilityLabel,
  showIcon = false,
  containerStyle,
  testID,
}: YesNoControlProps) {
  // Strict, so null and undefined select No: a question without an answer looks the same as one
  // answered with No.
  const isYes = value === true
  // With the icon, the outer view is a row that the icon and the control share 1 to 9. Without it,
  // the outer view gets no style and the inner one takes containerStyle, so that style is applied
  // once in either case. The test ID stays on the inner view.
  return (
    <View style={showIcon && [styles.withIcon, containerStyle]}>
      {showIcon && <DrinkAlcoholicIcon style={styles.icon} />}
      <View style={showIcon ? styles.besideIcon : containerStyle} testID={testID}>
        {!!title && <Text style={styles.title}>{title}</Text>}
        {!!label && <Text style={styles.label}>{label}</Text>}
        <View
          role="radiogroup"
          aria-label={label || title || accessibilityLabel}
          style={styles.segments}
        >
          <Segment
            text={yesLabel || localized('controls.switch.yes')}
            isSelected={isYes}
            onPress={() => onChange(true)}
            style={isYes ? styles.left : [styles.left, styles.openRight]}
            testID={yesNo.yesButton}
          />
          <Segment
            text={noLabel || localized('controls.switch.no')}
            isSelected={!isYes}
            onPress={() => onChange(false)}
            style={isYes ? [styles.right, styles.openLeft] : styles.right}
            testID={yesNo.noButton}
          />
        </View>
      </View>
    </View>
  )
}

type SegmentProps = {
  text: string
  isSelected: boolean
  onPress: () => void
  style: StyleProp<ViewStyle>
  testID: string
}

/**
 * `style` brings what depends on the segment's place. If value is true, No is unselected and gets
 * a border of 1 on three sides, while openLeft removes the one that touches Yes. The text's test
 * ID tells the state, the touchable's tells which segment it is.
 */
function Segment({ text, isSelected, onPress, style, testID }: SegmentProps) {
  return (
    <TouchableOpacity
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.segment, isSelected ? styles.selected : styles.unselected, style]}
      testID={resolveTestID(testID)}
    >
      <Text
        style={[styles.text, isSelected && styles.selectedText]}
        testID={resolveTestID(isSelected ? switcher.switchedOn : switcher.switchedOff)}
      >
        {text}
      </Text>
    </TouchableOpacity>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme
const corner = radiusTokens.rounded2

const styles = StyleSheet.create({
  withIcon: { flexDirection: 'row' },
  icon: { flex: 1 },
  besideIcon: { flex: 9 },
  title: { ...corvantiaHeadlines.H6, marginBottom: 10 },
  label: { ...corvantiaTypography.Medium, color: colorTokens.gray900, marginBottom: 8 },
  segments: { flexDirection: 'row' },
  segment: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 80,
    minHeight: 40,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  selected: { backgroundColor: colorTokens.gray900 },
  unselected: {
    backgroundColor: colorTokens.baseWhite,
    borderWidth: 1,
    borderColor: colorTokens.gray300,
  },
  left: { borderTopLeftRadius: corner, borderBottomLeftRadius: corner },
  right: { borderTopRightRadius: corner, borderBottomRightRadius: corner },
  // Where the segments meet, the unselected one needs no border: the background of the other is the edge.
  openLeft: { borderLeftWidth: 0 },
  openRight: { borderRightWidth: 0 },
  text: { ...corvantiaTypography.Medium, color: colorTokens.gray600, textAlign: 'center' },
  selectedText: { color: colorTokens.baseWhite },
})
