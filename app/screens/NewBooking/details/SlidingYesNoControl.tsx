/*
 * Draws two radio buttons over a sliding highlight and leaves the chosen value to the parent. A
 * press only calls `onChange`. When the new `value` comes back, an effect animates `position`
 * between 0 for Yes and 1 for No, and both the highlight's offset and the text colours follow from
 * that number.
 */
import { useEffect, useState } from 'react'
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

const { switcher, yesNo } = testIDs.components
/**
 * Used by the track, the highlight's insets and the width calculation, which must agree for the
 * highlight to fit its half.
 */
const CONTAINER_PADDING = 4
const SLIDE_TIME = 100

type Props = {
  label?: string
  /** Anything but true means No. */
  value?: boolean
  /**
   * Also called when the option that is already selected is pressed.
   */
  onChange: (value: boolean) => void
  testID?: string
}

/** A segmented control. Its highlight slides to the selected option. */
export function SlidingYesNoControl({ label, value, onChange, testID }: Props) {
  const isYes = value === true
  const target = isYes ? 0 : 1
  // The initializer runs once, so the same animated value lasts through later renders. It starts
  // at the target, so the highlight doesn't slide when the control first appears.
  const [position] = useState(() => new Animated.Value(target))
  const [width, setWidth] = useState(0)
  useEffect(() => {
    Animated.timing(position, {
      toValue: target,
      duration: SLIDE_TIME,
      useNativeDriver: false,
    }).start()
  }, [position, target])

  // `from` is the colour at Yes and `to` the colour at No, so the two labels pass the same greys
  // in opposite order.
  const fade = (from: string, to: string) => ({
    color: position.interpolate({ inputRange: [0, 1], outputRange: [from, to] }),
  })
  // In a track 208 wide, each half is 208 / 2 - 4 = 100. At No the highlight moves by 100 from its
  // inset of 4 and ends at 204, which leaves 4 on the right.
  const half = width / 2 - CONTAINER_PADDING
  const offset = Animated.multiply(position, half)
  const { gray700, gray900 } = colorTokens

  return (
    <View testID={testID}>
      {!!label && <Text style={styles.label}>{label}</Text>}
      <View
        role="radiogroup"
        aria-label={label}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.track}
      >
        <Animated.View
          style={[styles.slide, { width: half, transform: [{ translateX: offset }] }]}
        />
        <Pressable
          role="radio"
          aria-checked={isYes}
          onPress={() => onChange(true)}
          testID={resolveTestID(yesNo.yesButton)}
          style={styles.half}
        >
          <Animated.Text
            style={[styles.text, fade(gray900, gray700)]}
            testID={resolveTestID(switcher.switchedOn)}
          >
            {localized('controls.switch.yes')}
          </Animated.Text>
        </Pressable>
        <Pressable
          role="radio"
          aria-checked={!isYes}
          onPress={() => onChange(false)}
          testID={resolveTestID(yesNo.noButton)}
          style={styles.half}
        >
          <Animated.Text
            style={[styles.text, fade(gray700, gray900)]}
            testID={resolveTestID(switcher.switchedOff)}
          >
            {localized('controls.switch.no')}
          </Animated.Text>
        </Pressable>
      </View>
    </View>
  )
}

/**
 * `slide` is positioned absolutely, so it takes no room in the row and the two halves share the
 * width equally. Being the track's first child, it lies beneath the labels.
 */
const styles = StyleSheet.create({
  label: { ...typography.body2M, marginBottom: 8 },
  track: {
    flexDirection: 'row',
    padding: CONTAINER_PADDING,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.gray300,
  },
  slide: {
    position: 'absolute',
    top: CONTAINER_PADDING,
    left: CONTAINER_PADDING,
    bottom: CONTAINER_PADDING,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.baseWhite,
  },
  half: { flex: 1, minHeight: 32, alignItems: 'center', justifyContent: 'center' },
  text: typography.body2M,
})
