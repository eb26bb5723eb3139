/*
 * Shows a sheet with the first days of a booking's schedule, struck through, and a count of the
 * days that don't fit. The route gives just the booking's id; the schedule and the space come from
 * the booking record, so the day lines stay empty until that is there. The main button stores the
 * booking's space as the calendar's choice and then opens the calendar at the first day. The link
 * only closes the sheet.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { FittedSheetScreen } from 'app/components/sheets/FittedSheetScreen'
import { CLASSIC_12H_FORMATTING, CLASSIC_DEFAULT_FORMATTING } from 'app/i18n/datePatterns'
import { formatTimeUseCountry, formatDateAs } from 'app/i18n/dates'
import { localizeBookingDate } from 'app/i18n/dateTexts'
import { CountriesCode, type LocaleCode } from 'app/i18n/locale'
import { textsUnder } from 'app/i18n/localized'
import { localizedCount } from 'app/i18n/localizedCount'
import { type BookingSchedule, TimeUtils } from 'app/i18n/timeUtils'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { GoBack, Navigate } from 'app/navigation/navigationService'
import { useBooking } from 'app/records/bookings/useBooking'
import { postChoseSpace } from 'app/screens/HostCalendar/hostCalendarSlice'
import type { ManageBookingParams } from 'app/screens/ManageBooking/manageBookingParams'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'

/**
 * Limits both the slice of days shown and the count of hidden ones, so the two stay in step.
 */
const MAX_DAYS = 3

const text = textsUnder('manage_booking.calendar_updated')

function getDayLine(day: BookingSchedule, locale: string) {
  // A locale outside the table gives an empty country instead of a crash in toUpperCase below.
  const country = CountriesCode[locale as LocaleCode] ?? ''
  // The const assertion keeps 'start' and 'end' as literal types; as plain strings they would be
  // too wide for a side.
  const [start, end] = (['start', 'end'] as const).map((side) =>
    TimeUtils.formatSchedule(side, day),
  )
  // The date is first written as a 12-hour text, because formatTimeUseCountry is given a text and
  // the locale, not a Date.
  const time = (date: Date) =>
    formatTimeUseCountry(locale, formatDateAs(date, CLASSIC_12H_FORMATTING))
  return {
    startDate: localizeBookingDate(start, country.toUpperCase()),
    times: `${time(start)} - ${time(end)}`,
  }
}

/** Tells a host that the time of a declined request is now blocked, and links to the calendar. */
export function CalendarUpdatedModal() {
  const dispatch = useDispatch()
  const locale = useUserLocale()
  const { bookingId } = useRoute<RouteProp<ManageBookingParams, 'CalendarUpdatedModal'>>().params
  // While the booking or its details are missing, the schedule is an empty list, so the code below
  // needs no check of its own.
  const { schedule = [], space } = useBooking(bookingId).booking?.details ?? {}
  // Five days leave 2 hidden, two days give -1 and an empty schedule -3, which is why the line
  // below tests for more than 0 and not for a truthy number.
  const hiddenDays = schedule.length - MAX_DAYS
  // A lone day has room for its date and times on two lines; several days take one line each,
  // joined by a comma.
  const isSingle = schedule.length === 1

  function openCalendar() {
    const [first] = schedule
    // Without a day there is no date to open the calendar at, so the button just closes the sheet.
    if (!first) return GoBack()
    const start = TimeUtils.formatSchedule('start', first)
    const { y: year, m: month, d: day } = first.start.date
    const dateString = formatDateAs(start, CLASSIC_DEFAULT_FORMATTING)
    // The calendar gets the day in three forms: as a text, as year, month and day, and as
    // milliseconds, for which the plus sign converts the Date.
    const initialSelectedDate = { dateString, day, month, year, timestamp: +start }
    // The space travels through the store and the date as a route parameter. The space is set
    // first, so that it is already chosen when the calendar opens.
    dispatch(postChoseSpace({ spaceId: space?.space_id ?? '' }))
    Navigate('Calendar', { screen: 'HostCalendarScreen', params: { initialSelectedDate } })
  }

  return (
    <FittedSheetScreen contentStyle={styles.content}>
      <Text role="heading" aria-level={1} style={styles.title}>
        {text('title')}
      </Text>
      <Text style={styles.description}>{text('description')}</Text>
      <View style={styles.days}>
        <Text style={legacyTheme.corvantiaTypography.SmallBold}>{text('caption')}</Text>
        {schedule.slice(0, MAX_DAYS).map((day, index) => {
          const { startDate, times } = getDayLine(day, locale)
          return (
            <Text key={index} style={styles.day}>
              {[startDate, times].join(isSingle ? '\n' : ', ')}
            </Text>
          )
        })}
        {hiddenDays > 0 && (
          <Text style={styles.more}>
            {localizedCount('manage_booking.calendar_updated.more_days', hiddenDays)}
          </Text>
        )}
      </View>
      <PrimaryButton onPress={openCalendar} containerStyle={styles.button}>
        {text('button')}
      </PrimaryButton>
      <LinkButton onPress={GoBack} highlighted={false} textStyle={styles.close}>
        {text('close')}
      </LinkButton>
    </FittedSheetScreen>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 24, paddingTop: 24, paddingHorizontal: 24 },
  title: { ...corvantiaHeadlines.H4, textAlign: 'center' },
  description: { ...corvantiaTypography.Regular, textAlign: 'center' },
  days: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.gray100,
  },
  day: {
    ...corvantiaHeadlines.H5,
    color: colorTokens.gray600,
    textAlign: 'center',
    textDecorationLine: 'line-through',
  },
  more: { ...corvantiaTypography.Small, color: colorTokens.gray600 },
  button: { alignSelf: 'stretch' },
  close: corvantiaTypography.Medium,
})
