import { localized } from 'app/i18n/localized'
import type { TextUnder } from 'app/i18n/textKeys'

const keys: Record<string, TextUnder<'host_calendar.availability'> | undefined> = {
  available: 'available',
  'partially-booked': 'partially_booked',
  'fully-booked': 'fully_booked',
}

/** Empty for a value that is newer than this version of the app: the day may not be available. */
export function localizeAvailability(availability: string) {
  const key = keys[availability]
  return key ? localized(`host_calendar.availability.${key}`) : ''
}
