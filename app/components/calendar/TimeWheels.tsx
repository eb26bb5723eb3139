import { ActivityIndicator, Platform, StyleSheet, Text, View } from 'react-native'
import { WheelPicker } from 'app/components/pickers/WheelPicker'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { PickerTime } from 'app/i18n/pickerTimes'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { typography } from 'app/theme/typography'
import { isValidTime } from './slotChecks'
import { getRangeLabel, getSlotLabel } from './slotLabels'
import { useQuarterHour } from './useQuarterHour'

export type TimeSide = 'start' | 'end'

type Props = {
  startTimes: PickerTime[]
  endTimes: PickerTime[]
  startIndex: number
  endIndex: number
  /** The selected day's key, if there is only one day: some of its slots may be over. */
  day?: string
  isLoading: boolean
  hideEndTimes: boolean
  /** Set if the duration is fixed. Then each start time also determines the end. */
  fixedHours?: number
  /** The first wheel's name for screen readers, if it doesn't select a start time. */
  startLabel?: string
  /** The space's time zone, which decides which slots are over. By default the device's. */
  timeZone?: string
  onChange?: (index: number, side: TimeSide) => void
  testIDs?: { startTimePicker: string; endTimePicker: string }
}

/** The wheel pickers for a booking's start and end. Slots that are taken or over are grey, but not disabled. */
export function TimeWheels({
  startTimes,
  endTimes,
  startIndex,
  endIndex,
  day,
  isLoading,
  hideEndTimes,
  fixedHours,
  startLabel = localized('spoken.start_time'),
  timeZone,
  onChange,
  testIDs: ids = testIDs.components.calendarDateAndTime,
}: Props) {
  const now = useQuarterHour(timeZone)
  const toItems = (slots: PickerTime[], getLabel: (slot: PickerTime) => string) =>
    slots.map((slot) => {
      const isTaken = !isValidTime(slot, day, now)
      return {
        value: slot.time_index,
        label: getLabel(slot),
        color: isTaken || isLoading ? colorTokens.gray300 : colorTokens.gray900,
        isTaken,
      }
    })
  const hasFixedDuration = fixedHours !== undefined

  return (
    <View style={styles.row}>
      <WheelPicker
        items={toItems(startTimes, (slot) =>
          hasFixedDuration ? getRangeLabel(slot, endTimes, fixedHours) : getSlotLabel(slot),
        )}
        selectedValue={startIndex}
        aria-label={startLabel}
        onValueChange={(index) => onChange?.(index, 'start')}
        style={styles.wheel}
        testID={ids.startTimePicker}
      />
      {!hideEndTimes && !hasFixedDuration && (
        <>
          {isLoading ? (
            <ActivityIndicator
              aria-label={localized('spoken.loading')}
              color={colorTokens.gray800}
              size={legacyTheme.loaderSize.medium}
              style={styles.between}
              testID={resolveTestID(testIDs.assets.loaderSpinner)}
            />
          ) : (
            <Text style={[styles.between, styles.to]}>
              {localized('screens.booking_calendar.time_picker.to')}
            </Text>
          )}
          <WheelPicker
            items={toItems(endTimes, getSlotLabel)}
            selectedValue={endIndex}
            aria-label={localized('spoken.end_time')}
            onValueChange={(index) => onChange?.(index, 'end')}
            style={styles.wheel}
            testID={ids.endTimePicker}
          />
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    ...(Platform.OS === 'android' && { flexGrow: 1 }),
  },
  wheel: { flex: 3 },
  between: { flex: 1 },
  to: { ...typography.body2, textAlign: 'center' },
})
