import type { PayloadAction } from '@reduxjs/toolkit'
import { FAILURE, IDLE, LOADING } from 'app/basics/constants'
import type { RequestStatus } from 'app/services/state/requestStatus'

/** The status of a sign-in or a sign-up. */
type AttemptState = { status: RequestStatus }

export const initialAuth: AttemptState = { status: IDLE }

export const finishAuth = (state: AttemptState) => {
  state.status = IDLE
}
/** The user has left the screen while the request was pending. */
export const abandonAuth = (state: AttemptState) => {
  if (state.status === LOADING) state.status = IDLE
}
export const startAuth = (state: AttemptState) => {
  state.status = LOADING
}
export const failAuth = (state: AttemptState, _action: PayloadAction<string | undefined>) => {
  state.status = FAILURE
}
