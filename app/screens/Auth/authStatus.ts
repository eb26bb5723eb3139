import type { PayloadAction } from '@reduxjs/toolkit'
import { FAILURE, IDLE, LOADING } from 'app/basics/constants'
import type { RequestStatus } from 'app/services/state/requestStatus'

/** The status of a sign-in or a sign-up. */
type AuthRequestState = { status: RequestStatus }

export const initialAuth: AuthRequestState = { status: IDLE }

export const finishAuth = (state: AuthRequestState) => {
  state.status = IDLE
}
/** The user has left the screen while the request was pending. */
export const abandonAuth = (state: AuthRequestState) => {
  if (state.status === LOADING) state.status = IDLE
}
export const startAuth = (state: AuthRequestState) => {
  state.status = LOADING
}
export const failAuth = (state: AuthRequestState, _action: PayloadAction<string | undefined>) => {
  state.status = FAILURE
}
