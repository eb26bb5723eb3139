/*
 * Draws a booking's days, one block per day with its date above its start and end times, and below
 * them a link that hands the booking to a calendar callback. Dates and times follow the user's
 * locale, while the wording of the time zone depends on the device's. An empty schedule leaves no
 * day blocks, yet the link stays unless it is hidden.
 */
import { StyleSheet, Text, View } from 'react-native'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizeDateTimePanel } from 'app/i18n/dateTexts'
import { getDeviceLocale, localized } from 'app/i18n/localized'
import { convertHMtoTimeString, TimeUtils, type BookingSchedule } from 'app/i18n/timeUtils'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { CalendarIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.bookingDateTimePanel

type Props = {
  schedule: BookingSchedule[]
  /**
   * Called on a press of the link. The panel itself adds nothing to a calendar, so a caller
   * without a handler should also set `hideAddCalendar`.
   */
  addToCalendar?: () => unknown
  /** The name of the space's time zone, shown after the times. */
  timezone?: string
  hideCalendarIcon?: boolean
  hideAddCalendar?: boolean
  /** Shows only the first day, and the number of days. */
  condensed?: boolean
}

/** The booked days, in the local time of the space. */
export function DateTimePanel({
  schedule,
  addToCalendar,
  timezone = '',
  hideCalendarIcon = false,
  hideAddCalendar = false,
  condensed = false,
}: Props) {
  const locale = useUserLocale()
  // The server sends the names of time zones in English.
  const isEnglish = getDeviceLocale().startsWith('en')
  // An English device shows the given name as it is. Elsewhere a non-empty name gives way to a
  // translated "local time" text, and an empty one stays empty so that no zone is claimed.
  const timeZoneLabel =
    isEnglish || !timezone ? timezone : localized('booking_details.date_time_panel.local_time')
  // `slice` rather than `schedule[0]` keeps an empty schedule an empty list, so the map below
  // needs no check.
  const days = condensed ? schedule.slice(0, 1) : schedule
  // Three days in condensed form give the first date followed by " • 3 " and the word for days. A
  // single day gets no count, nor does the full form, where each day has its own block.
  const count =
    condensed && schedule.length > 1
      ? ` • ${schedule.length} ${localized('booking_details.date_time_panel.days')}`
      : ''
  return (
    <View style={styles.row}>
      {!hideCalendarIcon && <CalendarIcon color={colorTokens.gray700} />}
      <View style={styles.column}>
        {days.map((day, index) => {
          const times = [day.start, day.end].map(({ time }) => convertHMtoTimeString(time, locale))
          return (
            <View key={index} testID={resolveTestID(ids.bookingDateTimePanelContainer)}>
              <Text
                style={condensed ? typography.body2Long : typography.body2M}
                testID={resolveTestID(ids.startDateLabel)}
              >
                {localizeDateTimePanel(TimeUtils.formatSchedule('start', day), locale) + count}
              </Text>
              <Text style={typography.body2Long} testID={resolveTestID(ids.startTimeLabel)}>
                {`${times.join(' - ')} ${timeZoneLabel}`}
              </Text>
            </View>
          )
        })}
        {!hideAddCalendar && (
          <LinkButton
            onPress={addToCalendar}
            containerStyle={styles.link}
            testID={resolveTestID(ids.addToCalendarButton)}
          >
            {localized('booking_details.date_time_panel.add_to_calendar')}
          </LinkButton>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  column: { flex: 1, gap: 10 },
  link: { alignSelf: 'flex-start' },
})
