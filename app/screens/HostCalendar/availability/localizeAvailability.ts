import { localized } from 'app/i18n/localized'

const keys: Record<string, string | undefined> = {
  'partially-booked': 'partially_booked',
  'fully-booked': 'fully_booked',
}

export const localizeAvailability = (availability: string) =>
  localized(`host_calendar.availability.${keys[availability] ?? 'available'}`)
