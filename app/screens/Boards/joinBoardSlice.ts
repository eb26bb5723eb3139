/*
 * Keeps the state of joining a board by invitation: the invitation's id, its validity and
 * addressee, and the progress of the join request. There is one such state for the app, not one
 * per board, so a later invitation overwrites the earlier one.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { begin, fail, succeed } from 'app/services/state/requestReducers'
import type { BoardCollaborator } from './boardAttachments'

const initialState = {
  isLoading: false,
  message: '',
  /** The invitation that a board link carried. */
  projectInviteId: null as string | null,
  isProjectInviteIdValid: false,
  invitedEmail: '',
}

export const joinBoardSlice = createSlice({
  name: 'joinBoard',
  initialState,
  reducers: {
    // Leaves the validity and the email as they were, even when the id becomes null.
    changeProjectInviteId(state, { payload }: PayloadAction<string | null>) {
      state.projectInviteId = payload
    },
    changeProjectInvite(
      state,
      { payload }: PayloadAction<{ isValid: boolean; addressedTo: string }>,
    ) {
      state.isProjectInviteIdValid = payload.isValid
      state.invitedEmail = payload.addressedTo
    },
    changeInvitedEmail(state, { payload }: PayloadAction<string>) {
      state.invitedEmail = payload
    },
    submitJoinBoardRequest: begin(),
    submitJoinBoardSuccess: succeed<{ collaborator?: Partial<BoardCollaborator> | null }>(),
    submitJoinBoardFailure: fail,
    // Drops the invitation id too, so whatever still needs it must read it first.
    resetJoinBoard: () => initialState,
  },
})

export const {
  changeProjectInviteId,
  changeProjectInvite,
  changeInvitedEmail,
  submitJoinBoardRequest,
  submitJoinBoardSuccess,
  submitJoinBoardFailure,
  resetJoinBoard,
} = joinBoardSlice.actions

export const joinBoardReducer = joinBoardSlice.reducer
