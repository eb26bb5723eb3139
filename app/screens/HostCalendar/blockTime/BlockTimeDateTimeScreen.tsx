/*
 * Shows a month calendar with a time wheel and writes one side of a block, start or end, into the
 * form named by the route. A tapped day and a turned wheel are kept in local state, and the form
 * changes only on submitting, so closing the screen leaves the block as it was. With `isDateOnly`
 * the tap itself submits. Otherwise it opens the time sheet, and confirming there stores day and
 * slot and goes back.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { CloseButton } from 'app/components/buttons/CloseButton'
import CalendarDateAndTime from 'app/components/calendar/CalendarDateAndTime'
import { DaysOfWeek } from 'app/components/calendar/DaysOfWeek'
import type { CalendarDay } from 'app/components/calendar/monthDays'
import { Divider } from 'app/components/layout/Divider'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { localized } from 'app/i18n/localized'
import type { HostCalendarParams } from 'app/screens/HostCalendar/hostCalendarParams'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { useBlockTimeCalendar } from './useBlockTimeCalendar'

/** Picks the start or the end of a blocked time. */
export function BlockTimeDateTimeScreen() {
  const navigation = useNavigation()
  const { openBottomSheet, closeBottomSheet } = useBottomSheet()
  const { params } = useRoute<RouteProp<HostCalendarParams, 'BlockTimeDateTimeScreen'>>()
  // Without the flags the screen picks the end, with its time. `form` is the key that the block
  // form uses as well, so both screens work on the same values.
  const { form, isStartDate = false, isDateOnly = false } = params
  // Undefined until a day is tapped. Until then the hook selects the stored day.
  const [pickedDay, setPickedDay] = useState<string>()
  // Undefined means that the wheel follows the stored time. It is an index into the slots of the
  // whole day, not into `validTimes`: if the stored slot is 28 and the first valid one is 30, 30
  // is shown.
  const [slotIndex, setSlotIndex] = useState<number>()
  const calendar = useBlockTimeCalendar(form, pickedDay, isStartDate)
  const { selectedDay, storedIndex, validTimes, submitDateAndTime } = calendar
  // Past times are removed from the wheel, also while it is open. The first one left is then selected.
  const shownIndex = Math.max(slotIndex ?? storedIndex, validTimes.at(0)?.time_index ?? 0)

  const pickDay = ({ dateString }: CalendarDay) => {
    if (isDateOnly) {
      // No slot is passed, so the time is midnight. For an all-day block `setStart` and `setEnd`
      // take just the day from it and keep the hidden time of day.
      submitDateAndTime(dateString)
      return navigation.goBack()
    }
    setPickedDay(dateString)
    // A slot turned to for the previous day is dropped, so that the wheel starts from the stored
    // time again.
    setSlotIndex(undefined)
    openBottomSheet(BottomSheetNames.SelectBookingTime)
  }
  // Storing and going back wait for the callback of the closing sheet. If no time is left, the
  // screen still closes, with the block unchanged.
  const submit = () =>
    closeBottomSheet(BottomSheetNames.SelectBookingTime, () => {
      // Late in the evening no time of today is left.
      if (validTimes.length) submitDateAndTime(selectedDay, shownIndex)
      navigation.goBack()
    })

  return (
    <ScreenContainer edges={['top', 'left', 'right']}>
      <View style={styles.header}>
        <View style={styles.side}>
          <CloseButton onPress={() => navigation.goBack()} />
        </View>
        <Text role="heading" aria-level={1} style={styles.title}>
          {localized('date_time.navigation_header.select_date')}
        </Text>
        <View style={styles.side} />
      </View>
      <DaysOfWeek as="dayLetters" />
      <Divider style={styles.line} />
      <CalendarDateAndTime
        hideAvailability
        hideEndTimes
        startLabel={localized(`spoken.${isStartDate ? 'start' : 'end'}_time`)}
        showDayNames={false}
        calendarSelectedDay={selectedDay}
        onCalendarDayPress={pickDay}
        pickerStartTimes={validTimes}
        selectedStartTimeIndex={shownIndex}
        onTimePickerChange={setSlotIndex}
        onSubmitDateAndTime={submit}
        timeZone={calendar.timeZone}
      />
    </ScreenContainer>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colorTokens.gray300,
  },
  line: { marginBottom: 0 },
  side: { width: 60, paddingLeft: 16 },
  title: { ...corvantiaTypography.Medium, flex: 1, textAlign: 'center' },
})
