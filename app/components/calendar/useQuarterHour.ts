import { nowIn } from 'app/i18n/dates'
import { useClock } from './useClock'

const QUARTER = 15 * 60_000

/**
 * When the running quarter of an hour began. In every time zone slots begin with one, so whoever
 * judges them by this time judges them anew when one has passed. It is read off the space's clock, or
 * without a zone off the phone's.
 */
export function useQuarterHour(timeZone?: string) {
  const quarter = useClock(() => Math.floor(Date.now() / QUARTER) * QUARTER)
  return +nowIn(timeZone, quarter)
}
