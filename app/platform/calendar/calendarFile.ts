export type CalendarEvent = {
  title: string
  address: string
  notes?: string
  /** One for each day. */
  times: { start: Date; end: Date }[]
}

const formatTime = (date: Date) => date.toISOString().replace(/[-:]|\.\d+/g, '')

const escape = (text: string) =>
  text.replace(/[\\;,]/g, (character) => `\\${character}`).replace(/\r\n|\r|\n/g, '\\n')

/** The event in the iCalendar format (.ics), with its times in UTC. */
export const formatCalendarFile = ({ title, address, notes, times }: CalendarEvent) =>
  [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Corvantia//App//EN',
    ...times.flatMap(({ start, end }) => [
      'BEGIN:VEVENT',
      `UID:${formatTime(start)}-${encodeURIComponent(title)}`,
      `DTSTAMP:${formatTime(new Date())}`,
      `DTSTART:${formatTime(start)}`,
      `DTEND:${formatTime(end)}`,
      `SUMMARY:${escape(title)}`,
      `LOCATION:${escape(address)}`,
      ...(notes ? [`DESCRIPTION:${escape(notes)}`] : []),
      'END:VEVENT',
    ]),
    'END:VCALENDAR',
    '',
  ].join('\r\n')
