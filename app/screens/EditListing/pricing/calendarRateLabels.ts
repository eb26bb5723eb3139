/*
 * Turns the days and hours of a calendar rate into short localized texts. Days that form a common
 * set get one label, others are listed one by one. Hours become up to two clock times, in the
 * 12-hour or 24-hour pattern that suits the language.
 */
import { CLASSIC_12H_FORMATTING, CLASSIC_24H_FORMATTING } from 'app/i18n/datePatterns'
import { is24HoursCountryFormatting } from 'app/i18n/locale'
import { textsUnder } from 'app/i18n/localized'
import { SpecialCharacters } from 'app/i18n/specialCharacters'
import type { TextUnder } from 'app/i18n/textKeys'
import { formatDateByType } from 'app/i18n/timeUtils'
import { timeToTimestamp, type CalendarClock, type CalendarPriceRecord } from './calendarRate'

const Weekdays = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday']
/** @internal */
export const Weekends = ['Saturday', 'Sunday']
const WeekendsWithFriday = ['Friday', ...Weekends]
/**
 * Day number n is at index n - 1: 1 is Monday, 7 is Sunday.
 */
export const AllDaysOfWeek = [...Weekdays, ...Weekends]

const label = textsUnder('screens.edit_listing.pricing.calendar_pricing.label')

type Label = TextUnder<'screens.edit_listing.pricing.calendar_pricing.label'>

/** The labels for common sets of days. The order of the days matters. */
const daySets = new Map<string, Label>([
  [Weekdays.join(), 'weekdays'],
  [Weekends.join(), 'weekends'],
  [WeekendsWithFriday.join(), 'weekends'],
  [AllDaysOfWeek.join(), 'everyday'],
])

/** "Mon, Wed", from the days' English names. */
export const getShortDayLabel = (days: string[]) =>
  days.map((day) => label(day.toLowerCase() as Label)).join(', ')

export function getDayLabel(days: string[]) {
  if (!days.length) return undefined
  // The joined names are the key: "Saturday,Sunday" finds the weekend label, while the reverse
  // order finds nothing and is listed day by day.
  const set = daySets.get(days.join())
  return set ? label(set) : getShortDayLabel(days)
}

/** "9:00 am – 5:00 pm". A rate without an end shows only its start. */
export function getRateTimeLabel(rate: CalendarPriceRecord | undefined, language?: string | null) {
  if (rate?.all_day) return label('all_day')
  const pattern = is24HoursCountryFormatting(language)
    ? CLASSIC_24H_FORMATTING
    : CLASSIC_12H_FORMATTING
  // A missing hour yields an empty list, which `flatMap` drops, so no dash is left over. The check
  // is against undefined because hour 0 is midnight.
  const formatClock = (clock?: CalendarClock) =>
    clock?.time?.h === undefined
      ? []
      : formatDateByType(timeToTimestamp(clock.time.h, clock.time.m), pattern)
  return [rate?.start, rate?.end].flatMap(formatClock).join(` ${SpecialCharacters.Dash} `)
}
