import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { LOADING } from 'app/basics/constants'
import {
  startLoad,
  finishLoad,
  failLoad,
  initialRecord,
  type LoadedRecord,
} from 'app/records/loadedRecord'
import { keptWhileMounted, recordOpened } from 'app/services/state/keptById'
import { startWorker } from 'app/services/state/requestReducers'
import type { BookingBundle } from './bookingBundle'
import type { DayQuery } from './bookingSchedule'
import { markBookedDays, type MonthAvailability } from './markBookedDays'
import type { ChosenHours } from './selectedDate'

type Message = { message: string }

/** Bookings by their id. */
export type BookingsMap = Record<string, BookingBundle>

type ActiveBookingQuery = {
  bookingId: string
  /** Opens the booking's conversation. */
  deeplink?: boolean
  /** Refetches in the background, without a loader. */
  inBackground?: boolean
}

type MonthQuery = {
  month: string | number
  year: string | number
  spaceId: string
  listingId: string
  /** The month's key, as in "3-2025". */
  date: string
}

const noCalendar = {
  /** By months such as "3-2025". */
  months: {} as Record<string, MonthAvailability>,
  isLoading: false,
  /** How many times in a row some of the months have failed to load. */
  failedLoads: 0,
  /** Whether a load of the whole year has succeeded, at least for some months. */
  isYearLoaded: false,
  ...markBookedDays({}, 0),
}

/** The booked times of a space. */
type SpaceCalendar = typeof noCalendar

/** The two lists of the Bookings tab that hold bookings. */
export type BookingListType = 'upcoming' | 'past'

const emptyList = {
  bookings: {} as BookingsMap,
  /** How much of the server's list has been loaded, including invalid bookings, which aren't shown. */
  loadedCount: 0,
  totalCount: 0,
}

const initialState = {
  /** The booking that a screen was opened for last. */
  activeBookingId: '',
  /** The lists of the Bookings tab. While one is refetched, its last bookings are shown (stale-while-revalidate). */
  lists: { upcoming: emptyList, past: emptyList } as Record<BookingListType, typeof emptyList>,
  getBookingLists: { message: '', isLoading: true, hasFailed: false },
  /** The bookings that the host's calendar shows. */
  hostBookings: {} as BookingsMap,
  /** The calendars in which a guest chooses a day, by their spaces. */
  calendars: {} as Record<string, SpaceCalendar | undefined>,
  bookingListForDayError: null as true | null,
}

export const findCalendar = ({ calendars }: typeof initialState, spaceId: string) =>
  calendars[spaceId] ?? noCalendar

type SpacePayload = { spaceId: string }

const changeCalendar = (
  state: typeof initialState,
  spaceId: string,
  changes: Partial<SpaceCalendar>,
) => {
  state.calendars[spaceId] = { ...findCalendar(state, spaceId), ...changes }
}

function addMonths(
  state: typeof initialState,
  spaceId: string,
  added: Record<string, MonthAvailability>,
  now: number,
) {
  const months = { ...findCalendar(state, spaceId).months, ...added }
  changeCalendar(state, spaceId, { months, ...markBookedDays(months, now) })
}

const endYearLoad = (state: typeof initialState, spaceId: string, isComplete: boolean) =>
  changeCalendar(state, spaceId, {
    isLoading: false,
    failedLoads: isComplete ? 0 : findCalendar(state, spaceId).failedLoads + 1,
  })

type BookingPayloadAction<Rest = unknown> = PayloadAction<{ bookingId: string } & Rest>

const bookingSlice = createSlice({
  name: 'booking',
  initialState: initialRecord as LoadedRecord<BookingBundle>,
  reducers: {
    getActiveBookingRequest: (state, { payload }: PayloadAction<ActiveBookingQuery>) =>
      startLoad(state, payload.inBackground),
    setActiveBookingLoading: (state, _action: BookingPayloadAction) => ({
      ...state,
      status: LOADING,
    }),
    getActiveBookingSuccess: (
      state,
      { payload }: BookingPayloadAction<{ data: BookingBundle } & Message>,
    ) => finishLoad(state, payload.data),
    getActiveBookingFailure: (
      state,
      { payload }: BookingPayloadAction<Message & { isNotFound?: boolean }>,
    ) => failLoad(state, payload.message, payload.isNotFound),
  },
})

export const {
  getActiveBookingRequest,
  setActiveBookingLoading,
  getActiveBookingSuccess,
  getActiveBookingFailure,
} = bookingSlice.actions

/** Bookings by their id. Each is kept while a screen shows it. */
export const bookingRecordsReducer = keptWhileMounted('bookingId', bookingSlice.reducer)

const bookingsSlice = createSlice({
  name: 'bookings',
  initialState,
  reducers: {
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
          data: {
            type: BookingListType
            loadedCount: number
            totalCount: number
            bookingsList: BookingsMap
          }
        } & Message
      >,
    ) {
      const { type, bookingsList: bookings, loadedCount, totalCount } = data
      state.lists[type] = { bookings, loadedCount, totalCount }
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
      { payload }: PayloadAction<SpacePayload & { listingId: string; year: string | number }>,
    ) {
      changeCalendar(state, payload.spaceId, { isLoading: true })
    },
    getBookingsListForYearSuccess(
      state,
      {
        payload: { spaceId, data: months, now, isComplete },
      }: PayloadAction<
        SpacePayload & {
          data: Record<string, MonthAvailability>
          now: number
          /** False if some of the months have failed to load. */
          isComplete: boolean
        }
      >,
    ) {
      addMonths(state, spaceId, months, now)
      if (Object.keys(months).length) changeCalendar(state, spaceId, { isYearLoaded: true })
      endYearLoad(state, spaceId, isComplete)
    },
    getBookingsListForYearFailure(state, { payload }: PayloadAction<SpacePayload>) {
      endYearLoad(state, payload.spaceId, false)
    },
    getBookingsListForMonthRequest: startWorker<MonthQuery>(),
    getBookingsForMonthSuccess(
      state,
      {
        payload: { spaceId, data, date, now },
      }: PayloadAction<SpacePayload & { data: MonthAvailability; date: string; now: number }>,
    ) {
      addMonths(state, spaceId, { [date]: data }, now)
    },
    /** The calendar has unmounted. */
    clearBookingDatesForTheMonth(state, { payload }: PayloadAction<SpacePayload>) {
      delete state.calendars[payload.spaceId]
    },

    getBookingData: startWorker<{
      parentSpaceId: string
      selectedTimeIndex?: number | null
      /** Hours. */
      minimum_duration?: number
      listingId: string
      /** Hours of another day, which are selected only if they are free. */
      suggestedHours?: ChosenHours | null
    }>(),
    getBookingListForDayRequest(state, _action: PayloadAction<DayQuery>) {
      state.bookingListForDayError = null
    },
    getBookingListForDayFailure(state) {
      state.bookingListForDayError = true
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(recordOpened, (state, { payload: { bookingId } }) => {
        if (bookingId) state.activeBookingId = bookingId
      })
      // The lists show the change before they are refetched.
      .addCase(getActiveBookingSuccess, (state, { payload: { bookingId, data } }) => {
        const { lists, hostBookings } = state
        for (const bookings of [lists.upcoming.bookings, lists.past.bookings, hostBookings]) {
          const listed = bookings[bookingId]
          if (listed) bookings[bookingId] = { ...data, order: listed.order }
        }
      }),
})

export const {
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
  getBookingListForDayFailure,
} = bookingsSlice.actions

export const bookingsReducer = bookingsSlice.reducer
