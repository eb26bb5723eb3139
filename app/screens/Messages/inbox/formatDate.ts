import { differenceInCalendarDays, formatDateAs } from 'app/i18n/dates'
import { formatTimeOfDay } from 'app/i18n/dateTexts'
import { getLocalCountry } from 'app/i18n/localCountry'
import { getDeviceLocale, localized } from 'app/i18n/localized'
import type { InboxThread } from 'app/screens/Messages/inboxThread'

const formatters = new Map<string, Intl.DateTimeFormat>()

/** Cached: phones take long to create a formatter, and each row needs one. */
function getFormatter(locale: string) {
  const formatter = formatters.get(locale) ?? new Intl.DateTimeFormat(locale, { timeZone: 'UTC' })
  formatters.set(locale, formatter)
  return formatter
}

/** When the last message came: the time, "Yesterday", the weekday or the date, as it gets older. */
export function formatDate({ timestamp }: Pick<InboxThread, 'timestamp'>, now = Date.now()) {
  if (!timestamp) return ''
  const date = new Date(timestamp * 1000)
  const days = differenceInCalendarDays(now, date)
  if (days < 1) return formatTimeOfDay(date)
  if (days === 1) return localized('host_messages.sections.labels.times.yesterday')
  if (days < 7) return formatDateAs(date, 'dddd')
  if (getLocalCountry() === 'GB') return formatDateAs(date, 'D/M/YY')
  // In UTC, so that the cached formatter stays valid when the phone's time zone changes.
  const day = Date.UTC(date.getFullYear(), date.getMonth(), date.getDate())
  return getFormatter(getDeviceLocale()).format(day)
}
