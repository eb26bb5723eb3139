/*
 * Turns the measured width of the container into the length of a slider's track and shows two
 * labels above it. The width is its only state: the values come from the parent and changes go
 * back to it. By default the labels double as the value texts for screen readers.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { SECTION_CONTAINER_HORIZONTAL_PADDING } from 'app/components/layout/SectionContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { windowWidth } from 'app/theme/window'
import { MARKER_RADIUS, RangeSlider, type RangeSliderProps } from './RangeSlider'

/**
 * `length` is computed here. While a thumb moves, the parent gets two numbers, but
 * `onValuesChangeFinish` still passes a pair.
 */
type RangeSliderPickerProps = Omit<RangeSliderProps, 'length' | 'onValuesChange'> & {
  minLabel: string
  maxLabel: string
  onValuesChange: (min: number, max: number) => void
  testID?: string
}

/** A slider with two thumbs that fills its container, below its two values. */
export function RangeSliderPicker({
  minLabel,
  maxLabel,
  onValuesChange,
  testID,
  ...slider
}: RangeSliderPickerProps) {
  // Most likely the width that will be measured. With 0 the thumbs would overlap until then.
  const [width, setWidth] = useState(windowWidth - 2 * SECTION_CONTAINER_HORIZONTAL_PADDING)
  // The props in `slider` come after the default styles and texts, so a caller can replace those,
  // but before `length` and `onValuesChange`, which they can't override.
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      testID={resolveTestID(testID)}
    >
      <View style={styles.labels}>
        <Text
          numberOfLines={1}
          style={styles.label}
          testID={resolveTestID(ids.rangeSliderMinValue)}
        >
          {minLabel}
        </Text>
        <Text
          numberOfLines={1}
          style={styles.label}
          testID={resolveTestID(ids.rangeSliderMaxValue)}
        >
          {maxLabel}
        </Text>
      </View>
      <View style={styles.slider}>
        <RangeSlider
          valueTexts={[minLabel, maxLabel]}
          trackStyle={styles.track}
          selectedStyle={styles.selected}
          markerStyle={styles.marker}
          {...slider}
          length={Math.max(width - 2 * MARKER_RADIUS, 0)}
          onValuesChange={([min, max]) => onValuesChange(min, max)}
        />
      </View>
    </View>
  )
}

const ids = testIDs.components.rangeSliderPicker

/**
 * The slider's margins match the width taken off its track: a container of 324 points gives a
 * track of 300 that starts at 12, and a thumb at either end stops flush with the container's edge.
 */
const styles = StyleSheet.create({
  labels: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { ...typography.body2M, flexShrink: 1 },
  slider: { marginHorizontal: MARKER_RADIUS },
  track: { height: 4, backgroundColor: colorTokens.gray100 },
  selected: { backgroundColor: colorTokens.gray300 },
  marker: { backgroundColor: colorTokens.gray900 },
})
