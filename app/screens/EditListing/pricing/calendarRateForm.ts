import { formatAmountForInput } from 'app/i18n/localized'
import { isAmount, isFilled } from 'app/screens/EditListing/textInput'
import type { Stored } from 'app/services/forms/defaults'
import {
  ApplyToTimeVariant,
  timeToTimestamp,
  validateEndTime,
  type CalendarPriceRecord,
  type CalendarRateGroup,
} from './calendarRate'

/** The form values of a rate. */
export type CalendarRateForm = {
  /** Undefined for a new rate. */
  groupId?: string
  title: string
  hourlyRate: string
  days: number[]
  variant: ApplyToTimeVariant
  /** The start of a rate that applies until midnight (`After`). */
  after: number
  /** The start and end of a `CustomTime` rate. */
  starts: number
  ends: number
}

export const newRate: CalendarRateForm = {
  title: '',
  hourlyRate: '',
  days: [],
  variant: ApplyToTimeVariant.AllDay,
  after: timeToTimestamp(17),
  starts: timeToTimestamp(9),
  ends: timeToTimestamp(17),
}

type Rates = { pricesByGroup: CalendarRateGroup[]; prices: CalendarPriceRecord[] }

/** The initial values of the form. */
export function getRateForm(
  { pricesByGroup, prices }: Rates,
  groupId?: string,
): Stored<CalendarRateForm> {
  if (!groupId) return newRate
  const group = pricesByGroup.find(({ group_id }) => group_id === groupId)
  const record = prices.find(({ group_id }) => group_id === groupId)
  const form = {
    ...newRate,
    groupId,
    title: group?.name ?? '',
    hourlyRate: formatAmountForInput(group?.hourly_rate),
    days: group?.dows ?? [],
  }
  if (record?.all_day ?? true) return form
  const { h: startHour = 9, m: startMinute } = record?.start?.time ?? {}
  const { h: endHour, m: endMinute } = record?.end?.time ?? {}
  return {
    ...form,
    // Also for a rate that was stored without an end: the form then shows the default one.
    variant: ApplyToTimeVariant.CustomTime,
    starts: timeToTimestamp(startHour, startMinute),
    ends: endHour === undefined ? undefined : timeToTimestamp(endHour, endMinute),
  }
}

export const isEndValid = ({ variant, starts, ends }: CalendarRateForm) =>
  variant !== ApplyToTimeVariant.CustomTime || validateEndTime(starts, ends)

export function validateCalendarRate(form: CalendarRateForm) {
  const texts = 'pricing.calendar_pricing.new_rate'
  if (!isFilled(form.title)) return `${texts}.input_error.title`
  if (!isAmount(form.hourlyRate)) return `${texts}.input_error.hourly_rate`
  if (!form.days.length) return `${texts}.error_message.select_day`
  return isEndValid(form) ? '' : `${texts}.error_message.end_after_start`
}
