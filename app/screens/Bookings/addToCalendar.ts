import { reportFailure } from 'app/analytics/reportFailure'
import { isValid, readDate } from 'app/i18n/dates'
import { localized } from 'app/i18n/localized'
import { openCalendarEvent } from 'app/platform/calendar/openCalendarEvent'
import { showDialog } from 'app/platform/views/dialog'

type EventRecord = {
  title?: string
  address?: string
  notes?: string
  dts_start?: string
  dts_end?: string
}

/** Puts a booking into the user's own calendar. It says so itself when that fails, and never throws. */
export async function addToCalendar({
  title = '',
  address = '',
  notes,
  dts_start,
  dts_end,
}: EventRecord) {
  const start = readDate(dts_start)
  const end = readDate(dts_end)
  try {
    if (!isValid(start) || !isValid(end)) throw new Error('The event has no time')
    await openCalendarEvent({ title, address, notes, start, end })
  } catch (error) {
    reportFailure('addToCalendar', error)
    void showDialog(localized('common.exceptions.something_went_wrong'))
  }
}
