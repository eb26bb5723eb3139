import { useDeferredValue, useMemo } from 'react'
import { Text, View } from 'react-native'
import { getCalendarNames } from 'app/i18n/calendarLocales'
import { MAX_FONT_SCALE } from 'app/theme/typography'
import { calendarTheme } from './calendarTheme'
import { DayCell, type DayMarking } from './DayCell'
import { getWeeks, type CalendarDay } from './monthDays'
import { WeekdayNames } from './WeekdayNames'

export type MonthProps = {
  month: CalendarDay
  /** 0 for Sunday, 1 for Monday. */
  firstDay: number
  today: string
  minDate?: string
  markedDates?: Record<string, DayMarking | undefined>
  /** False if the screen shows the weekdays itself. */
  showDayNames?: boolean
  onDayPress?: (day: CalendarDay) => void
}

/** A month's title, the names of its weekdays and its days. */
export function Month({
  month,
  firstDay,
  today,
  minDate = '',
  markedDates = {},
  showDayNames = true,
  onDayPress,
}: MonthProps) {
  // Days that stay the same objects don't re-render when the markings change.
  const weeks = useMemo(() => getWeeks(month, firstDay), [month, firstDay])
  // About thirty buttons would block a frame: they follow in a deferred render, which can be interrupted.
  const hasDays = useDeferredValue(true, false)
  const { monthNames, dayNamesShort } = getCalendarNames()

  return (
    <View style={calendarTheme.month}>
      <View style={calendarTheme.header}>
        <Text
          role="heading"
          aria-level={2}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          style={calendarTheme.title}
        >
          {`${monthNames[month.month - 1]} ${month.year}`}
        </Text>
      </View>
      {showDayNames && (
        <WeekdayNames names={dayNamesShort} firstDay={firstDay} style={calendarTheme.dayNames} />
      )}
      {hasDays &&
        weeks.map((week, row) => (
          <View key={row} style={calendarTheme.week}>
            {week.map((day, column) =>
              day ? (
                <DayCell
                  key={day.dateString}
                  day={day}
                  marking={markedDates[day.dateString]}
                  isToday={day.dateString === today}
                  isPast={day.dateString < minDate}
                  onPress={onDayPress}
                />
              ) : (
                <View key={column} style={calendarTheme.day} />
              ),
            )}
          </View>
        ))}
    </View>
  )
}
