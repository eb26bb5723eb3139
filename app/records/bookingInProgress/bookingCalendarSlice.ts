import { createSlice } from '@reduxjs/toolkit'
import type { DateInput } from 'app/i18n/dates'
import type { PickerTime } from 'app/i18n/pickerTimes'
import type { ReviewDates } from 'app/i18n/timeUtils'
import { getSelectedDate, type SelectedDate } from 'app/records/bookings/selectedDate'
import type { ListingAction } from './aboutListing'
import { clearCreateBookingFields } from './clearCreateBookingFields'

type DayTimes = {
  startTimes: PickerTime[]
  endTimes: PickerTime[]
  selectedDate?: Partial<SelectedDate>
}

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
      prepare: ({ listingId, day }: { listingId: string; day: DateInput }) => ({
        payload: { listingId, date: getSelectedDate(day).date },
      }),
      reducer(state, { payload }: ListingAction<{ date: string | null }>) {
        state.selectedDate = getSelectedDate(payload.date)
        state.isLoadingTimes = true
      },
    },
    setDateSelected(state, { payload }: ListingAction<{ selected: Partial<SelectedDate> }>) {
      Object.assign(state.selectedDate, payload.selected)
    },
    setScheduledDays(state, { payload }: ListingAction<{ date: string }>) {
      state.dayScheduled = payload.date
    },
    getBookingListForDayRequestSuccess(state, { payload }: ListingAction<DayTimes>) {
      state.startTimes = payload.startTimes
      state.endTimes = payload.endTimes
      Object.assign(state.selectedDate, payload.selectedDate)
      state.isLoadingTimes = false
    },
    setTimersLoading(state, { payload }: ListingAction<{ isLoading: boolean }>) {
      state.isLoadingTimes = payload.isLoading
    },
    resetSelectedDate(state, _action: ListingAction) {
      state.selectedDate = noSelection
      state.isLoadingTimes = false
    },
    resetCalendarState(state, _action: ListingAction) {
      state.selectedDate = noSelection
      state.startTimes = []
      state.endTimes = []
    },
    submitDateAndTimeForReviewSuccess(state, { payload }: ListingAction<{ days: ReviewDates[] }>) {
      state.days = payload.days
    },
    removeDateAndTime(state, { payload }: ListingAction<{ index: number }>) {
      state.days.splice(payload.index, 1)
    },
  },
  extraReducers: (builder) =>
    builder.addCase(clearCreateBookingFields, (state) => {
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
