import { writeDate } from 'app/i18n/dates'
import { writeTime } from 'app/i18n/dateTexts'
import { getLocalCountry } from 'app/i18n/locale'
import { getDeviceLocale, localized } from 'app/i18n/localized'
import type { InboxThread } from 'app/screens/Messages/inboxThread'

const DAY = 86_400_000

/** When the last message came: the time, "Yesterday", the weekday or the date, as it gets older. */
export function formatDate({ timestamp }: Pick<InboxThread, 'timestamp'>, now = Date.now()) {
  if (!timestamp) return ''
  const date = new Date(timestamp * 1000)
  const age = now - +date
  if (age < DAY) return writeTime(date)
  if (age < 2 * DAY) return localized('host_messages.sections.labels.times.yesterday')
  if (age < 7 * DAY) return writeDate(date, 'dddd')
  if (getLocalCountry() === 'GB') return writeDate(date, 'D/M/YY')
  return new Intl.DateTimeFormat(getDeviceLocale()).format(date)
}
