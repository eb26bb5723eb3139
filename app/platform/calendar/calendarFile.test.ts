import { formatCalendarFile } from './calendarFile'

test('each day becomes an event in UTC, and its texts are escaped', () => {
  const file = formatCalendarFile({
    title: 'Dinner; Ann, Bo',
    address: '1 Main St, Oakland',
    notes: 'Ring twice\nthen wait\r\nEND:VEVENT',
    times: [
      {
        start: new Date('2027-03-01T02:30:00-08:00'),
        end: new Date('2027-03-01T05:00:00-08:00'),
      },
      {
        start: new Date('2027-03-03T18:00:00-08:00'),
        end: new Date('2027-03-03T21:00:00-08:00'),
      },
    ],
  })
  const lines = file.split('\r\n')
  expect(lines).toEqual(
    expect.arrayContaining([
      'DTSTART:20270301T103000Z',
      'DTEND:20270301T130000Z',
      'DTSTART:20270304T020000Z',
      'DTEND:20270304T050000Z',
      'SUMMARY:Dinner\\; Ann\\, Bo',
      'LOCATION:1 Main St\\, Oakland',
      'DESCRIPTION:Ring twice\\nthen wait\\nEND:VEVENT',
    ]),
  )
  expect(lines.filter((line) => line === 'END:VEVENT')).toHaveLength(2)
})
