/*
 * Remembers which space is to be renamed and looks up the name it has now. `changeSpace` records
 * the id for a screen to read; the submit action carries its own `spaceId`, so it doesn't depend
 * on the one in this state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { selectMySpaces } from 'app/records/spaces/spacesSlice'
import { startWorker } from 'app/services/state/requestReducers'
import type { RootState } from 'app/session/rootState'

type Nickname = { spaceId: string; nickname: string }

/** The private names that a host gives to spaces. */
export const editSpaceNicknameSlice = createSlice({
  name: 'editSpaceNickname',
  initialState: {
    /** The space whose menu was opened last. */
    spaceId: '',
  },
  reducers: {
    changeSpace(state, { payload: spaceId }: PayloadAction<string>) {
      state.spaceId = spaceId
    },
    submitChangeSpaceNickname: startWorker<Nickname>(),
  },
})

export const { changeSpace, submitChangeSpaceNickname } = editSpaceNicknameSlice.actions

export const selectSpaceIdToRename = (state: RootState) => state.editSpaceNickname.spaceId
/**
 * Gives an empty string when the id isn't among the host's spaces or the space has no title.
 */
export const selectNickname = (state: RootState, spaceId: string) =>
  selectMySpaces(state).find(({ _id }) => _id === spaceId)?.title ?? ''
