import { CLASSIC_DEFAULT_FORMATTING } from 'app/i18n/datePatterns'
import { nowIn, formatDateAs } from 'app/i18n/dates'
import { useClock } from './useClock'

/** Today's day key in a time zone, by default the device's. Updates at midnight. */
export const useToday = (timeZone?: string) =>
  useClock(() => formatDateAs(nowIn(timeZone), CLASSIC_DEFAULT_FORMATTING))
