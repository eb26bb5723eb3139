import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { startWorker } from 'app/services/state/requestReducers'

/** A date of the survey, with "available", "partially-booked" or "fully-booked". */
export type AvailabilityDate = { date: string; availability: string }

/** The server's question to a host: are these dates of a space right? */
type AvailabilitySurvey = {
  confirmation_needed?: boolean
  space_id?: string
  dates?: AvailabilityDate[]
}

const initialState = {
  confirmationNeeded: false,
  spaceId: '',
  dates: [] as AvailabilityDate[],
  /** Milliseconds since 1970. */
  lastShownTimestamp: 0,
  hasCheckedAvailability: false,
  miniModalDismissed: false,
}

/** Whether a host still has to confirm a calendar. This is checked once per app start. */
const calendarAvailabilitySlice = createSlice({
  name: 'calendarAvailability',
  initialState,
  reducers: {
    checkCalendarConfirmation: startWorker<{ ssoId: string; bypassTimestamps?: boolean }>(),
    checkCalendarConfirmationSuccess(state, { payload }: PayloadAction<AvailabilitySurvey>) {
      state.confirmationNeeded = payload.confirmation_needed ?? false
      state.spaceId = payload.space_id ?? ''
      state.dates = payload.dates ?? []
      state.hasCheckedAvailability = true
    },
    /** The small modal sets `showToast`, the screen doesn't. */
    confirmCalendarAvailability: startWorker<{ ssoId: string; showToast?: boolean }>(),
    confirmCalendarAvailabilitySuccess(state) {
      state.confirmationNeeded = false
    },
    /** Shows the question again. */
    confirmCalendarAvailabilityFailure(state) {
      state.miniModalDismissed = false
    },
    updateLastShownTimestamp: startWorker<{ lastShownTimestamp: number }>(),
    updateLastShownTimestampSuccess(
      state,
      { payload }: PayloadAction<{ lastShownTimestamp: number }>,
    ) {
      state.lastShownTimestamp = payload.lastShownTimestamp
    },
    setMiniModalDismissed(state) {
      state.miniModalDismissed = true
    },
  },
})

export const {
  checkCalendarConfirmation,
  checkCalendarConfirmationSuccess,
  confirmCalendarAvailability,
  confirmCalendarAvailabilitySuccess,
  confirmCalendarAvailabilityFailure,
  updateLastShownTimestamp,
  updateLastShownTimestampSuccess,
  setMiniModalDismissed,
} = calendarAvailabilitySlice.actions

export const calendarAvailabilityReducer = calendarAvailabilitySlice.reducer
