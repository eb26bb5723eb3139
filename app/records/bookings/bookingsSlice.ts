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
  /** It was open before, and comes to the front of no other one. */
  isReload?: boolean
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

type BookingRecord = {
  /** What was read last; it stays while it is read again, and when that fails. */
  booking: BookingBundle | null
  status: RequestStatus
  message: string
  /** How many screens show it. */
  screens: number
}

const unread: BookingRecord = { booking: null, status: IDLE, message: '', screens: 0 }

const initialState = {
  /** Every booking that a screen works on, by its id. */
  records: {} as Record<string, BookingRecord | undefined>,
  /** The booking that was opened last. */
  activeBookingId: null as string | null,
  /** The booking that was last asked for, which becomes the active one once it is there. */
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

const getRecord = (state: typeof initialState, bookingId: string) =>
  (state.records[bookingId] ??= { ...unread })

export const bookingsSlice = createSlice({
  name: 'bookings',
  initialState,
  reducers: {
    /** A screen shows this booking, until it drops it. */
    holdBooking(state, { payload: bookingId }: PayloadAction<string>) {
      getRecord(state, bookingId).screens++
    },
    dropBooking(state, { payload: bookingId }: PayloadAction<string>) {
      const record = state.records[bookingId]
      if (!record || --record.screens > 0) return
      record.screens = 0
      if (bookingId !== state.activeBookingId) delete state.records[bookingId]
    },
    getActiveBookingRequest(state, { payload }: PayloadAction<ActiveBookingRequest>) {
      const record = getRecord(state, payload.bookingId)
      if (!payload.isReload) state.askedBookingId = payload.bookingId
      record.message = ''
      if (!payload.isUpdate) record.status = LOADING
    },
    setActiveBookingLoading(state, { payload: bookingId }: PayloadAction<string>) {
      getRecord(state, bookingId).status = LOADING
    },
    getActiveBookingSuccess(
      state,
      { payload: { data, message } }: PayloadAction<{ data: BookingBundle } & Message>,
    ) {
      const bookingId = data.details?.booking_id ?? ''
      Object.assign(getRecord(state, bookingId), { booking: data, message, status: SUCCESS })
      if (!state.askedBookingId || state.askedBookingId === bookingId) {
        state.activeBookingId = bookingId
      }
    },
    getActiveBookingFailure(
      state,
      { payload: { bookingId, message } }: PayloadAction<{ bookingId: string } & Message>,
    ) {
      Object.assign(getRecord(state, bookingId), { message, status: FAILURE })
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
  holdBooking,
  dropBooking,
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
