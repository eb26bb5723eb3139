import { writeCalendarFile, type CalendarEvent } from './calendarFile'

/** A browser downloads the event; the user's calendar opens the file. */
export async function openCalendarEvent(event: CalendarEvent) {
  const link = document.createElement('a')
  link.href = URL.createObjectURL(new Blob([writeCalendarFile(event)], { type: 'text/calendar' }))
  link.download = 'event.ics'
  link.click()
  // The download reads the address after the click.
  setTimeout(() => URL.revokeObjectURL(link.href), 1000)
}
