import { addToDownloads } from 'app/platform/links/addToDownloads'
import { formatCalendarFile, type CalendarEvent } from './calendarFile'

/** A browser downloads the event; the user's calendar opens the file. */
export const openCalendarEvent = async (event: CalendarEvent) =>
  addToDownloads('event.ics', new Blob([formatCalendarFile(event)], { type: 'text/calendar' }))
