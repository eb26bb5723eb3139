import { localized, localizedWithArgs } from 'app/i18n/localized'
import { isBelowMinimum, type Length } from './reviewDates'
import type { ChosenHours } from './selectedDate'

/** Says that the chosen times are taken, or that the host asks for more hours; an empty text if neither is true. */
export function getTimesWarning(areTaken: boolean, hours: ChosenHours | null, length: Length) {
  if (areTaken) {
    return localized('manage_booking.decline_booking.decline_reason.space_unavailable')
  }
  return isBelowMinimum(hours, length)
    ? localizedWithArgs('common.minimum_hour_long', length.minimumHours)
    : ''
}
