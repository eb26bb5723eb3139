import { CLASSIC_DEFAULT_FORMATTING } from 'app/i18n/datePatterns'
import { nowIn, formatDateAs } from 'app/i18n/dates'
import { useClock } from './useClock'

/** Today's day key in a time zone, else the phone's own, which follows the clock past midnight. */
export const useToday = (timeZone?: string) =>
  useClock(() => formatDateAs(nowIn(timeZone), CLASSIC_DEFAULT_FORMATTING))
