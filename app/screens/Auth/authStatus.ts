import type { PayloadAction } from '@reduxjs/toolkit'
import { FAILURE, IDLE, LOADING } from 'app/basics/constants'
import type { RequestStatus } from 'app/services/state/requestStatus'

/** How far an attempt to sign in or to sign up has come. */
type AttemptState = { status: RequestStatus }

export const initialAuth: AttemptState = { status: IDLE }

export const finishAuth = (state: AttemptState) => {
  state.status = IDLE
}
/** Nobody waits for the answer any more. */
export const abandonAuth = (state: AttemptState) => {
  if (state.status === LOADING) state.status = IDLE
}
export const startAuth = (state: AttemptState) => {
  state.status = LOADING
}
export const failAuth = (state: AttemptState, _action: PayloadAction<string | undefined>) => {
  state.status = FAILURE
}
