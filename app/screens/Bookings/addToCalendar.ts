import { reportFailure } from 'app/analytics/reportFailure'
import { isValid } from 'app/i18n/dates'
import { localized } from 'app/i18n/localized'
import { type BookingSchedule, getScheduleInstant } from 'app/i18n/timeUtils'
import { openCalendarEvent } from 'app/platform/calendar/openCalendarEvent'
import { showDialog } from 'app/platform/views/dialog'

type CalendarEvent = {
  title?: string
  address?: string
  notes?: string
  /** The days, in the local time of the space. */
  schedule: BookingSchedule[]
  /** An IANA name such as "America/Los_Angeles". */
  timeZone?: string
}

/** Adds a booking to the user's own calendar. Reports an error and shows it in a dialog, but never throws. */
export async function addToCalendar({
  title = '',
  address = '',
  notes,
  schedule,
  timeZone = '',
}: CalendarEvent) {
  const times = schedule.map((day) => ({
    start: getScheduleInstant('start', day, timeZone),
    end: getScheduleInstant('end', day, timeZone),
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
