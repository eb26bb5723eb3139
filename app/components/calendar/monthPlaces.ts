import { getWeeks, type CalendarDay } from './monthDays'

/** The least that a month takes. */
const MONTH_HEIGHT = 320
const TITLE = 24 + 24
const DAY_NAMES = 24 + 16 + 8
const WEEK = 40 + 4
const BELOW = 8

type MonthPlace = { length: number; offset: number; index: number }

/**
 * Where each month stands in the list. Known beforehand, the list can jump to any month without
 * drawing those above it.
 */
export function getMonthPlaces(months: CalendarDay[], firstDay: number, showDayNames: boolean) {
  let offset = 0
  return months.map((month, index): MonthPlace => {
    const days = getWeeks(month, firstDay).length * WEEK
    const length = Math.max(MONTH_HEIGHT, TITLE + (showDayNames ? DAY_NAMES : 0) + days + BELOW)
    const place = { length, offset, index }
    offset += length
    return place
  })
}

/** The month at the upper third of what the list shows: the one that is being read. */
export const findMonthInView = (places: MonthPlace[], scrolled: number, viewHeight: number) =>
  places.findLastIndex(({ offset }) => offset <= scrolled + viewHeight / 3)
