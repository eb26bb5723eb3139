/*
 * Keeps what the guest has picked in the booking calendar: the day in hand with its selectable
 * times, the days already chosen, and a day taken over from the search. Picking a day starts the
 * loading state, and the arrival of its times ends it and may fill in the selection. Chosen days
 * are replaced as whole lists, never edited in place. Clearing the booking fields empties those
 * lists but leaves the day in hand, while clearing the search drops only the prefilled day.
 */
import type { InquiryDate } from 'app/records/bookings/bookingSchedule'
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { DateInput } from 'app/i18n/dates'
import type { PickerTime } from 'app/i18n/pickerTimes'
import type { ReviewDates } from 'app/i18n/timeUtils'
import { clearSearch } from 'app/records/search/searchSlice'
import { clearCreateBookingFields } from './clearCreateBookingFields'
import { getSelectedDate, type SelectedDate } from 'app/records/bookings/selectedDate'

/** The day and times of the search that led to the listing. */
export type PrefilledDate = {
  /** The same day as `dateString`. */
  date?: string
  dateString: string
  startTime: string
  endTime: string
  /**
   * Positions that go with the two times. In the draft tests 9:00 am has 6 and 11:00 am has 10, so
   * two hours are four steps.
   */
  startTimeIndex: number
  endTimeIndex: number
}

/**
 * Both lists travel in one payload, so that an index keeps meaning the same day in each.
 */
type ChosenDays = { reviewPricingDates: ReviewDates[]; inquiryDates: InquiryDate[] }

type DayTimes = {
  startTimes: PickerTime[]
  endTimes: PickerTime[]
  selectedDate?: Partial<SelectedDate>
}

/**
 * One object serves the initial state and both resets. Immer applies the reducers' `Object.assign`
 * to a draft, so this object itself stays unchanged.
 */
const noSelection = getSelectedDate()

const initialState = {
  /** The chosen days twice over, in the same order. */
  reviewPricingDates: [] as ReviewDates[],
  inquiryDates: [] as InquiryDate[],
  selectedDate: noSelection,
  /** The day whose times were asked for last, as "DD-MM-YYYY". */
  dayScheduled: null as string | null,
  startTimes: [] as PickerTime[],
  endTimes: [] as PickerTime[],
  isLoadingTimes: false,
  prefilledDate: null as PrefilledDate | null,
}

type BookingCalendarState = typeof initialState

const storeDays = (state: BookingCalendarState, { payload }: PayloadAction<ChosenDays>) => {
  state.reviewPricingDates = payload.reviewPricingDates
  state.inquiryDates = payload.inquiryDates
}

const forgetPrefilledDate = (state: BookingCalendarState) => {
  state.prefilledDate = null
}

export const bookingCalendarSlice = createSlice({
  name: 'bookingCalendar',
  initialState,
  reducers: {
    setSelectedDay: {
      // Date objects stay out of the store.
      prepare: (day: DateInput) => ({ payload: getSelectedDate(day).date }),
      reducer(state, { payload }: PayloadAction<string | null>) {
        // Replaces the whole selection instead of merging into it, so nothing chosen for the
        // previous day is carried over by this reducer.
        state.selectedDate = getSelectedDate(payload)
        // Stays true until the times arrive, `setTimersLoading` turns it off or
        // `resetSelectedDate` is dispatched.
        state.isLoadingTimes = true
      },
    },
    setDateSelected(state, { payload }: PayloadAction<Partial<SelectedDate>>) {
      // Fields that the payload leaves out keep their values.
      Object.assign(state.selectedDate, payload)
    },
    setScheduledDays(state, { payload }: PayloadAction<string>) {
      state.dayScheduled = payload
    },
    getBookingListForDayRequestSuccess(state, { payload }: PayloadAction<DayTimes>) {
      state.startTimes = payload.startTimes
      state.endTimes = payload.endTimes
      // `selectedDate` is optional, and `Object.assign` ignores undefined, so the selection then
      // stays as it is.
      Object.assign(state.selectedDate, payload.selectedDate)
      state.isLoadingTimes = false
    },
    setTimesEnd(state, { payload }: PayloadAction<PickerTime[]>) {
      state.endTimes = payload
    },
    setTimersLoading(state, { payload }: PayloadAction<boolean>) {
      state.isLoadingTimes = payload
    },
    // Keeps the lists of times, whereas `resetCalendarState` empties them and leaves the loading
    // flag alone.
    resetSelectedDate(state) {
      state.selectedDate = noSelection
      state.isLoadingTimes = false
    },
    resetCalendarState(state) {
      state.selectedDate = noSelection
      state.startTimes = []
      state.endTimes = []
    },
    submitDateAndTimeForReviewSuccess: storeDays,
    /** The caller has already taken the entry at `index` out of both lists. */
    removeDateAndTime(state, action: PayloadAction<ChosenDays & { index: number }>) {
      storeDays(state, action)
    },
    setPrefilledDate(state, { payload }: PayloadAction<PrefilledDate>) {
      state.prefilledDate = payload
    },
    clearPrefilledDate: forgetPrefilledDate,
  },
  extraReducers: (builder) =>
    builder
      .addCase(clearCreateBookingFields, (state) => {
        state.reviewPricingDates = []
        state.inquiryDates = []
      })
      .addCase(clearSearch, forgetPrefilledDate),
})

export const {
  setSelectedDay,
  setDateSelected,
  setScheduledDays,
  getBookingListForDayRequestSuccess,
  setTimesEnd,
  setTimersLoading,
  resetSelectedDate,
  resetCalendarState,
  submitDateAndTimeForReviewSuccess,
  removeDateAndTime,
  setPrefilledDate,
  clearPrefilledDate,
} = bookingCalendarSlice.actions

export const bookingCalendarReducer = bookingCalendarSlice.reducer
