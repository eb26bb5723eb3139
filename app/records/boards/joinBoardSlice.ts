/*
 * Holds the invitation from a board link, the result of checking it, and the progress of joining
 * the board. The id is stored by `changeProjectInviteId` and the result of its check by
 * `changeProjectInvite`; the join request then uses the shared request reducers.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { begin, fail, succeed } from 'app/services/state/requestReducers'

const initialState = {
  isLoading: false,
  message: '',
  /** The invitation that a board link carried. */
  projectInviteId: null as string | null,
  isProjectInviteIdValid: false,
  /** The board for which the invitation was checked. */
  boardId: null as string | null,
  invitedEmail: '',
}

const joinBoardSlice = createSlice({
  name: 'joinBoard',
  initialState,
  reducers: {
    changeProjectInviteId(state, { payload }: PayloadAction<string | null>) {
      state.projectInviteId = payload
    },
    changeProjectInvite(
      state,
      { payload }: PayloadAction<{ isValid: boolean; addressedTo: string; boardId: string }>,
    ) {
      // Stored together with the result, because `selectIsProjectInviteIdValid` accepts the
      // invitation only while this id equals that of the board in question.
      state.boardId = payload.boardId
      state.isProjectInviteIdValid = payload.isValid
      state.invitedEmail = payload.addressedTo
    },
    submitJoinBoardRequest: begin<string>(),
    submitJoinBoardSuccess: succeed<void>(),
    submitJoinBoardFailure: fail,
    // Forgets the invitation too, not just the request's status.
    resetJoinBoard: () => initialState,
  },
})

export const {
  changeProjectInviteId,
  changeProjectInvite,
  submitJoinBoardRequest,
  submitJoinBoardSuccess,
  submitJoinBoardFailure,
  resetJoinBoard,
} = joinBoardSlice.actions

export const joinBoardReducer = joinBoardSlice.reducer
