import { memo } from 'react'
import { Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { formatDateAs } from 'app/i18n/dates'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { pressedState } from 'app/platform/views/pressedState'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { opacityTokens } from 'app/theme/opacityTokens'
import { MAX_FONT_SCALE } from 'app/theme/typography'
import { calendarTheme } from './calendarTheme'
import type { CalendarDay } from './monthDays'

/** How the caller marks a day. */
export type DayMarking = {
  selected?: boolean
  disabled?: boolean
  disableTouchEvent?: boolean
  /** Some hours are booked: one dot in the calendar's default colour. */
  marked?: boolean
  dots?: { key: string; color: string }[]
  /** The keys of texts that describe the marking for screen readers. */
  notes?: TextKey[]
}

type Props = {
  day: CalendarDay
  marking?: DayMarking
  isToday: boolean
  /** Before the first day that can be selected. */
  isPast: boolean
  onPress?: (day: CalendarDay) => void
}

const defaultDots = [{ key: 'marked', color: undefined }]
const defaultNotes: TextKey[] = ['spoken.partly_booked']

/** Memoised: a list of months renders hundreds of days, and a tap changes two. */
export const DayCell = memo(function DayCell({
  day,
  marking = {},
  isToday,
  isPast,
  onPress,
}: Props) {
  const { selected = false, marked } = marking
  const { dots = marked ? defaultDots : [], notes = marked ? defaultNotes : [] } = marking
  const date = formatDateAs(new Date(day.year, day.month - 1, day.day), 'dddd, MMMM D, YYYY')
  const isDisabled = isPast || !!marking.disableTouchEvent
  const looksDisabled = !selected && (isPast || !!marking.disabled)

  return (
    <TouchableOpacity
      aria-label={[date, ...notes.map((key) => localized(key))].join(', ')}
      // A day can look disabled and still react to taps, such as a booked day of a host.
      aria-disabled={isDisabled}
      {...pressedState(selected)}
      role="button"
      activeOpacity={opacityTokens.active}
      disabled={isDisabled}
      onPress={() => onPress?.(day)}
      style={[calendarTheme.day, selected && calendarTheme.selectedDay]}
      testID={resolveTestID(day.dateString)}
    >
      <Text
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        style={[
          calendarTheme.dayNumber,
          isToday && calendarTheme.todayNumber,
          looksDisabled && calendarTheme.disabledDayNumber,
          selected && calendarTheme.selectedDayNumber,
        ]}
      >
        {day.day}
      </Text>
      {dots.length > 0 && (
        <View style={calendarTheme.dots}>
          {dots.map(({ key, color }) => (
            <View
              key={key}
              style={[
                calendarTheme.dot,
                !!color && { backgroundColor: color },
                selected && calendarTheme.selectedDot,
              ]}
            />
          ))}
        </View>
      )}
    </TouchableOpacity>
  )
})
