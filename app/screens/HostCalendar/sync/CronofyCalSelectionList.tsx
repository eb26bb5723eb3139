import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import type { CronofyCalendar } from 'app/screens/HostCalendar/syncedCalendar'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.components.radioButtonList

type Props = {
  calendars: CronofyCalendar[]
  selectedCalId?: string
  onChange: (calendarId: string) => void
}

export const CronofyCalSelectionList = ({ calendars, selectedCalId, onChange }: Props) => (
  <View role="radiogroup">
    {calendars.map(({ calendarId, calendarName }) => (
      <TouchableOpacity
        key={calendarId}
        role="radio"
        aria-checked={calendarId === selectedCalId}
        activeOpacity={opacityTokens.active}
        hitSlop={2}
        onPress={() => onChange(calendarId)}
        style={styles.row}
        testID={resolveTestID(ids.radioButtonItemContainer)}
      >
        <View style={[styles.ring, calendarId === selectedCalId && styles.selected]}>
          {calendarId === selectedCalId && (
            <View style={styles.dot} testID={resolveTestID(ids.radioButtonItemSelected)} />
          )}
        </View>
        <Text style={styles.name} testID={resolveTestID(ids.radioButtonItemLabel)}>
          {calendarName}
        </Text>
      </TouchableOpacity>
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  ring: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.roundedCircular,
  },
  selected: { borderColor: colorTokens.gray900 },
  dot: {
    width: 12,
    height: 12,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.gray900,
  },
  name: { ...typography.body2, flex: 1 },
})
