/*
 * Holds the days chosen for a booking in progress, and the one day whose hours are being picked.
 * Selecting a day stores it and switches loading on; the free times arrive later through
 * `getBookingListForDayRequestSuccess`, which switches it off. Finished choices go to `days`,
 * which is separate from the selection, so resetting one leaves the other.
 */
import { createSlice } from '@reduxjs/toolkit'
import type { DateInput } from 'app/i18n/dates'
import type { PickerTime } from 'app/i18n/pickerTimes'
import type { ReviewDates } from 'app/i18n/timeUtils'
import {
  type ChosenHours,
  getSelectedDate,
  type SelectedDate,
} from 'app/records/bookings/selectedDate'
import type { ListingAction } from './aboutListing'
import { clearCreateBookingFields } from './clearCreateBookingFields'

type DayTimes = {
  startTimes: PickerTime[]
  endTimes: PickerTime[]
  startIndex: number | null
  chosenHours?: ChosenHours
}

type ChosenDay = {
  day: DateInput
  /** Hours to begin with, whether they are free or not. */
  chosenHours?: ChosenHours | null
}

/**
 * Both resets return to this same value, which is also the initial selection.
 */
const noSelection = getSelectedDate()

const initialState = {
  /** The chosen days. */
  days: [] as ReviewDates[],
  selectedDate: noSelection,
  /** The day whose times were requested last, as "DD-MM-YYYY". */
  dayScheduled: null as string | null,
  startTimes: [] as PickerTime[],
  endTimes: [] as PickerTime[],
  isLoadingTimes: false,
}

const bookingCalendarSlice = createSlice({
  name: 'bookingCalendar',
  initialState,
  reducers: {
    setSelectedDay: {
      // Date objects aren't serializable, so the store holds a text.
      prepare: ({ listingId, day, chosenHours = null }: ChosenDay & { listingId: string }) => {
        const { date } = getSelectedDate(day)
        // The index repeats the start of the chosen hours: a `startIndex` of 18 gives 18, and a
        // day without hours gives null. The `??` keeps an index of 0.
        const startTimeIndex = chosenHours?.startIndex ?? null
        return { payload: { listingId, selectedDate: { date, startTimeIndex, chosenHours } } }
      },
      reducer(state, { payload }: ListingAction<{ selectedDate: SelectedDate }>) {
        state.selectedDate = payload.selectedDate
        // Loading starts with the selection, before any request, so the previous day's times don't
        // pass for those of the new one.
        state.isLoadingTimes = true
      },
    },
    // Merges into the selection: fields missing from `selected` keep their values.
    setDateSelected(state, { payload }: ListingAction<{ selected: Partial<SelectedDate> }>) {
      Object.assign(state.selectedDate, payload.selected)
    },
    // `getBookingsForDayWorker` compares this day with the one it has fetched, and drops the
    // answer if they differ.
    setScheduledDays(state, { payload }: ListingAction<{ date: string }>) {
      state.dayScheduled = payload.date
    },
    getBookingListForDayRequestSuccess(state, { payload }: ListingAction<DayTimes>) {
      state.startTimes = payload.startTimes
      state.endTimes = payload.endTimes
      state.isLoadingTimes = false
      // The guest has cleared the selection meanwhile.
      if (!state.selectedDate.date) return
      state.selectedDate.startTimeIndex = payload.startIndex
      // An answer without hours leaves the guest's own in place.
      if (payload.chosenHours) state.selectedDate.chosenHours = payload.chosenHours
    },
    setTimersLoading(state, { payload }: ListingAction<{ isLoading: boolean }>) {
      state.isLoadingTimes = payload.isLoading
    },
    // Ends loading too, since a failed request resets the selection and no times will follow.
    resetSelectedDate(state, _action: ListingAction) {
      state.selectedDate = noSelection
      state.isLoadingTimes = false
    },
    resetCalendarState(state, _action: ListingAction) {
      state.selectedDate = noSelection
      state.startTimes = []
      state.endTimes = []
    },
    /** Replaces the chosen days. Nothing is submitted. */
    submitDateAndTimeForReviewSuccess(state, { payload }: ListingAction<{ days: ReviewDates[] }>) {
      state.days = payload.days
    },
    // The index is a position in `days`, so later days move down by one. It must not be negative:
    // `splice` counts that from the end.
    removeDateAndTime(state, { payload }: ListingAction<{ index: number }>) {
      state.days.splice(payload.index, 1)
    },
  },
  extraReducers: (builder) =>
    builder.addCase(clearCreateBookingFields, (state) => {
      // Only the chosen days go; the selection and the loaded times stay.
      state.days = []
    }),
})

export const {
  setSelectedDay,
  setDateSelected,
  setScheduledDays,
  getBookingListForDayRequestSuccess,
  setTimersLoading,
  resetSelectedDate,
  resetCalendarState,
  submitDateAndTimeForReviewSuccess,
  removeDateAndTime,
} = bookingCalendarSlice.actions

export const bookingCalendarReducer = bookingCalendarSlice.reducer
