import type { Action, PayloadAction } from '@reduxjs/toolkit'

type Request = { isLoading: boolean; message: string }

const starting = new WeakSet<Action>()

/** Whether nothing comes of this action unless a worker takes it. */
export const needsWorker = (action: Action) => starting.has(action)

/** The reducer of a request action: loading begins and the last message goes. */
export const begin =
  <P = void>() =>
  (state: Request, action: PayloadAction<P>) => {
    starting.add(action)
    state.isLoading = true
    state.message = ''
  }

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

/** The reducer of an action that only starts a worker. */
export const startWorker =
  <P = void>() =>
  (_state: unknown, action: PayloadAction<P>) =>
    void starting.add(action)
