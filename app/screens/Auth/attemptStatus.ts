import type { PayloadAction } from '@reduxjs/toolkit'
import { FAILURE, IDLE, LOADING } from 'app/basics/constants'
import type { RequestStatus } from 'app/services/state/requestStatus'

/** How far an attempt to sign in or to sign up has come. */
type AttemptState = { status: RequestStatus }

export const noAttempt: AttemptState = { status: IDLE }

export const endAttempt = (state: AttemptState) => {
  state.status = IDLE
}
/** Nobody waits for the answer any more. */
export const leaveAttempt = (state: AttemptState) => {
  if (state.status === LOADING) state.status = IDLE
}
export const beginAttempt = (state: AttemptState) => {
  state.status = LOADING
}
export const failAttempt = (state: AttemptState, _action: PayloadAction<string | undefined>) => {
  state.status = FAILURE
}
