/*
 * Builds one line of text: the localized warning, then the date, start and end of each day, in the
 * order given.
 */
import { formatTimeUseCountry } from 'app/i18n/dates'
import { localizeCommonDateString } from 'app/i18n/dateTexts'
import { localized } from 'app/i18n/localized'
import type { ReviewDates } from 'app/i18n/timeUtils'

/** Names the days whose times overlap; an empty text when there are none. */
export function getOverlapWarning(days: ReviewDates[], locale?: string | null, separator = ' ') {
  // Without this return, an empty list would still give the warning text, with no day after it.
  if (!days.length) return ''
  const labels = days.map(({ date, startTime, endTime }) => {
    const [start, end] = [startTime, endTime].map((time) => formatTimeUseCountry(locale, time))
    return `${localizeCommonDateString(date, locale)} ${start} - ${end}`
  })
  const warning = localized('screens.booking_calendar.times_overlap_warning')
  return `${warning} ${labels.join(separator)}`
}
