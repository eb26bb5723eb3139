import { NavigationContext } from '@react-navigation/native'
import { useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { BottomSheet } from 'app/components/sheets/BottomSheet'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizeCommonDateString } from 'app/i18n/dateTexts'
import type { PickerTime } from 'app/i18n/pickerTimes'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { colorTokens } from 'app/theme/colorTokens'
import { AvailabilityLine } from './AvailabilityLine'
import CVCalendar, { type MarkedDays } from './CVCalendar'
import { getBookedRanges, type DayRanges } from './dayAvailability'
import type { CalendarDay } from './monthDays'
import { SelectTimeFooter } from './SelectTimeFooter'
import { isValidTime } from './slotChecks'
import { TimeWheels, type TimeSide } from './TimeWheels'
import { useQuarterHour } from './useQuarterHour'
import { useToday } from './useToday'

type Props = {
  /** The selected day's key. */
  calendarSelectedDay?: string
  onCalendarDayPress: (day: CalendarDay) => void
  selectedStartTimeIndex?: number
  selectedEndTimeIndex?: number
  onTimePickerChange?: (index: number, side: TimeSide) => void
  pickerStartTimes?: PickerTime[]
  pickerEndTimes?: PickerTime[]
  pickersLoading?: boolean
  onSubmitDateAndTime?: () => void
  disabledMonthDays?: MarkedDays
  /** Ranges of the booking that is being changed, which don't count as booked. */
  dayTimesAllowList?: DayRanges
  /** An empty text if there is nothing to warn of at present. */
  warningMessage?: string
  selectTimeDisabled?: boolean
  onVisibleMonthsChange?: (months: CalendarDay[]) => void
  /** Covers the screen while its data loads. */
  isLoading?: boolean
  hideAvailability?: boolean
  /** False if the screen shows the weekdays itself. */
  showDayNames?: boolean
  hideEndTimes?: boolean
  /** The first wheel's name for screen readers, if it doesn't select a start time. */
  startLabel?: string
  bookedTimes?: DayRanges
  /** The booking's duration is fixed: each start time also determines the end. */
  disableEndTimes?: boolean
  /** The fixed duration, in hours. */
  minBookingDuration?: number
  /** The space's time zone, which decides which day is today. By default the device's. */
  timeZone?: string
}

/**
 * The content of a screen: a calendar to select a day, and a sheet to select the times of that day. Controlled: the
 * parent keeps the selection, and opens the sheet by its name, "SELECT_BOOKING_TIME".
 */
export default function CalendarDateAndTime({
  calendarSelectedDay,
  onCalendarDayPress,
  selectedStartTimeIndex = 0,
  selectedEndTimeIndex = 0,
  onTimePickerChange,
  pickerStartTimes = [],
  pickerEndTimes = [],
  pickersLoading = false,
  onSubmitDateAndTime,
  disabledMonthDays,
  dayTimesAllowList = {},
  warningMessage,
  selectTimeDisabled = false,
  onVisibleMonthsChange,
  isLoading = false,
  hideAvailability = false,
  showDayNames,
  hideEndTimes = false,
  startLabel,
  bookedTimes = {},
  disableEndTimes = false,
  minBookingDuration = 0,
  timeZone,
}: Props) {
  const navigation = useContext(NavigationContext)
  const locale = useUserLocale()
  const today = useToday(timeZone)
  const now = useQuarterHour(timeZone)
  const isOver =
    !pickersLoading &&
    pickerStartTimes.length > 0 &&
    !pickerStartTimes.some((slot) => isValidTime(slot, calendarSelectedDay, now))
  const fixedHours = disableEndTimes ? minBookingDuration : undefined

  return (
    <View style={styles.screen}>
      {isLoading && <ScreenLoader goBack={navigation?.goBack} />}
      <CVCalendar
        minDate={today}
        preferredLang={locale}
        selectedDays={calendarSelectedDay ? [calendarSelectedDay] : []}
        disabledMonthDays={disabledMonthDays}
        showDayNames={showDayNames}
        onCalendarDayPress={onCalendarDayPress}
        onVisibleMonthsChange={onVisibleMonthsChange}
      />
      <BottomSheet
        name={BottomSheetNames.SelectBookingTime}
        gestureEnabled={false}
        renderHeaderLeft={() => <View style={styles.headerLeft} />}
        title={localizeCommonDateString(calendarSelectedDay, locale)}
        testID={testIDs.components.calendarDateAndTime.dateTimeSheet}
        containerStyle={styles.sheet}
      >
        {!hideAvailability && (
          <AvailabilityLine
            locale={locale}
            bookedRanges={getBookedRanges(calendarSelectedDay, bookedTimes, dayTimesAllowList)}
            isOver={isOver}
            fixedHours={fixedHours}
          />
        )}
        <TimeWheels
          startTimes={pickerStartTimes}
          endTimes={pickerEndTimes}
          startIndex={selectedStartTimeIndex}
          endIndex={selectedEndTimeIndex}
          day={calendarSelectedDay}
          isLoading={pickersLoading}
          hideEndTimes={hideEndTimes}
          fixedHours={fixedHours}
          startLabel={startLabel}
          timeZone={timeZone}
          onChange={onTimePickerChange}
        />
        <SelectTimeFooter
          warning={warningMessage}
          hasFixedDuration={disableEndTimes}
          isDisabled={selectTimeDisabled}
          onSubmit={onSubmitDateAndTime}
        />
      </BottomSheet>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorTokens.baseWhite },
  headerLeft: { flex: 1, backgroundColor: colorTokens.baseWhite },
  sheet: { minHeight: 272 },
})
