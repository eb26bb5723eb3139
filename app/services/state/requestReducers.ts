import type { Action, PayloadAction } from '@reduxjs/toolkit'

type Request = { isLoading: boolean; message: string }

/** Marks an action of which nothing comes unless a worker takes it. */
const prepare = <P>(...[payload]: undefined extends P ? [payload?: P] : [payload: P]) => ({
  payload: payload as P,
  meta: { needsWorker: true },
})

export const needsWorker = (action: Action & { meta?: { needsWorker?: boolean } }) =>
  action.meta?.needsWorker

/** A request action: loading begins and the last message goes. */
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
