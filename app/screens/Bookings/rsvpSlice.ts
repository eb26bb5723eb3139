import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { FAILURE, IDLE, LOADING, SUCCESS } from 'app/basics/constants'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import { startWorker } from 'app/services/state/requestReducers'
import type { RequestStatus } from 'app/services/state/requestStatus'
import type { GuestListEntry, PublicBooking } from './publicBooking'

const unread = {
  /** What was read last; it stays while it is read again, and when that fails. */
  event: null as PublicBooking | null,
  status: IDLE as RequestStatus,
  guestList: [] as GuestListEntry[],
  hasGuestListFailed: false,
  /** What the user has answered before: "going", "not_going" or, so far, nothing. Null where that isn't known. */
  myAnswer: null as string | null,
  /** How far a new answer has come. */
  answerStatus: IDLE as RequestStatus,
}

/** What is known of an event to which somebody is invited. */
type Invitation = typeof unread

const initialState = {
  /** By the public ids of the events. */
  invitations: {} as Record<string, Invitation | undefined>,
  /** The user's invitations to events that aren't over. */
  allRsvps: [] as PublicBooking[],
}

type RsvpState = typeof initialState
/** The public id, "pid-" and a code. */
type OfEvent = { rsvpId: string }

export const findInvitation = ({ invitations }: RsvpState, rsvpId: string) =>
  invitations[rsvpId] ?? unread

/** The reducer of an action about one event, which its payload names. */
const change =
  <Payload = object>(edit: (payload: Payload) => Partial<Invitation>) =>
  (state: RsvpState, { payload }: PayloadAction<OfEvent & Payload>) => {
    const invitation = findInvitation(state, payload.rsvpId)
    state.invitations[payload.rsvpId] = { ...invitation, ...edit(payload) }
  }

/** What an invitation says. */
export type InvitationTexts = {
  guest_notes: string
  guest_title: string
  guest_schedule: BookingSchedule[]
}

/** Invitations to events: those the user has received, and the texts of the user's own. */
const rsvpSlice = createSlice({
  name: 'rsvp',
  initialState,
  reducers: {
    getRSVPRequest: change(() => ({ status: LOADING })),
    getRSVPSuccess: change<{ data: PublicBooking }>(({ data }) => ({
      event: data,
      status: SUCCESS,
    })),
    getRSVPFailure: change(() => ({ status: FAILURE })),

    getGuestListSuccess: change<{ data: GuestListEntry[] }>(({ data }) => ({
      guestList: data,
      hasGuestListFailed: false,
    })),
    getGuestListFailure: change(() => ({ hasGuestListFailed: true })),

    getMyAnswerSuccess: change<{ myAnswer: string }>(({ myAnswer }) => ({ myAnswer })),

    getAllRSVPsRequest: startWorker<{ offset: number; count: number }>(),
    getAllRSVPsSuccess(state, { payload }: PayloadAction<{ data: PublicBooking[] }>) {
      state.allRsvps = payload.data
    },

    /** The event itself has another id than its invitation. */
    postRSVPRequest: change<{ eventId: string; response: boolean }>(() => ({
      answerStatus: LOADING,
    })),
    postRSVPSuccess: change(() => ({ answerStatus: SUCCESS })),
    postRSVPFailure: change(() => ({ answerStatus: FAILURE })),
    postRSVPIdle: change(() => ({ answerStatus: IDLE })),

    updateRsvpInviteRequest: startWorker<{ bookingId: string; requestPayload: InvitationTexts }>(),
  },
})

export const {
  getRSVPRequest,
  getRSVPSuccess,
  getRSVPFailure,
  getGuestListSuccess,
  getGuestListFailure,
  getMyAnswerSuccess,
  getAllRSVPsRequest,
  getAllRSVPsSuccess,
  postRSVPRequest,
  postRSVPSuccess,
  postRSVPFailure,
  postRSVPIdle,
  updateRsvpInviteRequest,
} = rsvpSlice.actions

export const rsvpReducer = rsvpSlice.reducer
