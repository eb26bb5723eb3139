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
      state.emails.push(payload)
    },
    removeEmail(state, { payload }: PayloadAction<string>) {
      state.emails = state.emails.filter(({ value }) => value !== payload)
    },
    changeInviteMessage(state, { payload }: PayloadAction<string>) {
      state.comment = payload
    },
    submitInviteRequest(state, _action: PayloadAction<string | undefined>) {
      state.isLoading = true
      state.message = ''
      state.success = false
    },
    submitInviteFailure(state, { payload }: PayloadAction<string>) {
      state.isLoading = false
      state.message = payload
      state.success = false
    },
    submitInviteSuccess(state) {
      state.isLoading = false
      state.message = ''
      state.success = true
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
