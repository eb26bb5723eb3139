import type { ReactNode } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { getFirstDayOfWeek } from 'app/i18n/calendarLocales'
import type { DayMarking } from './DayCell'
import type { CalendarDay } from './monthDays'
import { MonthList } from './MonthList'
import { useIsAuthorized } from './useIsAuthorized'

/** The space below the last month, on top of the safe area. */
const STANDARD_BOTTOM_MARGIN = 24

export type MarkedDays = Record<string, DayMarking | undefined>

const selected = { selected: true }
const noDays: string[] = []

type Props = {
  /** Today in the space's time zone: the first day that can be selected. The list starts with its month. */
  minDate?: string
  /** The user's preferred locale. */
  preferredLang?: string | null
  onCalendarDayPress?: (day: CalendarDay) => void
  onVisibleMonthsChange?: (months: CalendarDay[]) => void
  disabledMonthDays?: MarkedDays
  selectedDays?: string[]
  futureScrollRange?: number
  /** False if the screen shows the weekdays itself, with `DaysOfWeek`. */
  showDayNames?: boolean
  listHeader?: () => ReactNode
}

/** A scrollable month calendar in which days are selected. */
export default function CVCalendar({
  minDate,
  preferredLang,
  onCalendarDayPress,
  onVisibleMonthsChange,
  disabledMonthDays,
  selectedDays = noDays,
  futureScrollRange = 12,
  showDayNames,
  listHeader,
}: Props) {
  const { bottom } = useSafeAreaInsets()
  const isAuthorized = useIsAuthorized()
  const chosen = Object.fromEntries(selectedDays.map((day) => [day, selected]))

  return (
    <MonthList
      minDate={minDate}
      futureScrollRange={futureScrollRange}
      showDayNames={showDayNames}
      firstDay={getFirstDayOfWeek(isAuthorized ? preferredLang : undefined)}
      markedDates={{ ...disabledMonthDays, ...chosen }}
      onDayPress={onCalendarDayPress}
      onVisibleMonthsChange={onVisibleMonthsChange}
      listHeader={listHeader?.()}
      contentContainerStyle={{ paddingBottom: bottom + STANDARD_BOTTOM_MARGIN }}
    />
  )
}
