import { File, Paths } from 'expo-file-system'
import { shareAsync } from 'expo-sharing'
import { writeCalendarFile, type CalendarEvent } from './calendarFile'

/** Hands the event to the calendar that the user picks. Leaving without a choice is fine. */
export async function openCalendarEvent(event: CalendarEvent) {
  const file = new File(Paths.cache, 'event.ics')
  file.create({ overwrite: true })
  file.write(writeCalendarFile(event))
  await shareAsync(file.uri, { mimeType: 'text/calendar', UTI: 'com.apple.ical.ics' })
}
