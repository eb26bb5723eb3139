/**
 * Patterns for `toDate` and `formatDateAs`, which accept two sets of tokens: the classic one of Moment.js, as in
 * "YYYY", "D" and "ddd", and that of Unicode (LDML) and date-fns, as in "yyyy", "d" and "EEE".
 */

/** For calendar dates, such as the keys of the days in a month calendar. */
export const CLASSIC_DEFAULT_FORMATTING = 'YYYY-MM-DD'
/** For the labels of time slots. */
export const CLASSIC_12H_FORMATTING = 'h:mm a'
export const CLASSIC_24H_FORMATTING = 'HH:mm'

/**
 * A short date in the order of each language, as in "Dec 23, 2026" or "23. Dez. 2026". Payments are sorted by dates
 * in this format, so `toDate` must be able to parse it.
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
