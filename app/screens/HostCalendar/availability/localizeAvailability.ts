import { localized } from 'app/i18n/localized'
import type { TextUnder } from 'app/i18n/textKeys'

const keys: Record<string, TextUnder<'host_calendar.availability'> | undefined> = {
  'partially-booked': 'partially_booked',
  'fully-booked': 'fully_booked',
}

export const localizeAvailability = (availability: string) =>
  localized(`host_calendar.availability.${keys[availability] ?? 'available'}`)
