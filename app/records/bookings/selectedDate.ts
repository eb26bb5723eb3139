import { CLASSIC_DEFAULT_FORMATTING } from 'app/i18n/datePatterns'
import { type DateInput, formatDateAs } from 'app/i18n/dates'
import { findTime, formPickerTimeValues, type PickerTime } from 'app/i18n/pickerTimes'
import type { ReviewDates } from 'app/i18n/timeUtils'

/** The day that the guest is choosing, with its times. */
export type SelectedDate = {
  /** "YYYY-MM-DD", the midnight of the device's own zone. */
  date: string | null
  /** In upper case, as in "9:00 AM". */
  startTime: string
  startTimeIndex: number | null
  endTime: string
  endTimeIndex: number | null
}

export type SelectedSlots = Pick<SelectedDate, 'startTimeIndex' | 'endTimeIndex'>

/** The chosen start as a text and as the index of its slot; empty without a slot. */
export const toStartFields = (slot?: PickerTime) => ({
  startTime: slot?.time.toUpperCase() ?? '',
  startTimeIndex: slot?.time_index ?? null,
})

export const toEndFields = (slot?: PickerTime) => ({
  endTime: slot?.time.toUpperCase() ?? '',
  endTimeIndex: slot?.time_index ?? null,
})

/** The times of a day that was chosen before. */
export function toTimeFields({ startTime, endTime }: ReviewDates) {
  const { allTimes } = formPickerTimeValues()
  return {
    ...toStartFields(findTime(allTimes, startTime)),
    ...toEndFields(findTime(allTimes, endTime)),
  }
}

/** A day without times. Without a day it is blank, and merging it clears a selection. */
export const getSelectedDate = (date?: DateInput | null): SelectedDate => ({
  date: formatDateAs(date, CLASSIC_DEFAULT_FORMATTING) || null,
  ...toStartFields(),
  ...toEndFields(),
})
