import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { PickerTime } from 'app/i18n/pickerTimes'
import type { MonthAvailability } from './markBookedDays'
import { FAILURE, IDLE, LOADING, SUCCESS } from 'app/services/values/constants'
import type { RequestStatus } from 'app/services/state/requestStatus'
import type { BookingBundle } from './bookingBundle'
import type { DayRequest } from './bookingSchedule'

type Message = { message: string }

/** Bookings by their id. */
export type BookingsMap = Record<string, BookingBundle>

type ActiveBookingRequest = {
  bookingId: string
  /** Opens the booking's conversation. */
  deeplink?: boolean
  /** What is shown of the booking stays until the answer comes. */
  isUpdate?: boolean
}

type MonthRequest = {
  month: string | number
  year: string | number
  spaceId: string
  /** The month's key, as in "3-2025". */
  date: string
}

/** The two lists of the Bookings tab that hold bookings. */
export type BookingListType = 'upcoming' | 'past'

const emptyList = { bookings: {} as BookingsMap, totalCount: 0 }

type DaySlots = { date: string; data: PickerTime[] }

const initialState = {
  /** The booking that is open; it stays until another one is loaded. */
  activeBooking: null as BookingBundle | null,
  getActiveBooking: { message: '', status: IDLE as RequestStatus },
  /** The booking that was last asked for, which may not be the open one. */
  askedBookingId: null as string | null,
  /** Those of the Bookings tab. What is known of a list shows while it is loaded again. */
  lists: { upcoming: emptyList, past: emptyList } as Record<BookingListType, typeof emptyList>,
  getBookingLists: { message: '', isLoading: true, hasFailed: false },
  /** Those that the host's calendar shows. */
  hostBookings: {} as BookingsMap,
  /** A space's booked days, by months such as "3-2025". */
  bookingsListForMonth: {} as Record<string, MonthAvailability>,
  isLoadingState: false,
  bookingListForDayError: null as true | null,
}

export const bookingsSlice = createSlice({
  name: 'bookings',
  initialState,
  reducers: {
    getActiveBookingRequest(state, { payload }: PayloadAction<ActiveBookingRequest>) {
      state.askedBookingId = payload.bookingId
      if (!payload.isUpdate) state.getActiveBooking = { message: '', status: LOADING }
    },
    setActiveBookingLoading(state) {
      state.getActiveBooking.status = LOADING
    },
    getActiveBookingSuccess(
      state,
      { payload: { data, message } }: PayloadAction<{ data: BookingBundle } & Message>,
    ) {
      state.activeBooking = data
      state.getActiveBooking = { message, status: SUCCESS }
    },
    getActiveBookingFailure(state, { payload: { message } }: PayloadAction<Message>) {
      state.getActiveBooking = { message, status: FAILURE }
    },

    getBookingListsRequest(
      state,
      _action: PayloadAction<{ upcoming: boolean; offset: number; limit: number }>,
    ) {
      state.getBookingLists = { message: '', isLoading: true, hasFailed: false }
    },
    getBookingListsSuccess(
      state,
      {
        payload: { data, message },
      }: PayloadAction<
        {
          data: { type: BookingListType; totalCount: number; bookingsList: BookingsMap }
        } & Message
      >,
    ) {
      state.lists[data.type] = { bookings: data.bookingsList, totalCount: data.totalCount }
      state.getBookingLists = { message, isLoading: false, hasFailed: false }
    },
    getBookingListsFailure(state, { payload: { message } }: PayloadAction<Message>) {
      state.getBookingLists = { message, isLoading: false, hasFailed: true }
    },
    /** The booking's invitation was saved; the list only needs to know that there is one. */
    updateBookingInvite(state, { payload }: PayloadAction<{ bookingId: string }>) {
      const booking = state.lists.upcoming.bookings[payload.bookingId]
      if (booking) booking.details = { ...booking.details, public_fields: { guest_title: true } }
    },

    getHostBookingsSuccess(
      state,
      { payload }: PayloadAction<{ data: BookingsMap; message?: string }>,
    ) {
      Object.assign(state.hostBookings, payload.data)
    },

    getBookingsListForYearRequest(
      state,
      _action: PayloadAction<{ spaceId: string; year: string | number }>,
    ) {
      state.isLoadingState = true
    },
    getBookingsListForYearSuccess(
      state,
      { payload }: PayloadAction<{ data: Record<string, MonthAvailability> }>,
    ) {
      state.bookingsListForMonth = payload.data
      state.isLoadingState = false
    },
    getBookingsListForYearFailure(state) {
      state.isLoadingState = false
    },
    getBookingsListForMonthRequest(state, _action: PayloadAction<MonthRequest>) {
      state.isLoadingState = false
    },
    getBookingsForMonthSuccess(
      state,
      { payload }: PayloadAction<{ data: MonthAvailability; date: string }>,
    ) {
      state.bookingsListForMonth[payload.date] = payload.data
      state.isLoadingState = false
    },
    clearBookingDatesForTheMonth(state) {
      state.bookingsListForMonth = {}
      state.isLoadingState = false
    },

    getBookingData(
      _state,
      _action: PayloadAction<{
        parentSpaceId: string
        selectedTimeIndex?: number | null
        /** Hours. */
        minimum_duration?: number
        listingId: string
      }>,
    ) {},
    getBookingListForDayRequest(state, _action: PayloadAction<DayRequest>) {
      state.bookingListForDayError = null
    },
    getBookingsForDayTimesSuccess(
      state,
      _action: PayloadAction<{ start?: DaySlots; end?: DaySlots }>,
    ) {
      state.isLoadingState = false
    },
    getBookingListForDayFailure(state) {
      state.bookingListForDayError = true
    },
  },
})

export const {
  getActiveBookingRequest,
  setActiveBookingLoading,
  getActiveBookingSuccess,
  getActiveBookingFailure,
  getBookingListsRequest,
  getBookingListsSuccess,
  getBookingListsFailure,
  updateBookingInvite,
  getHostBookingsSuccess,
  getBookingsListForYearRequest,
  getBookingsListForYearSuccess,
  getBookingsListForYearFailure,
  getBookingsListForMonthRequest,
  getBookingsForMonthSuccess,
  clearBookingDatesForTheMonth,
  getBookingData,
  getBookingListForDayRequest,
  getBookingsForDayTimesSuccess,
  getBookingListForDayFailure,
} = bookingsSlice.actions

export const bookingsReducer = bookingsSlice.reducer
