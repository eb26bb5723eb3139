import { getAllOverlappingTimeRanges } from './timeRanges'

test.each([
  ['9:00 am-5:00 pm 10:00 am-11:00 am 4:00 pm-6:00 pm', [0, 1, 2]],
  ['10:00 am-11:00 am 9:00 am-10:00 am', []],
  ['1:00 pm-2:00 pm 6:00 am-8:00 am 1:30 pm-3:00 pm', [0, 2]],
  ['', []],
])('finds overlaps in %s', (text, expected) => {
  const ranges = [...text.matchAll(/(\S+ .m)-(\S+ .m)/g)].map(([, startTime, endTime]) => ({
    date: '2024-03-09',
    startTime,
    endTime,
  }))
  const found = getAllOverlappingTimeRanges(ranges)
  expect(found.map((range) => ranges.indexOf(range))).toEqual(expected)
  const otherDays = ranges.map((range, day) => ({ ...range, date: `2024-03-1${day}` }))
  expect(getAllOverlappingTimeRanges(otherDays)).toEqual([])
})
