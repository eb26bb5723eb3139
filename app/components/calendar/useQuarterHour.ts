import { nowIn } from 'app/i18n/dates'
import { useClock } from './useClock'

const QUARTER = 15 * 60_000

/**
 * The start of the current quarter of an hour, in the local time of a time zone, by default the device's. Slots start
 * with a quarter in every time zone, so components that compare slots with this time re-render when one has passed.
 */
export function useQuarterHour(timeZone?: string) {
  const quarter = useClock(() => Math.floor(Date.now() / QUARTER) * QUARTER)
  return +nowIn(timeZone, quarter)
}
