import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { OfBoard } from 'app/records/boards/ofBoard'
import { keptById } from 'app/services/state/keptById'

export type InviteEmailEntry = {
  /** The address exactly as typed. */
  value: string
  isValid: boolean
  alreadyCollaborator: boolean
}

const initialState = {
  isLoading: false,
  message: '',
  success: false,
  emails: [] as InviteEmailEntry[],
  /** Nothing until one is typed: the form then shows the default text. */
  comment: null as string | null,
}

export const inviteSlice = createSlice({
  name: 'invite',
  initialState,
  reducers: {
    changeInviteValidEmails(
      state,
      { payload: { email } }: PayloadAction<OfBoard & { email: InviteEmailEntry }>,
    ) {
      if (state.emails.every(({ value }) => value !== email.value)) state.emails.push(email)
    },
    removeEmail(state, { payload }: PayloadAction<OfBoard & { value: string }>) {
      state.emails = state.emails.filter(({ value }) => value !== payload.value)
    },
    changeInviteMessage(state, { payload }: PayloadAction<OfBoard & { message: string }>) {
      state.comment = payload.message
    },
    submitInviteRequest(state, _action: PayloadAction<OfBoard & { boardId: string }>) {
      state.isLoading = true
      state.message = ''
      state.success = false
    },
    // The screen resets all this when it closes. What comes later is nothing to its next visit.
    submitInviteFailure(state, { payload }: PayloadAction<OfBoard & { message: string }>) {
      state.message = state.isLoading ? payload.message : ''
      state.isLoading = false
    },
    submitInviteSuccess(state, _action: PayloadAction<OfBoard>) {
      state.success = state.isLoading
      state.isLoading = false
    },
    resetInvite: (_state, _action: PayloadAction<OfBoard>) => initialState,
  },
})

export const {
  changeInviteValidEmails,
  removeEmail,
  changeInviteMessage,
  submitInviteRequest,
  submitInviteFailure,
  submitInviteSuccess,
  resetInvite,
} = inviteSlice.actions

export const inviteReducer = keptById('externalId', inviteSlice.reducer)

/** Invitations of which nothing is written yet. */
export const noInvite = initialState
