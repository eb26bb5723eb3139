import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import { FAILURE, IDLE, LOADING, SUCCESS } from 'app/services/values/constants'
import type { RequestStatus } from 'app/services/state/requestStatus'
import type { GuestListEntry, PublicBooking } from './publicBooking'

type Message = { message: string }

/** The flags stand only until the first request; then `statusMeta` repeats the status. */
const noFlags = { isSuccess: false, isFailure: false, isLoading: false, isIdle: false }

type StatusBlock = {
  message: string
  status: RequestStatus
  statusMeta: RequestStatus | typeof noFlags
}

const notAsked: StatusBlock = { message: '', status: IDLE, statusMeta: noFlags }

const becomes = (status: RequestStatus, message = ''): StatusBlock => ({
  message,
  status,
  statusMeta: status,
})

const initialState = {
  /** The user's invitations to events that aren't over. */
  allRsvps: [] as PublicBooking[],
  /** The open invitation. */
  activeRsvp: {} as PublicBooking,
  guestList: { $set: [] as GuestListEntry[] },
  getRSVP: notAsked,
  getAllRSVPs: notAsked,
  getGuestList: notAsked,
  postRSVP: notAsked,
  updateRsvpLoading: false,
  updateRsvpSuccess: false,
  updateRsvpFailure: false,
}

type RsvpState = typeof initialState
type Step = 'getRSVP' | 'getAllRSVPs' | 'getGuestList' | 'postRSVP'

const fail =
  (step: Step) =>
  (state: RsvpState, { payload }: PayloadAction<Message>) => {
    state[step] = becomes(FAILURE, payload.message)
  }

const rest = (step: Step) => (state: RsvpState) => {
  state[step] = becomes(IDLE)
}

const saving = (flag?: 'updateRsvpLoading' | 'updateRsvpSuccess' | 'updateRsvpFailure') => ({
  updateRsvpLoading: flag === 'updateRsvpLoading',
  updateRsvpSuccess: flag === 'updateRsvpSuccess',
  updateRsvpFailure: flag === 'updateRsvpFailure',
})

/** What an invitation says. */
export type InvitationTexts = {
  guest_notes: string
  guest_title: string
  guest_schedule: BookingSchedule[]
}

/** Invitations to events: those the user has received, and the texts of the user's own. */
export const rsvpSlice = createSlice({
  name: 'rsvp',
  initialState,
  reducers: {
    getRSVPRequest(state, _action: PayloadAction<{ rsvpId: string }>) {
      state.getRSVP = becomes(LOADING)
    },
    getRSVPSuccess(state, { payload }: PayloadAction<{ data: PublicBooking } & Message>) {
      state.activeRsvp = payload.data
      state.getRSVP = becomes(SUCCESS, payload.message)
    },
    getRSVPFailure: fail('getRSVP'),

    getGuestListSuccess(state, { payload }: PayloadAction<{ data: GuestListEntry[] } & Message>) {
      state.guestList.$set = payload.data
      state.getGuestList = becomes(SUCCESS, payload.message)
    },
    getGuestListFailure: fail('getGuestList'),

    getAllRSVPsRequest(state, _action: PayloadAction<{ offset: number; count: number }>) {
      state.getAllRSVPs = becomes(LOADING)
    },
    getAllRSVPsSuccess(state, { payload }: PayloadAction<{ data: PublicBooking[] } & Message>) {
      state.allRsvps = payload.data
      state.getAllRSVPs = becomes(SUCCESS, payload.message)
    },
    getAllRSVPsFailure: fail('getAllRSVPs'),
    getAllRSVPsIdle: rest('getAllRSVPs'),

    postRSVPRequest(_state, _action: PayloadAction<{ rsvp: PublicBooking; response: boolean }>) {},
    postRSVPSuccess(state, { payload }: PayloadAction<Message>) {
      state.postRSVP = becomes(SUCCESS, payload.message)
    },
    postRSVPFailure: fail('postRSVP'),
    postRSVPIdle: rest('postRSVP'),

    updateRsvpInviteRequest(
      state,
      _action: PayloadAction<{ bookingId: string; requestPayload: InvitationTexts }>,
    ) {
      Object.assign(state, saving('updateRsvpLoading'))
    },
    // A form that was left no longer waits; the next one must not take the outcome for its own.
    updateRsvpInviteSuccess(state) {
      if (state.updateRsvpLoading) Object.assign(state, saving('updateRsvpSuccess'))
    },
    updateRsvpInviteFailure(state) {
      if (state.updateRsvpLoading) Object.assign(state, saving('updateRsvpFailure'))
    },
    resetUpdateState(state) {
      Object.assign(state, saving())
    },
  },
})

export const {
  getRSVPRequest,
  getRSVPSuccess,
  getRSVPFailure,
  getGuestListSuccess,
  getGuestListFailure,
  getAllRSVPsRequest,
  getAllRSVPsSuccess,
  getAllRSVPsFailure,
  getAllRSVPsIdle,
  postRSVPRequest,
  postRSVPSuccess,
  postRSVPFailure,
  postRSVPIdle,
  updateRsvpInviteRequest,
  updateRsvpInviteSuccess,
  updateRsvpInviteFailure,
  resetUpdateState,
} = rsvpSlice.actions

export const rsvpReducer = rsvpSlice.reducer
