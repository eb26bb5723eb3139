/*
 * Renders one centred line about a day's availability. The colour and the test ID are decided here
 * from the booked ranges and isOver, while the wording comes from a function that gets the same
 * props.
 */
import { StyleSheet, Text } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { colorTokens } from 'app/theme/colorTokens'
import { MAX_FONT_SCALE, typography } from 'app/theme/typography'
import { getAvailabilityText, type Availability } from './dayAvailability'

const { spaceIsAvailableLabel, spaceIsUnavailableLabel } = testIDs.components.calendarDateAndTime

/** Says whether a day is free, and which of its hours are not. */
export function AvailabilityLine(availability: Availability) {
  // One booked range is enough to make the day count as not free, even if other hours remain open.
  const isFree = availability.bookedRanges.length === 0 && !availability.isOver
  return (
    <Text
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      style={[styles.line, isFree && styles.free]}
      testID={resolveTestID(isFree ? spaceIsAvailableLabel : spaceIsUnavailableLabel)}
    >
      {getAvailabilityText(availability)}
    </Text>
  )
}

const styles = StyleSheet.create({
  line: { ...typography.body2, color: colorTokens.gray500, textAlign: 'center' },
  free: { color: colorTokens.purple600 },
})
