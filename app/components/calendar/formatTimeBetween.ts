import { formatTimeUseCountry } from 'app/i18n/dates'
import { localized } from 'app/i18n/localized'
import { StringVariant } from 'app/i18n/specialCharacters'

/** Lists a day's booked ranges in the time format of the locale, one per line. */
export function formatTimeBetween(locale: string | null | undefined, ranges: string[][]) {
  const lines = ranges.map((range) => {
    if (range.length < 2) return '--'
    const [start, end] = range.map((time) => formatTimeUseCountry(locale, time))
    return `${start} ${StringVariant.Dash} ${end}`
  })
  return `${localized('screens.booking_calendar.space_unavailable')}:\n${lines.join(', \n')}\n`
}
