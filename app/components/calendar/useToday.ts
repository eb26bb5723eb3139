import { CLASSIC_DEFAULT_FORMATTING } from 'app/i18n/datePatterns'
import { nowIn, writeDate } from 'app/i18n/dates'
import { useClock } from './useClock'

/** Today's day key in a time zone, else the phone's own, which follows the clock past midnight. */
export const useToday = (timeZone?: string) =>
  useClock(() => writeDate(nowIn(timeZone), CLASSIC_DEFAULT_FORMATTING))
