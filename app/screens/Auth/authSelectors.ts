import { IDLE, LOADING } from 'app/basics/constants'
import type { RootState } from 'app/session/rootState'
import { ssoIdSelector } from 'app/session/userSelectors'

export const authSelector = (state: RootState) => state.auth
export const signInSelector = (state: RootState) => state.signIn
/** During a sign-in: the user has left its screen. The status is LOADING until then. */
export const selectHasLeftSignIn = (state: RootState) => state.signIn.status === IDLE
export const signUpSelector = (state: RootState) => state.signUp
export const selectHasLeftSignUp = (state: RootState) => state.signUp.status === IDLE

/** A sign-in or a sign-up is pending. */
export const selectIsAuthPending = ({ signIn, signUp }: RootState) =>
  signIn.status === LOADING || signUp.status === LOADING

/** The app's only check for "signed in". */
export const selectIsAuthorized = (state: RootState) => state.auth.isAuthorized
/** The server has revoked the session. What the user has open stays, and works again after a sign-in. */
export const selectIsSessionRevoked = (state: RootState) =>
  !state.auth.isAuthorized && !!ssoIdSelector(state)
/** The stored session has been read. */
export const selectIsAuthReady = (state: RootState) => state.auth.authReady
export const selectIsLoggingOut = (state: RootState) => state.auth.isLoggingOut
export const selectIsSagaReady = (state: RootState) => state.auth.isSagaReady
export const selectTokenResolved = (state: RootState) => state.auth.tokenResolved
export const selectEndedSessions = (state: RootState) => state.auth.endedSessions
export const selectContinueWithEmailStatus = (state: RootState) =>
  state.auth.continueWithEmail.status
export const selectGoogleOneTapStatus = (state: RootState) =>
  state.auth.continueWithGoogleOneTap.status

export const authStepperEmailSelector = (state: RootState) => state.authStepper.email
export const authStepperCodeSelector = (state: RootState) => state.authStepper.code
export const authStepperFirstNameSelector = (state: RootState) => state.authStepper.firstName
export const authStepperLastNameSelector = (state: RootState) => state.authStepper.lastName
export const authStepperAvatarSelector = (state: RootState) => state.authStepper.avatar
export const authStepperPhoneNumberSelector = (state: RootState) => state.authStepper.phoneNumber
export const authStepperReferralIdSelector = (state: RootState) => state.authStepper.referralId
export const authStepperProvider = (state: RootState) => state.authStepper.provider
export const authStepperProviderId = (state: RootState) => state.authStepper.providerId
export const authStepperToken = (state: RootState) => state.authStepper.token
