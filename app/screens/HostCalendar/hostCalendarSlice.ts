import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { CLASSIC_DEFAULT_FORMATTING } from 'app/i18n/datePatterns'
import { formatDateAs } from 'app/i18n/dates'
import { getActiveBookingSuccess } from 'app/records/bookings/bookingsSlice'
import { getProfileSpacesSuccess } from 'app/records/spaces/spacesSlice'
import { signInSuccess } from 'app/screens/Auth/signInSlice'
import type { FormKey } from 'app/services/forms/formTitles'
import { startWorker } from 'app/services/state/requestReducers'
import { monthKey, type CalendarDays, type HostSpace } from './calendarEvent'

type Message = { message: string }

/** Such as "9:00 am - 5:00 pm"; of a list, the first text is used. */
type OpeningHours = string | string[]

/** What the form for blocked times sends. Start and end are milliseconds since 1970. */
type TimeToBlock = {
  form: FormKey
  spaceId: string
  title: string
  allDay?: boolean
  start: number
  end: number
}

const initialRequest = { message: '', isLoading: false }

/** Months count from 1. */
const dayOf = (date: Date) => ({
  dateString: formatDateAs(date, CLASSIC_DEFAULT_FORMATTING),
  day: date.getDate(),
  month: date.getMonth() + 1,
  year: date.getFullYear(),
})

type SelectedDay = Pick<ReturnType<typeof dayOf>, 'dateString' | 'day'>

const today = dayOf(new Date())

const initialState = {
  spaces: [] as HostSpace[],
  /** The loaded months by keys such as "3-2025". */
  events: {} as Record<string, CalendarDays>,
  /** A cache of the months of the spaces that were chosen before, by space id. */
  eventsBySpace: {} as Record<string, Record<string, CalendarDays>>,
  /** The keys of months whose earlier data is shown until they are refetched. */
  staleMonths: [] as string[],
  /** The id of the space whose calendar is shown. */
  chosenSpace: '',
  /** From Monday on. */
  chosenSpaceOpHours: [] as OpeningHours[],
  /** Follows the clock while the calendar is open. */
  today,
  activeMonth: today.month,
  activeYear: today.year,
  selectedHostCalDate: today as SelectedDay,
  getOpHours: initialRequest,
  getSpaces: initialRequest,
  haveSpacesFailed: false,
  getCalendarEvents: initialRequest,
  /** The keys of months that could not be loaded last time. */
  failedMonths: [] as string[],
  postCalendarEvent: initialRequest,
  /** The groups of entries that are being deleted. */
  deleteCalendarEvent: { message: '', eventIds: [] as string[] },
}

type HostCalendarState = typeof initialState
type RequestName = 'getSpaces' | 'getOpHours' | 'getCalendarEvents' | 'postCalendarEvent'

const startRequest =
  <Payload = void>(name: RequestName) =>
  (state: HostCalendarState, _action: PayloadAction<Payload>) => {
    state[name] = { message: '', isLoading: true }
  }

const finishRequest =
  (name: RequestName) =>
  (state: HostCalendarState, { payload }: PayloadAction<Message>) => {
    state[name] = { message: payload.message, isLoading: false }
  }

const finishPosting = (state: HostCalendarState, action: PayloadAction<Message>) => {
  finishRequest('postCalendarEvent')(state, action)
  state.selectedHostCalDate = state.today
}

const finishDeleting = (
  { deleteCalendarEvent }: HostCalendarState,
  { payload }: PayloadAction<Message & { eventId: string }>,
) => {
  deleteCalendarEvent.message = payload.message
  deleteCalendarEvent.eventIds = deleteCalendarEvent.eventIds.filter((id) => id !== payload.eventId)
}

const resetSpaces = (state: HostCalendarState) => {
  state.spaces = []
  state.getSpaces = initialRequest
  state.haveSpacesFailed = false
}

