import { CLASSIC_DEFAULT_FORMATTING } from 'app/i18n/datePatterns'
import { type DateInput, formatDateAs } from 'app/i18n/dates'
import { findTime, formPickerTimeValues } from 'app/i18n/pickerTimes'
import { plainLabel, timeSlotTable } from 'app/i18n/timeSlots'
import type { ReviewDates } from 'app/i18n/timeUtils'

/** The first and the last slot of a day's hours. Without `isPreselected` they count as chosen. */
export type ChosenHours = { startIndex: number; endIndex: number; isPreselected?: boolean }

/** The day that the guest is choosing. Its end follows from the rest: see `getNewSelectedTimes`. */
export type SelectedDate = {
  /** "YYYY-MM-DD", the midnight of the device's own zone. */
  date: string | null
  /** Where the start wheel stands. */
  startTimeIndex: number | null
  /** The hours that were chosen or preselected last, however far the start has been turned since. */
  chosenHours: ChosenHours | null
}

/** The slots of a day that was chosen before. Null without a day, or with other times. */
export function toChosenHours(day?: Omit<ReviewDates, 'date'> | null): ChosenHours | null {
  const { allTimes } = formPickerTimeValues()
  const [start, end] = [day?.startTime, day?.endTime].map((time) => findTime(allTimes, time))
  if (!start || !end) return null
  const { time_index: startIndex } = start
  return { startIndex, endIndex: end.time_index, isPreselected: day?.isPreselected }
}

export function toReviewDates(date: string, hours: ChosenHours): ReviewDates {
  const [startTime, endTime] = [hours.startIndex, hours.endIndex].map((index) =>
    plainLabel(timeSlotTable[index]?.time ?? ''),
  )
  return { date, startTime, endTime, isPreselected: hours.isPreselected }
}

/** A day without times. Without a day it is blank, and merging it clears a selection. */
export const getSelectedDate = (date?: DateInput | null): SelectedDate => ({
  date: formatDateAs(date, CLASSIC_DEFAULT_FORMATTING) || null,
  startTimeIndex: null,
  chosenHours: null,
})
