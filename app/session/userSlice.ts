import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { FAILURE, IDLE, SUCCESS } from 'app/basics/constants'
import { startWorker } from 'app/services/state/requestReducers'
import type { RequestStatus } from 'app/services/state/requestStatus'

type VerificationMethod = 'email' | 'phone'

/** What started a phone verification. */
export const PhoneVerificationTriggerVariant = {
  Login: 'login',
  AppLaunch: 'app launch',
  Profile: 'profile',
} as const
export type PhoneVerificationTrigger =
  (typeof PhoneVerificationTriggerVariant)[keyof typeof PhoneVerificationTriggerVariant]

/** For a signed-out user the fields are empty, or undefined if the app has started signed out. */
export type UserCredentials = { ssoId?: string; accessToken?: string }

type UserLocation = {
  country?: string
  latitude: number | null
  longitude: number | null
}

type Verification = {
  status: RequestStatus
  success?: boolean
  failure?: boolean
  errorMessage?: string
  code?: string
}
type Verifications = Partial<Record<VerificationMethod, Verification>> & { code?: string }

/** A survey of the remote configuration. */
export type SurveyDefinition = {
  /** Also the name of the feature gate that decides who is offered it. */
  statsig_id: string
  /** The route on which it is offered. */
  location: string
  title: string
  description: string
  typeform_id: string
  /** After how many milliseconds it is offered again; without it, never. */
  expiration_duration?: number
}
type ValidSurvey = SurveyDefinition & { on: boolean; seen: boolean }

type UserState = {
  isVerificationLoading: boolean
  location: UserLocation | null
  credentials: UserCredentials
  getLocation: { message: string; status: RequestStatus }
  verifyProfileResponse: Verifications
  verifyProfileCodeCheckResponse: Verifications
  shouldContactSupportShow: boolean
  shouldPhoneVerificationShow: boolean
  /** Failed checks of a code in a row. */
  verifyCodeFailCounter: number
  phoneVerificationTriggerVariant: PhoneVerificationTrigger | null
  surveys: ValidSurvey[]
}

const noCredentials = { ssoId: '', accessToken: '' }
const notVerified: Record<VerificationMethod, Verification> = {
  email: { status: IDLE },
  phone: { status: IDLE, errorMessage: '' },
}

const initialState: UserState = {
  isVerificationLoading: false,
  location: null,
  credentials: noCredentials,
  getLocation: { message: '', status: IDLE },
  verifyProfileResponse: notVerified,
  verifyProfileCodeCheckResponse: notVerified,
  shouldContactSupportShow: false,
  shouldPhoneVerificationShow: false,
  verifyCodeFailCounter: 0,
  phoneVerificationTriggerVariant: null,
  surveys: [],
}

/** The number of failed checks in a row after which the user is offered help. */
const FAILURES_BEFORE_SUPPORT = 3

const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    getUsersLocationSuccess(
      state,
      { payload }: PayloadAction<{ data: UserLocation; message: string }>,
    ) {
      state.location = payload.data
      state.getLocation = { message: payload.message, status: SUCCESS }
    },
    getUsersLocationFailure(state, { payload }: PayloadAction<{ message: string }>) {
      state.getLocation = { message: payload.message, status: FAILURE }
    },
    postContextToState(state, { payload }: PayloadAction<{ credentials: UserCredentials }>) {
      state.credentials = payload.credentials
    },
    resetProfileVerification(state) {
      state.verifyProfileResponse = notVerified
    },
    resetProfileCodeCheckVerification(state) {
      state.verifyProfileCodeCheckResponse = notVerified
    },
    /** `askedBy` is the step of the screen that takes the code. Without it, the screen stays open if that fails. */
    verifyProfile: startWorker<{ method: VerificationMethod; askedBy?: string }>(),
    verifyProfileSuccess(
      state,
      { payload }: PayloadAction<{ method: VerificationMethod; code?: string }>,
    ) {
      const previous = state.verifyProfileResponse[payload.method] ?? notVerified[payload.method]
      state.verifyProfileResponse = {
        code: payload.code,
        [payload.method]: { ...previous, success: true, failure: false },
      }
    },
    verifyProfileCode(
      state,
      _action: PayloadAction<{
        method: VerificationMethod
        code: string
        updateProfile?: boolean
        askedBy: string
        showNotification?: boolean
        showErrorMessage?: boolean
      }>,
    ) {
      state.isVerificationLoading = true
    },
    verifyProfileCodeSuccess(
      state,
      { payload }: PayloadAction<{ method: VerificationMethod; code?: string }>,
    ) {
      const { method, code } = payload
      state.isVerificationLoading = false
      state.verifyProfileCodeCheckResponse = {
        [method]: {
          code,
          ...(state.verifyProfileCodeCheckResponse[method] ?? notVerified[method]),
          success: true,
          failure: false,
          errorMessage: notVerified[method].errorMessage,
        },
      }
      state.verifyCodeFailCounter = 0
    },
    verifyProfileCodeFailure(
      state,
      { payload }: PayloadAction<{ method: VerificationMethod; errorMessage: string }>,
    ) {
      const { method, errorMessage } = payload
      state.isVerificationLoading = false
      state.verifyProfileCodeCheckResponse[method] = {
        ...(state.verifyProfileCodeCheckResponse[method] ?? notVerified[method]),
        failure: true,
        success: false,
        errorMessage,
      }
      state.verifyCodeFailCounter++
      if (state.verifyCodeFailCounter >= FAILURES_BEFORE_SUPPORT) {
        state.shouldContactSupportShow = true
      }
    },
    setShouldContactSupportShow(state, { payload }: PayloadAction<boolean>) {
      state.shouldContactSupportShow = payload
      if (!payload) state.verifyCodeFailCounter = 0
    },
    resetVerifyCodeFailCounter(state) {
      state.verifyCodeFailCounter = 0
    },
    setShouldPhoneVerificationShow(state, { payload }: PayloadAction<boolean>) {
      state.shouldPhoneVerificationShow = payload
    },
    setPhoneVerificationTriggerVariant(
      state,
      { payload }: PayloadAction<PhoneVerificationTrigger | null>,
    ) {
      state.phoneVerificationTriggerVariant = payload
    },
    /** The list is empty until each survey has been checked. */
    getValidSurveys(state, _action: PayloadAction<SurveyDefinition[]>) {
      state.surveys = []
    },
    getValidSurveysSuccess(state, { payload }: PayloadAction<ValidSurvey[]>) {
      state.surveys = payload
    },
    setSurveySeen(state, { payload }: PayloadAction<string>) {
      for (const survey of state.surveys) {
        if (survey.statsig_id === payload) survey.seen = true
      }
    },
  },
})

export const {
  getUsersLocationFailure,
  getUsersLocationSuccess,
  getValidSurveys,
  getValidSurveysSuccess,
  postContextToState,
  resetProfileCodeCheckVerification,
  resetProfileVerification,
  resetVerifyCodeFailCounter,
  setPhoneVerificationTriggerVariant,
  setShouldContactSupportShow,
  setShouldPhoneVerificationShow,
  setSurveySeen,
  verifyProfile,
  verifyProfileCode,
  verifyProfileCodeFailure,
  verifyProfileCodeSuccess,
  verifyProfileSuccess,
} = userSlice.actions

export const userReducer = userSlice.reducer
