/*
 * Checks the table of bookable half hours and the conversions between server times, 12-hour labels
 * and slot indexes. The cases cover noon and midnight, where 12-hour labels are easiest to get
 * wrong, and input that has no label or no slot, for which the lookups return undefined.
 */
import {
  get12HourTimeFrom24HourTime,
  getHoursAndMinutesFromTimeString,
  getTimePickerIndexForHM,
  getTimePickerIndexFromTimeMap,
  timeSlotTable,
} from './timeSlots'

test('the table runs from 6:00 am to half past midnight', () => {
  expect(timeSlotTable).toHaveLength(38)
  // Index 12 is 6 hours after 6:00 am, which is noon. Index 36 is 18 hours after it, so from there
  // on the hour restarts at 0, the label gains a "*" and overnight is true.
  expect([0, 11, 12, 14, 35, 36, 37].map((index) => timeSlotTable[index])).toEqual([
    { time: '6:00 am', time_index: 0, h: 6, m: 0, overnight: false },
    { time: '11:30 am', time_index: 11, h: 11, m: 30, overnight: false },
    { time: '12:00 pm', time_index: 12, h: 12, m: 0, overnight: false },
    { time: '1:00 pm', time_index: 14, h: 13, m: 0, overnight: false },
    { time: '11:30 pm', time_index: 35, h: 23, m: 30, overnight: false },
    { time: '12:00 am*', time_index: 36, h: 0, m: 0, overnight: true },
    { time: '12:30 am*', time_index: 37, h: 0, m: 30, overnight: true },
  ])
})

// The label of one conversion is the input of the next. Seconds are ignored, and "12:00 am" finds
// slot 36 although the table's label has a "*". "09:05" has a label but no slot, as it isn't on a
// half hour. Text without a colon or without numbers gives undefined, not an empty label.
test.each([
  ['14:30', '2:30 pm', 17],
  ['00:00:00', '12:00 am', 36],
  ['12:00', '12:00 pm', 12],
  ['09:05', '9:05 am', undefined],
  ['7', undefined, undefined],
  ['ab:cd', undefined, undefined],
  [undefined, undefined, undefined],
])('%s is the label %s and the slot %s', (time, label, index) => {
  expect(get12HourTimeFrom24HourTime(time)).toBe(label)
  expect(getTimePickerIndexFromTimeMap(label)).toBe(index)
})

test('finds hours and minutes of labels, and slots by them', () => {
  // The hour 12 counts as 0 before noon, so half past midnight is 30 minutes into the day.
  expect(getHoursAndMinutesFromTimeString('12:30 am')).toEqual({ h: 0, m: 30 })
  expect(getHoursAndMinutesFromTimeString('6:00 PM')).toEqual({ h: 18, m: 0 })
  // Hour 0 belongs to the end of the table, after 11:30 pm, not to its beginning.
  expect(getTimePickerIndexForHM({ h: 0, m: 30 })).toBe(37)
  // 5:00 am is before the first slot at 6:00 am.
  expect(getTimePickerIndexForHM({ h: 5, m: 0 })).toBeUndefined()
  // A missing minute isn't taken as 0, so this doesn't find the 6:00 am slot.
  expect(getTimePickerIndexForHM({ h: 6 })).toBeUndefined()
})
