import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import type { SpaceRentalBooking } from 'app/records/bookings/bookingContract'
import { clearCreateBookingFields } from './clearCreateBookingFields'
import type { IdentitySession } from './identitySession'
import type { OfListing } from './ofListing'

/** For what a guest may have to prove who they are. */
export type BookingTerms = {
  listing_id: string
  alcohol_consumed: boolean
  activity: string
  schedule: BookingSchedule[]
  booking: SpaceRentalBooking
}

/** What does not outlive the booking in progress. */
const noBooking = {
  /** The activity that the guest plans. */
  planning: '',
  numberOfGuests: 0,
  /** Null until the guest says so. */
  alcoholConsumed: null as boolean | null,
  /** The guest knows that drinking takes a proof of age. */
  ageVerified: false,
  setUpTimeEnabled: false,
  /** Of the offer for which guests may have to prove who they are, where it isn't the new booking. */
  offeredTerms: null as BookingTerms | null,
  newIdentitySession: null as IdentitySession | null,
  /** The checked session once its result is final. */
  pollingIdentitySession: null as IdentitySession | null,
  /** Of the identity check. */
  errorMessage: '',
}

const initialState = {
  ...noBooking,
  canTryIdentity: true,
  isPolling: false,
  isLoading: false,
}

type BookingDetailsState = typeof initialState

const start = (state: BookingDetailsState) => {
  state.errorMessage = ''
  state.isLoading = true
}
const begin = (state: BookingDetailsState, _action: OfListing) => start(state)

type Failure = OfListing<{ message: string }>

const fail = (state: BookingDetailsState, { payload }: Failure) => {
  state.isLoading = false
  state.errorMessage = payload.message
}

const stopPolling = (state: BookingDetailsState) => {
  state.isPolling = false
  state.isLoading = false
}

const bookingDetailsSlice = createSlice({
  name: 'bookingDetails',
  initialState,
  reducers: {
    updatePlanning(state, { payload }: OfListing<{ planning: string }>) {
      state.planning = payload.planning
    },
    updateAttendees(state, { payload }: OfListing<{ guests: number }>) {
      state.numberOfGuests = payload.guests
    },
    updateAlcoholConsumption(state, { payload }: OfListing<{ isConsumed: boolean }>) {
      state.alcoholConsumed = payload.isConsumed
    },
    toggleAgeVerification(state, { payload }: OfListing<{ isVerified: boolean }>) {
      state.ageVerified = payload.isVerified
    },
    toggleSetUpTime(state, _action: OfListing) {
      state.setUpTimeEnabled = !state.setUpTimeEnabled
    },
    /** With the terms of the offer that the guest is accepting; without any for the new booking. */
    updateGuestNeedsVerificationRequest(state, { payload }: OfListing<{ offered?: BookingTerms }>) {
      state.offeredTerms = payload.offered ?? null
      start(state)
    },
    updateGuestNeedsVerificationSuccessful(
      state,
      { payload }: OfListing<{ canTryIdentity: boolean }>,
    ) {
      state.isLoading = false
      state.errorMessage = ''
      state.canTryIdentity = payload.canTryIdentity
    },
    updateGuestNeedsVerificationFailure: fail,
    createIdentitySessionRequest: begin,
    createIdentitySessionSuccess(state, { payload }: OfListing<{ session: IdentitySession }>) {
      state.isLoading = false
      state.newIdentitySession = payload.session
    },
    createIdentitySessionFailure(state, action: Failure) {
      fail(state, action)
      state.newIdentitySession = null
    },
    pollIdentitySessionRequest(state, _action: OfListing) {
      state.errorMessage = ''
      state.isPolling = true
    },
    pollIdentitySessionSuccess(state, { payload }: OfListing<{ session: IdentitySession }>) {
      stopPolling(state)
      state.pollingIdentitySession = payload.session
    },
    /** Who they are is proved once, for the check of whichever booking. */
    guestVerified(state, { payload }: PayloadAction<{ session: IdentitySession }>) {
      stopPolling(state)
      state.errorMessage = ''
      state.pollingIdentitySession = payload.session
    },
    pollIdentitySessionFailure(state, { payload }: Failure) {
      stopPolling(state)
      state.pollingIdentitySession = null
      state.errorMessage = payload.message
    },
  },
  extraReducers: (builder) =>
    builder.addCase(clearCreateBookingFields, (state) => ({ ...state, ...noBooking })),
})

export const {
  updatePlanning,
  updateAttendees,
  updateAlcoholConsumption,
  toggleAgeVerification,
  toggleSetUpTime,
  updateGuestNeedsVerificationRequest,
  updateGuestNeedsVerificationSuccessful,
  updateGuestNeedsVerificationFailure,
  createIdentitySessionRequest,
  createIdentitySessionSuccess,
  createIdentitySessionFailure,
  pollIdentitySessionRequest,
  pollIdentitySessionSuccess,
  guestVerified,
  pollIdentitySessionFailure,
} = bookingDetailsSlice.actions

export const bookingDetailsReducer = bookingDetailsSlice.reducer
