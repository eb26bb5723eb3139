/*
 * Draws the calendars as a radio group that keeps no selection of its own. A press passes the
 * calendar's id to the parent, and the mark moves only when the parent passes that id back as
 * `selectedCalId`.
 */
import { StyleSheet, Text, View } from 'react-native'
import { RadioMark } from 'app/components/selection/RadioMark'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { TouchableOpacity } from 'app/platform/views/touchable'
import type { CronofyCalendar } from 'app/screens/HostCalendar/syncedCalendar'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

/**
 * The same test ID serves every row, so a test has to tell rows apart by their label or position.
 */
const ids = testIDs.components.radioButtonList

type Props = {
  /**
   * `calendarId` is the React key and has to be unique in the list. An empty array gives an empty
   * group.
   */
  calendars: CronofyCalendar[]
  /**
   * Left undefined until the host chooses, and then no row is checked.
   */
  selectedCalId?: string
  /**
   * Also called when the row that is already selected is pressed.
   */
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
        <RadioMark
          isSelected={calendarId === selectedCalId}
          testID={resolveTestID(ids.radioButtonItemSelected)}
        />
        <Text style={styles.name} testID={resolveTestID(ids.radioButtonItemLabel)}>
          {calendarName}
        </Text>
      </TouchableOpacity>
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  name: { ...typography.body2, flex: 1 },
})
