import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { RootState } from 'app/session/rootState'

/** Terms that the user still has to accept. */
const termsSlice = createSlice({
  name: 'terms',
  initialState: { tosText: null as string | null, tosIdentifier: undefined as string | undefined },
  reducers: {
    setTosText(state, { payload }: PayloadAction<{ tosText: string; id: string }>) {
      state.tosText = payload.tosText
      state.tosIdentifier = payload.id
    },
    setProfileTermsAccepted(state, _action: PayloadAction<boolean>) {
      state.tosText = null
    },
    termsOfServiceError() {},
  },
})

export const { setTosText, setProfileTermsAccepted, termsOfServiceError } = termsSlice.actions

export const termsReducer = termsSlice.reducer

export const selectTosText = (state: RootState) => state.terms.tosText
export const selectTosIdentifier = (state: RootState) => state.terms.tosIdentifier
