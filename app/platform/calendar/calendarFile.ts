export type CalendarEvent = {
  title: string
  address: string
  notes?: string
  /** One for each day. */
  times: { start: Date; end: Date }[]
}

const writeTime = (date: Date) => date.toISOString().replace(/[-:]|\.\d+/g, '')

const escape = (text: string) =>
  text.replace(/[\\;,]/g, (sign) => `\\${sign}`).replace(/\r\n|\r|\n/g, '\\n')

/** The event as a file that every calendar reads. Its times are points in time, whatever the zone. */
export const writeCalendarFile = ({ title, address, notes, times }: CalendarEvent) =>
  [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Corvantia//App//EN',
    ...times.flatMap(({ start, end }) => [
      'BEGIN:VEVENT',
      `UID:${writeTime(start)}-${encodeURIComponent(title)}`,
      `DTSTAMP:${writeTime(new Date())}`,
      `DTSTART:${writeTime(start)}`,
      `DTEND:${writeTime(end)}`,
      `SUMMARY:${escape(title)}`,
      `LOCATION:${escape(address)}`,
      ...(notes ? [`DESCRIPTION:${escape(notes)}`] : []),
      'END:VEVENT',
    ]),
    'END:VCALENDAR',
    '',
  ].join('\r\n')
