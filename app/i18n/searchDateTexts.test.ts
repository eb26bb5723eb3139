import { CalendarTypeEnum } from 'app/basics/enumerations'
import {
  formatFlexibleSearchSelection,
  formatMultidateSearchSelection,
  getDowsLocalized,
  getIsForTodayOnly,
  getMonthsHeaderLocalized,
  getNextSixMonthsLocalized,
  getPostFilterRequestPayloadBase,
  localizeCommonDateStringV2,
} from './searchDateTexts'
import { describeInTimeZones } from './testTimeZones'

describeInTimeZones(() => {
  test.each([
    ['en-US', ['2024-03-05'], 2024, 'March 5, 2024'],
    ['en-GB', ['2024-03-05'], 2024, '5 March 2024'],
    ['en-US', ['2024-04-02', '2024-03-07', '2024-03-05'], 2024, 'Mar 5, 7, Apr 2'],
    ['en-CA', ['2024-03-05', '2024-03-07', '2024-04-02'], 2024, '5, 7 Mar, 2 Apr'],
    ['en-US', ['2024-12-30', '2025-01-02'], 2024, 'Dec 30, 2024, Jan 2, 2025'],
    ['en-US', ['2024-01-02', '2025-01-02'], 2025, 'Jan 2, 2024, Jan 2, 2025'],
    ['en-US', ['2024-01-02', '2024-02-02'], 2023, 'Jan 2, Feb 2, 2024'],
    ['fr-FR', ['2024-02-01', '2024-02-02'], 2024, '1er, 2 févr.'],
    ['de-DE', ['2024-12-30', '2025-01-02'], 2024, '30. Dez. 2024, 2. Jan. 2025'],
    ['es-ES', ['2024-03-05'], 2024, '5 de marzo de 2024'],
  ])('sums up dates in %s: %p', (locale, dates, year, text) => {
    const today = new Date(year, 0, 1)
    expect(formatMultidateSearchSelection(dates, locale, false, today)).toBe(text)
  })

  test('leaves the year out on request', () => {
    expect(formatMultidateSearchSelection(['2024-03-05'], 'en-US', true)).toBe('March 5')
    expect(formatMultidateSearchSelection(['2024-03-05'], 'en-GB', true)).toBe('5 March')
    const date = { date: '2024-03-05', preferredLocale: 'en-US', shortened: true }
    expect(localizeCommonDateStringV2(date)).toBe('Mar 5, 2024')
  })

  test('recognises a search for today only', () => {
    const today = new Date(2024, 2, 5, 23, 30)
    expect(getIsForTodayOnly(['2024-03-05'], today)).toBe(true)
    expect(getIsForTodayOnly(['2024-03-05', '2024-03-06'], today)).toBe(false)
  })

  test('offers this month and the next five', () => {
    const months = getNextSixMonthsLocalized('fr-FR', new Date(2024, 9, 31))
    expect(months.map(({ value }) => value).join()).toBe(
      '2024-10,2024-11,2024-12,2025-01,2025-02,2025-03',
    )
    expect(months[3]).toEqual({ monthDisplay: 'janvier', value: '2025-01', yearDisplay: '2025' })
  })
})

test.each([
  ['en-US', [6, 0], ['2024-03'], 'Sun, Sat in March'],
  ['en-GB', [0, 6], ['2024-03'], 'Sat, Sun in March'],
  ['en-US', [3, 1], [], 'Mon, Wed'],
  ['en-US', [1], ['2024-03', '2024-04'], 'Mon in Mar, Apr'],
  ['fr-FR', [1], [], 'lundi'],
  ['fr-FR', [], ['2024-01', '2024-02'], 'janv, févr'],
  ['en-US', [], [], ''],
])('sums up a flexible choice in %s: %p %p', (locale, dows, months, text) => {
  expect(formatFlexibleSearchSelection(dows, months, locale)).toBe(text)
})

test.each([
  ['en-US', 'S M T W T F S'],
  ['en-CA', 'S M T W T F S'],
  ['en-GB', 'M T W T F S S'],
  ['fr-FR', 'lu ma me je ve sa di'],
  ['de-DE', 'Mo Di Mi Do Fr Sa So'],
])('orders the weekdays of %s', (locale, text) => {
  const buttons = getDowsLocalized(locale)
  expect(buttons.map(({ display }) => display).join(' ')).toBe(text)
  expect(buttons[0].value).toBe(text.startsWith('S') ? 0 : 1)
})

test('the heading of the months contains the selected weekdays', () => {
  const headers = [undefined, [3, 1], [0, 1, 2, 3]].map((dows) =>
    getMonthsHeaderLocalized('en-US', dows),
  )
  expect(headers).toEqual(['Any day in...', 'Any Mon, Wed in...', 'Selected days in...'])
})

test('the request contains only times that the guest has confirmed', () => {
  const times = { startTime: '6:00 am', startIndex: 0, endTime: '7:00 am', endIndex: 2 }
  const confirmed = {
    ...times,
    calendarType: CalendarTypeEnum.MULTIPLE,
    calendar: { timeSelected: true },
  }
  expect(getPostFilterRequestPayloadBase(confirmed)).toEqual(confirmed)
  const open = { ...confirmed, calendar: { timeSelected: false } }
  const none = { startTime: '', startIndex: null, endTime: '', endIndex: null }
  expect(getPostFilterRequestPayloadBase(open)).toEqual({ ...open, ...none })
})