const hostCalendarSlice = createSlice({
  name: 'hostCalendar',
  initialState,
  reducers: {
    getSpacesRequest: startRequest<void>('getSpaces'),
    getSpacesSuccess(state, action: PayloadAction<{ data: { spaces: HostSpace[] } } & Message>) {
      state.spaces = action.payload.data.spaces
      // Only hosts with a space get here. With an empty list the calendar would wait for a space forever.
      state.haveSpacesFailed = state.spaces.length === 0
      finishRequest('getSpaces')(state, action)
    },
    getSpacesFailure(state, action: PayloadAction<Message>) {
      finishRequest('getSpaces')(state, action)
      state.haveSpacesFailed = true
    },
    getSpacesIdle: resetSpaces,

    /** The previous message stays until the response arrives. */
    getCalendarEventsRequest(
      state,
      {
        payload = {},
      }: PayloadAction<{ month?: number; year?: number; preload?: boolean } | undefined>,
    ) {
      const { month = state.activeMonth, year = state.activeYear } = payload
      state.staleMonths.push(monthKey({ month, year }))
      state.getCalendarEvents.isLoading = true
    },
    getCalendarEventsSuccess(
      state,
      action: PayloadAction<
        { data: { events: CalendarDays; year: number; month: number } } & Message
      >,
    ) {
      const { events, year, month } = action.payload.data
      const key = monthKey({ month, year })
      state.events[key] = events
      state.failedMonths = state.failedMonths.filter((failed) => failed !== key)
      state.staleMonths = state.staleMonths.filter((stale) => stale !== key)
      finishRequest('getCalendarEvents')(state, action)
    },
    getCalendarEventsFailure(state, action: PayloadAction<Message & { month?: string }>) {
      finishRequest('getCalendarEvents')(state, action)
      if (action.payload.month) state.failedMonths.push(action.payload.month)
    },

    /** Loads the bookings of the loaded months, for the list of a day. */
    getBookingsData: startWorker(),

    postCalendarEventRequest: startRequest<TimeToBlock>('postCalendarEvent'),
    postCalendarEventSuccess: finishPosting,
    postCalendarEventFailure: finishPosting,

    deleteCalendarEventRequest(state, { payload }: PayloadAction<{ eventId: string }>) {
      state.deleteCalendarEvent.message = ''
      state.deleteCalendarEvent.eventIds.push(payload.eventId)
    },
    deleteCalendarEventSuccess: finishDeleting,
    deleteCalendarEventFailure: finishDeleting,

    getOpHoursRequest: startRequest<{ spaceId: string }>('getOpHours'),
    getOpHoursSuccess(state, action: PayloadAction<{ data: OpeningHours[] } & Message>) {
      state.chosenSpaceOpHours = action.payload.data
      finishRequest('getOpHours')(state, action)
    },
    getOpHoursFailure: finishRequest('getOpHours'),

    postChoseSpace(state, { payload: { spaceId } }: PayloadAction<{ spaceId: string }>) {
      if (spaceId === state.chosenSpace) return
      // Stale-while-revalidate: a space that was shown before has its cached months until they are refetched.
      state.eventsBySpace[state.chosenSpace] = state.events
      state.events = state.eventsBySpace[spaceId] ?? {}
      state.staleMonths = Object.keys(state.events)
      state.failedMonths = []
      state.selectedHostCalDate = state.today
      // The request for the new space's opening hours may fail.
      state.chosenSpaceOpHours = []
      state.chosenSpace = spaceId
    },
    /**
     * Moves the selected day and the active month to the new today if they were today's, or are in the past. Today
     * may also move back by a day, if the device's time zone is ahead of the space's.
     */
    updateToday: {
      prepare: (now = new Date()) => ({ payload: dayOf(now) }),
      reducer(state, { payload }: PayloadAction<typeof today>) {
        const previous = state.today
        state.today = payload
        const selected = state.selectedHostCalDate.dateString
        if (selected === previous.dateString || selected < payload.dateString) {
          state.selectedHostCalDate = payload
        }
        const { month, year } = payload
        const isOfToday = state.activeYear === previous.year && state.activeMonth === previous.month
        const isPast =
          state.activeYear < year || (state.activeYear === year && state.activeMonth < month)
        if (isOfToday || isPast) {
          state.activeMonth = month
          state.activeYear = year
        }
      },
    },
    handleHostCalDateSelected(state, { payload }: PayloadAction<SelectedDay>) {
      state.selectedHostCalDate = payload
    },
    setActiveMonthYear(state, { payload }: PayloadAction<{ month: number; year: number }>) {
      state.activeMonth = payload.month
      state.activeYear = payload.year
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(signInSuccess, (state) => {
        resetSpaces(state)
        state.events = {}
        state.eventsBySpace = {}
      })
      // The list of a day stays mounted below the conversation in which the host answers one of its bookings.
      .addCase(getActiveBookingSuccess, ({ events }, { payload: { bookingId, data } }) => {
        const days = Object.values(events).flatMap((month) => Object.values(month))
        for (const entry of days.flatMap(({ events: entries = [] }) => entries)) {
          if (entry.booking_id === bookingId) entry.booking_obj_state = data.details?.obj_state
        }
      })
      .addCase(getProfileSpacesSuccess, (state, { payload }) => {
        const titles = new Map(payload.data.spaces.map(({ _id, title }) => [_id, title]))
        // The host may have renamed one.
        for (const space of state.spaces) space.title = titles.get(space._id) ?? space.title
      }),
})

export const {
  getSpacesRequest,
  getSpacesSuccess,
  getSpacesFailure,
  getSpacesIdle,
  getCalendarEventsRequest,
  getCalendarEventsSuccess,
  getCalendarEventsFailure,
  getBookingsData,
  postCalendarEventRequest,
  postCalendarEventSuccess,
  postCalendarEventFailure,
  deleteCalendarEventRequest,
  deleteCalendarEventSuccess,
  deleteCalendarEventFailure,
  getOpHoursRequest,
  getOpHoursSuccess,
  getOpHoursFailure,
  postChoseSpace,
  updateToday,
  handleHostCalDateSelected,
  setActiveMonthYear,
} = hostCalendarSlice.actions

export const hostCalendarReducer = hostCalendarSlice.reducer
