import { getWeeks, type CalendarDay } from './monthDays'

/** The minimum height of a month. */
const MONTH_HEIGHT = 320
const TITLE = 24 + 24
const DAY_NAMES = 24 + 16 + 8
const WEEK = 40 + 4
const BELOW = 8

type MonthLayout = { length: number; offset: number; index: number }

/** The layout of each month, for `getItemLayout`: the list can jump to any month without rendering those above it. */
export function getMonthLayouts(months: CalendarDay[], firstDay: number, showDayNames: boolean) {
  let offset = 0
  return months.map((month, index): MonthLayout => {
    const days = getWeeks(month, firstDay).length * WEEK
    const length = Math.max(MONTH_HEIGHT, TITLE + (showDayNames ? DAY_NAMES : 0) + days + BELOW)
    const layout = { length, offset, index }
    offset += length
    return layout
  })
}

/** The index of the month at the upper third of the viewport, which is the one that the user looks at. */
export const findMonthInView = (layouts: MonthLayout[], scrolled: number, viewHeight: number) =>
  layouts.findLastIndex(({ offset }) => offset <= scrolled + viewHeight / 3)
