import { reportFailure } from 'app/analytics/reportFailure'
import { isValid } from 'app/i18n/dates'
import { localized } from 'app/i18n/localized'
import { type BookingSchedule, readScheduleInZone } from 'app/i18n/timeUtils'
import { openCalendarEvent } from 'app/platform/calendar/openCalendarEvent'
import { showDialog } from 'app/platform/views/dialog'

type EventRecord = {
  title?: string
  address?: string
  notes?: string
  /** The days as the user reads them, on the clocks of the space. */
  schedule: BookingSchedule[]
  /** As in "America/Los_Angeles". */
  timeZone?: string
}

/** Puts a booking into the user's own calendar. It says so itself when that fails, and never throws. */
export async function addToCalendar({
  title = '',
  address = '',
  notes,
  schedule,
  timeZone = '',
}: EventRecord) {
  const times = schedule.map((day) => ({
    start: readScheduleInZone('start', day, timeZone),
    end: readScheduleInZone('end', day, timeZone),
  }))
  try {
    const hasTimes = times.every(({ start, end }) => isValid(start) && isValid(end))
    if (!times.length || !hasTimes) throw new Error('The event has no time')
    await openCalendarEvent({ title, address, notes, times })
  } catch (error) {
    reportFailure('addToCalendar', error)
    void showDialog(localized('common.exceptions.something_went_wrong'))
  }
}
