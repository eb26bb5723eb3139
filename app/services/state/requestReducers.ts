import type { Action, PayloadAction } from '@reduxjs/toolkit'

/** The status of a request in a slice, which these shared reducers set. */
type Request = { isLoading: boolean; message: string }

/** Marks an action that has no effect unless a worker runs for it. */
const prepare = <P>(...[payload]: undefined extends P ? [payload?: P] : [payload: P]) => ({
  payload: payload as P,
  meta: { needsWorker: true },
})

export const needsWorker = (action: Action & { meta?: { needsWorker?: boolean } }) =>
  action.meta?.needsWorker

/** A request action: loading begins, and the last error message is cleared. */
export const begin = <P = void>() => ({
  prepare: prepare<P>,
  reducer(state: Request, _action: PayloadAction<P>) {
    state.isLoading = true
    state.message = ''
  },
})

/** The reducer of a success action whose payload other code reads. */
export const succeed =
  <P = void>() =>
  (state: Request, _action: PayloadAction<P>) => {
    state.isLoading = false
    state.message = ''
  }

/** The reducer of a failure action, whose payload is the text to show. */
export const fail = (state: Request, { payload }: PayloadAction<string>) => {
  state.isLoading = false
  state.message = payload
}

/** An action that only starts a worker. */
export const startWorker = <P = void>() => ({ prepare: prepare<P>, reducer() {} })
