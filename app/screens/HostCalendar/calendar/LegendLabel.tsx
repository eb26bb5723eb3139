/*
 * Draws a dark pill over the lower end of the calendar, with a dot and a label for each entry of
 * `calendarDots`. The entry's key also selects its text, so a new kind of dot needs a text under
 * `host_calendar.text`. The pill takes no touches, so the days beneath it can still be pressed.
 */
import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { ellipseText } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { calendarDots } from 'app/screens/HostCalendar/calendarDots'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

/** The border separates the pill from a selected day behind it, which is just as dark. */
const EDGE = 2

/** The legend: what the dots of the days mean. */
export const LegendLabel = () => (
  <View
    pointerEvents="none"
    style={styles.pill}
    testID={resolveTestID(testIDs.screens.hostCalendar.eventTypesPanel)}
  >
    {Object.values(calendarDots).map(({ key, color }) => (
      <View key={key} style={styles.item}>
        <View style={[styles.dot, { backgroundColor: color }]} />
        <Text style={styles.label}>{ellipseText(localized(`host_calendar.text.${key}`))}</Text>
      </View>
    ))}
  </View>
)

/**
 * The offsets make up for the border: 16 - 2 = 14 to the edge plus a border of 2 puts the dark
 * area 16 from the sides and the bottom. Long labels wrap to another row.
 */
const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    left: 16 - EDGE,
    right: 16 - EDGE,
    bottom: 16 - EDGE,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 6,
    rowGap: 4,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: EDGE,
    borderColor: colorTokens.baseWhite,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.gray900,
  },
  item: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 8, height: 8, borderRadius: radiusTokens.roundedCircular },
  label: { ...typography.caption2M, color: colorTokens.baseWhite },
})
