import {
  availablePickerValuesWithinRange,
  convert12HoursTimesWith24Times,
  formPickerTimeValues,
  formStartEndPickerTimeValues,
  type PickerTime,
} from './pickerTimes'

const indexes = (times: PickerTime[]) => times.map(({ time_index }) => time_index)
const free = (times: PickerTime[]) => indexes(times.filter(({ available }) => available))
const range = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, i) => from + i)

test('lists the slots of pickers', () => {
  const { allTimes, localizedTimes } = formPickerTimeValues('en-US')
  expect(localizedTimes).toBe(allTimes)
  expect(allTimes).toHaveLength(38)
  expect(allTimes[36]).toMatchObject({ time: '12:00 am', overnight: true, available: true })
  expect(indexes(formPickerTimeValues('en-US', true).allTimes)).toEqual(range(0, 35))

  const { startTimes, endTimes } = formStartEndPickerTimeValues(0, 'en-US')
  expect([indexes(startTimes), indexes(endTimes)]).toEqual([range(0, 36), range(1, 37)])
  expect(indexes(formStartEndPickerTimeValues(35, 'en-US').endTimes)).toEqual([36, 37])
})

test('adds 24-hour labels', () => {
  const { localizedTimes } = formPickerTimeValues('de-DE')
  expect([0, 11, 12, 23, 36, 37].map((index) => localizedTimes[index].time_label)).toEqual([
    '6:00',
    '11:30',
    '12:00',
    '17:30',
    '00:00 *',
    '00:30 *',
  ])
  const sent = [{ time: '5:30 pm', time_index: 23, available: false, price: 3 }]
  expect(convert12HoursTimesWith24Times(sent)).toEqual([
    { time: '5:30 pm', time_index: 23, available: false, time_label: '17:30' },
  ])
  expect(convert12HoursTimesWith24Times(undefined)).toBeUndefined()
})

test.each(['en-US', 'fr-FR'])('a booked time can only be shortened (%s)', (locale) => {
  const times = availablePickerValuesWithinRange('10:00 AM', '12:00 AM', locale)
  expect(times).toMatchObject({ selectedStartIndex: 8, selectedEndIndex: 36 })
  expect(free(times.startTimes)).toEqual(range(8, 35))
  expect(indexes(times.endTimes)).toEqual(range(9, 37))
  expect(free(times.endTimes)).toEqual(range(9, 36))

  const unknown = availablePickerValuesWithinRange('soon', '11:00 am', locale)
  expect(free(unknown.startTimes)).toEqual([])
  expect(unknown.endTimes).toHaveLength(38)
})
