import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import type { SpaceRentalBooking } from 'app/records/bookings/bookingContract'
import type { ListingAction } from './aboutListing'
import { clearCreateBookingFields } from './clearCreateBookingFields'
import type { IdentitySession } from './identitySession'

/** The terms that decide whether a guest has to verify their identity. */
export type BookingTerms = {
  listing_id: string
  alcohol_consumed: boolean
  activity: string
  schedule: BookingSchedule[]
  booking: SpaceRentalBooking
}

/** Reset by `clearCreateBookingFields`. */
const initialBookingFields = {
  /** The activity that the guest plans. */
  planning: '',
  numberOfGuests: 0,
  /** Null until the guest has answered. */
  alcoholConsumed: null as boolean | null,
  /** The guest has confirmed that drinking requires a proof of age. */
  ageVerified: false,
  setUpTimeEnabled: false,
  /** The terms of the offer that the identity check is for; null if it is for the new booking. */
  offeredTerms: null as BookingTerms | null,
  newIdentitySession: null as IdentitySession | null,
  /** The checked session once its result is final. */
  pollingIdentitySession: null as IdentitySession | null,
  /** The error message of the identity check. */
  errorMessage: '',
}

const initialState = {
  ...initialBookingFields,
  canTryIdentity: true,
  isPolling: false,
  isLoading: false,
}

type BookingDetailsState = typeof initialState

const start = (state: BookingDetailsState) => {
  state.errorMessage = ''
  state.isLoading = true
}
const begin = (state: BookingDetailsState, _action: ListingAction) => start(state)

type Failure = ListingAction<{ message: string }>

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
    updatePlanning(state, { payload }: ListingAction<{ planning: string }>) {
      state.planning = payload.planning
    },
    updateAttendees(state, { payload }: ListingAction<{ guests: number }>) {
      state.numberOfGuests = payload.guests
    },
    updateAlcoholConsumption(state, { payload }: ListingAction<{ isConsumed: boolean }>) {
      state.alcoholConsumed = payload.isConsumed
    },
    toggleAgeVerification(state, { payload }: ListingAction<{ isVerified: boolean }>) {
      state.ageVerified = payload.isVerified
    },
    toggleSetUpTime(state, _action: ListingAction) {
      state.setUpTimeEnabled = !state.setUpTimeEnabled
    },
    /** Checks whether the guest has to verify their identity for the offered terms, or else for the new booking. */
    updateGuestNeedsVerificationRequest(
      state,
      { payload }: ListingAction<{ offered?: BookingTerms }>,
    ) {
      state.offeredTerms = payload.offered ?? null
      start(state)
    },
    updateGuestNeedsVerificationSuccessful(
      state,
      { payload }: ListingAction<{ canTryIdentity: boolean }>,
    ) {
      state.isLoading = false
      state.errorMessage = ''
      state.canTryIdentity = payload.canTryIdentity
    },
    updateGuestNeedsVerificationFailure: fail,
    createIdentitySessionRequest: begin,
    createIdentitySessionSuccess(state, { payload }: ListingAction<{ session: IdentitySession }>) {
      state.isLoading = false
      state.newIdentitySession = payload.session
    },
    createIdentitySessionFailure(state, action: Failure) {
      fail(state, action)
      state.newIdentitySession = null
    },
    pollIdentitySessionRequest(state, _action: ListingAction) {
      state.errorMessage = ''
      state.isPolling = true
    },
    pollIdentitySessionSuccess(state, { payload }: ListingAction<{ session: IdentitySession }>) {
      stopPolling(state)
      state.pollingIdentitySession = payload.session
    },
    /** Names no listing, and so changes all bookings in progress: a guest verifies their identity only once. */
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
    builder.addCase(clearCreateBookingFields, (state) => ({ ...state, ...initialBookingFields })),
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
