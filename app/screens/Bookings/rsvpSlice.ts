import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { FAILURE, IDLE, LOADING, SUCCESS } from 'app/basics/constants'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import { startWorker } from 'app/services/state/requestReducers'
import type { RequestStatus } from 'app/services/state/requestStatus'
import type { GuestListEntry, PublicBooking } from './publicBooking'

/** The user's saved answer. "none" if they aren't expected to come: there is nothing to decline on the server. */
export type RsvpAnswer = 'going' | 'not_going' | 'none' | 'unknown'

const initialInvitation = {
  /** The last response. It stays during a refetch, and if that fails. */
  event: null as PublicBooking | null,
  status: IDLE as RequestStatus,
  /** According to the last response there is no such event: a retry is of no use. */
  isNotFound: false,
  guestList: [] as GuestListEntry[],
  hasGuestListFailed: false,
  myAnswer: 'unknown' as RsvpAnswer,
  /** The status of the request that saves a new answer. */
  answerStatus: IDLE as RequestStatus,
}

/** An event, its guest list and the user's answer. */
type Invitation = typeof initialInvitation

const initialState = {
  /** By the public ids of the events. */
  invitations: {} as Record<string, Invitation | undefined>,
  /** The user's invitations to events that aren't over. */
  allRsvps: [] as PublicBooking[],
  getAllRSVPs: {
    isLoading: false,
    hasFailed: false,
    /** How much of the server's list has been loaded, including past and declined invitations, which aren't shown. */
    loadedCount: 0,
    hasMore: false,
  },
}

type RsvpState = typeof initialState
/** The public id, "pid-" and a code. */
type EventPayload = { rsvpId: string }

export const findInvitation = ({ invitations }: RsvpState, rsvpId: string) =>
  invitations[rsvpId] ?? initialInvitation

/** Creates a reducer that updates the invitation with the `rsvpId` of the payload. */
const updateInvitation =
  <Payload = object>(edit: (payload: Payload) => Partial<Invitation>) =>
  (state: RsvpState, { payload }: PayloadAction<EventPayload & Payload>) => {
    const invitation = findInvitation(state, payload.rsvpId)
    state.invitations[payload.rsvpId] = { ...invitation, ...edit(payload) }
  }

/** The title, description and times of an invitation, as the server expects them. */
export type InvitationTexts = {
  guest_notes: string
  guest_title: string
  guest_schedule: BookingSchedule[]
}

/** The invitations that the user has received, and the request that updates one of the user's own. */
const rsvpSlice = createSlice({
  name: 'rsvp',
  initialState,
  reducers: {
    getRSVPRequest: updateInvitation(() => ({ status: LOADING })),
    getRSVPSuccess: updateInvitation<{ data: PublicBooking }>(({ data }) => ({
      event: data,
      status: SUCCESS,
      isNotFound: false,
    })),
    getRSVPFailure: updateInvitation<{ isNotFound: boolean }>(({ isNotFound }) => ({
      status: FAILURE,
      isNotFound,
    })),

    getGuestListSuccess: updateInvitation<{ data: GuestListEntry[] }>(({ data }) => ({
      guestList: data,
      hasGuestListFailed: false,
    })),
    getGuestListFailure: updateInvitation(() => ({ hasGuestListFailed: true })),

    getMyAnswerSuccess: updateInvitation<{ myAnswer: RsvpAnswer }>(({ myAnswer }) => ({
      myAnswer,
    })),

    getAllRSVPsRequest({ getAllRSVPs }, _action: PayloadAction<{ offset: number; count: number }>) {
      Object.assign(getAllRSVPs, { isLoading: true, hasFailed: false })
    },
    getAllRSVPsSuccess(
      state,
      {
        payload: { data, loadedCount, hasMore },
      }: PayloadAction<{ data: PublicBooking[]; loadedCount: number; hasMore: boolean }>,
    ) {
      state.allRsvps = data
      state.getAllRSVPs = { isLoading: false, hasFailed: false, loadedCount, hasMore }
    },
    getAllRSVPsFailure({ getAllRSVPs }) {
      Object.assign(getAllRSVPs, { isLoading: false, hasFailed: true })
    },

    /** `eventId` is the event's `_id`, which may differ from the public id of its invitation. */
    postRSVPRequest: updateInvitation<{ eventId: string; response: boolean }>(() => ({
      answerStatus: LOADING,
    })),
    postRSVPSuccess: updateInvitation(() => ({ answerStatus: SUCCESS })),
    postRSVPFailure: updateInvitation(() => ({ answerStatus: FAILURE })),
    postRSVPIdle: updateInvitation(() => ({ answerStatus: IDLE })),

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
  getAllRSVPsFailure,
  postRSVPRequest,
  postRSVPSuccess,
  postRSVPFailure,
  postRSVPIdle,
  updateRsvpInviteRequest,
} = rsvpSlice.actions

export const rsvpReducer = rsvpSlice.reducer
