/*
 * Draws a square, pressable picture with its title on a dark overlay, and marks it when selected.
 * The caller supplies the picture as children and owns the selection; the cell only reports
 * presses. Being drawn in order, the overlay covers the picture, and the check mark lies above
 * both.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { pressedState } from 'app/platform/views/pressedState'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { faces } from 'app/theme/typography'

const ids = testIDs.components.photoCell

type Props = {
  /**
   * Shown on at most two lines. Thirteen characters in a row without a space switch to the smaller
   * font: "Konferenzraum" has exactly 13, while "Baby shower" has no run that long.
   */
  title: string
  /**
   * Sets the pressed state for screen readers, the darker overlay and the check mark. The mark is
   * hidden from screen readers, which would otherwise read out its "2".
   */
  isSelected?: boolean
  onPress: () => void
  /** The picture. */
  children: ReactNode
  /**
   * Applied last, so it can replace the 104 by 104 size; the overlay fills whatever size results.
   */
  containerStyle?: StyleProp<ViewStyle>
}

/** Such as "Konferenzraum", which would be broken at the photo's edge. */
const longWord = /\S{13}/

/** A selectable square photo with a title. */
export const PhotoCell = ({
  title,
  isSelected = false,
  onPress,
  children,
  containerStyle,
}: Props) => (
  <TouchableOpacity
    role="button"
    {...pressedState(isSelected)}
    activeOpacity={opacityTokens.active}
    onPress={onPress}
    style={[styles.cell, containerStyle]}
  >
    {children}
    <View
      style={[styles.overlay, isSelected && styles.selected]}
      testID={resolveTestID(ids.photoCellIcon)}
    >
      <Text
        numberOfLines={2}
        // Larger text would break the words.
        maxFontSizeMultiplier={1}
        style={[styles.title, longWord.test(title) && styles.small]}
        testID={resolveTestID(ids.photoCellTitle)}
      >
        {title}
      </Text>
    </View>
    {isSelected && (
      <View aria-hidden style={styles.badge}>
        {/* The icon font's check mark. */}
        <Text style={styles.mark}>2</Text>
      </View>
    )}
  </TouchableOpacity>
)

const { corvantiaTypography } = legacyTheme

/**
 * `overflow: 'hidden'` clips the picture to the rounded corners. The overlay's padding of 6 on
 * both sides leaves 92 of the 104 for the title. `small` takes over only the font size of `Tiny`,
 * so the weight and shadow of the title remain.
 */
const styles = StyleSheet.create({
  cell: {
    width: 104,
    height: 104,
    borderRadius: radiusTokens.rounded6,
    overflow: 'hidden',
  },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    backgroundColor: colorTokens.gray900At30,
  },
  selected: { backgroundColor: colorTokens.gray900At60 },
  title: {
    ...corvantiaTypography.SmallBold,
    color: colorTokens.baseWhite,
    textAlign: 'center',
    // The photo may be as light as the text.
    textShadowColor: colorTokens.gray900,
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 6,
  },
  small: { fontSize: corvantiaTypography.Tiny.fontSize },
  badge: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.purple600,
  },
  mark: {
    fontFamily: faces.icons,
    fontSize: 16,
    lineHeight: 20,
    color: colorTokens.baseWhite,
  },
})
