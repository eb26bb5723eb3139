/** How the month calendar renders a day. */
export type CalendarDayMark = { disabled?: boolean; disableTouchEvent?: boolean; marked?: boolean }

export const CalendarDayDisabled: CalendarDayMark = { disabled: true, disableTouchEvent: true }
/** Some hours are taken, and the day can still be chosen. */
export const CalendarDayDisabledPartially: CalendarDayMark = { marked: true }
