import { CLASSIC_DEFAULT_FORMATTING } from 'app/i18n/datePatterns'
import { type DateInput, writeDate } from 'app/i18n/dates'

/** The day that the guest is choosing, with its times. */
export type SelectedDate = {
  /** "YYYY-MM-DD", the midnight of the device's own zone. */
  date: string | null
  /** In upper case, as in "9:00 AM". */
  startTime: string
  /** "am" or "pm". */
  startTimeLabel?: string
  startTimeIndex: number | null
  endTime: string
  endTimeLabel?: string
  endTimeIndex: number | null
}

/** A day without times. Without a day it is blank, and merging it clears a selection. */
export const getSelectedDate = (date?: DateInput | null): SelectedDate => ({
  date: writeDate(date, CLASSIC_DEFAULT_FORMATTING) || null,
  startTime: '',
  startTimeLabel: '',
  startTimeIndex: null,
  endTime: '',
  endTimeLabel: '',
  endTimeIndex: null,
})
