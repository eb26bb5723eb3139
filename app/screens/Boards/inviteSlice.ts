import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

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
    changeInviteValidEmails(state, { payload }: PayloadAction<InviteEmailEntry>) {
      if (state.emails.every(({ value }) => value !== payload.value)) state.emails.push(payload)
    },
    removeEmail(state, { payload }: PayloadAction<string>) {
      state.emails = state.emails.filter(({ value }) => value !== payload)
    },
    changeInviteMessage(state, { payload }: PayloadAction<string>) {
      state.comment = payload
    },
    submitInviteRequest(state, _action: PayloadAction<{ boardId: string; externalId: string }>) {
      state.isLoading = true
      state.message = ''
      state.success = false
    },
    // The screen resets all this when it closes. What comes later is nothing to its next visit.
    submitInviteFailure(state, { payload }: PayloadAction<string>) {
      state.message = state.isLoading ? payload : ''
      state.isLoading = false
    },
    submitInviteSuccess(state) {
      state.success = state.isLoading
      state.isLoading = false
    },
    resetInvite: () => initialState,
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

export const inviteReducer = inviteSlice.reducer
