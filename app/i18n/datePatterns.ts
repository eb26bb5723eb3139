/**
 * Patterns for `toDate` and `formatDateAs`. Two token sets occur: the classic one writes the year
 * "YYYY", the day "D" and the weekday "ddd"; the one of Unicode (LDML) writes "yyyy", "d" and "EEE".
 */

/** The form of calendar dates: of the month calendar's day keys, for example. */
export const CLASSIC_DEFAULT_FORMATTING = 'YYYY-MM-DD'
/** The form of the time slots' labels. */
export const CLASSIC_12H_FORMATTING = 'h:mm a'
export const CLASSIC_24H_FORMATTING = 'HH:mm'

/**
 * A short date in each language's own order, as in "Dec 23, 2026" or "23. Dez. 2026". Payments are
 * sorted by the dates written with it, so it has to be readable again.
 */
export const CLASSIC_PAYMENT_FORMATTING = 'PP'

export const LDML_DEFAULT_FORMATTING = 'yyyy-MM-dd'
export const LDML_12H_FORMATTING = 'h:mm aaa'
export const LDML_12H_FORMATTING_SHORT = 'h aaa'
export const LDML_24H_FORMATTING = 'HH:mm'
export const LDML_24H_FORMATTING_SHORT = 'HH'

export const LocalesFormatting = {
  MonthDayYear: 'MM-DD-YYYY',
  DayMonthYear: 'DD-MM-YYYY',
  DayMonth: 'DD MMM',
  MonthDay: 'MMM DD',
  MonthDayYearPretty: 'MMM D, yyyy',
  DayMonthYearPretty: 'DD MMM yyyy',
  DayFirstDayMonthPretty: 'dddd, MMM D',
  DayFirstMonthDayPretty: 'MMM, dddd D',
}
