import type { PayloadAction } from '@reduxjs/toolkit'

type Request = { isLoading: boolean; message: string }

/** The reducer of a request action: loading begins and the last message goes. */
export const begin =
  <P = void>() =>
  (state: Request, _action: PayloadAction<P>) => {
    state.isLoading = true
    state.message = ''
  }

/** The reducer of a failure action, whose payload is the text to show. */
export const fail = (state: Request, { payload }: PayloadAction<string>) => {
  state.isLoading = false
  state.message = payload
}
