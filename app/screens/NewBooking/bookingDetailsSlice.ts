import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { IdentitySession } from 'app/screens/NewBooking/checkout/identitySession'
import type { BookingTerms } from './checkout/bookingContractsRequests'
import { clearCreateBookingFields } from './clearCreateBookingFields'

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
  /** The message to the host. */
  bookingUseMessage: '',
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

const begin = (state: BookingDetailsState) => {
  state.errorMessage = ''
  state.isLoading = true
}

const fail = (state: BookingDetailsState, { payload }: PayloadAction<string>) => {
  state.isLoading = false
  state.errorMessage = payload
}

const stopPolling = (state: BookingDetailsState) => {
  state.isPolling = false
  state.isLoading = false
}

export const bookingDetailsSlice = createSlice({
  name: 'bookingDetails',
  initialState,
  reducers: {
    updatePlanning(state, { payload }: PayloadAction<string>) {
      state.planning = payload
    },
    updateAttendees(state, { payload }: PayloadAction<number | string>) {
      state.numberOfGuests = Number(payload)
    },
    updateAlcoholConsumption(state, { payload }: PayloadAction<boolean>) {
      state.alcoholConsumed = payload
    },
    toggleAgeVerification(state, { payload }: PayloadAction<boolean>) {
      state.ageVerified = payload
    },
    toggleSetUpTime(state) {
      state.setUpTimeEnabled = !state.setUpTimeEnabled
    },
    updateHostMessage(state, { payload }: PayloadAction<string>) {
      state.bookingUseMessage = payload
    },
    /** With the terms of the offer that the guest is accepting; without any for the new booking. */
    updateGuestNeedsVerificationRequest(
      state,
      { payload }: PayloadAction<BookingTerms | undefined>,
    ) {
      state.offeredTerms = payload ?? null
      begin(state)
    },
    updateGuestNeedsVerificationSuccessful(
      state,
      { payload }: PayloadAction<{ canTryIdentity: boolean }>,
    ) {
      state.isLoading = false
      state.errorMessage = ''
      state.canTryIdentity = payload.canTryIdentity
    },
    updateGuestNeedsVerificationFailure: fail,
    createIdentitySessionRequest: begin,
    createIdentitySessionSuccess(state, { payload }: PayloadAction<IdentitySession>) {
      state.isLoading = false
      state.newIdentitySession = payload
    },
    createIdentitySessionFailure(state, action: PayloadAction<string>) {
      fail(state, action)
      state.newIdentitySession = null
    },
    pollIdentitySessionRequest(state) {
      state.errorMessage = ''
      state.isPolling = true
    },
    pollIdentitySessionSuccess(state, { payload }: PayloadAction<IdentitySession>) {
      stopPolling(state)
      state.pollingIdentitySession = payload
    },
    pollIdentitySessionFailure(state, { payload }: PayloadAction<string>) {
      stopPolling(state)
      state.pollingIdentitySession = null
      state.errorMessage = payload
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
  updateHostMessage,
  updateGuestNeedsVerificationRequest,
  updateGuestNeedsVerificationSuccessful,
  updateGuestNeedsVerificationFailure,
  createIdentitySessionRequest,
  createIdentitySessionSuccess,
  createIdentitySessionFailure,
  pollIdentitySessionRequest,
  pollIdentitySessionSuccess,
  pollIdentitySessionFailure,
} = bookingDetailsSlice.actions

export const bookingDetailsReducer = bookingDetailsSlice.reducer
