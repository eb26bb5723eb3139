import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { selectMySpaces } from 'app/session/profileSelectors'
import type { RootState } from 'app/session/rootState'

type Nickname = { spaceId: string; nickname: string }

/** The private names that a host gives to spaces. */
export const editSpaceNicknameSlice = createSlice({
  name: 'editSpaceNickname',
  initialState: {
    /** The space whose menu was opened last. */
    spaceId: '',
    /** The name that was sent last for a space, until it is stored. */
    unsaved: {} as Record<string, string | undefined>,
  },
  reducers: {
    changeSpace(state, { payload: spaceId }: PayloadAction<string>) {
      state.spaceId = spaceId
    },
    submitChangeSpaceNickname(state, { payload }: PayloadAction<Nickname>) {
      state.unsaved[payload.spaceId] = payload.nickname
    },
    submitChangeSpaceNicknameSuccess(state, { payload }: PayloadAction<Nickname>) {
      const { spaceId, nickname } = payload
      if (state.unsaved[spaceId] === nickname) delete state.unsaved[spaceId]
    },
  },
})

export const { changeSpace, submitChangeSpaceNickname, submitChangeSpaceNicknameSuccess } =
  editSpaceNicknameSlice.actions

export const selectRenamedSpaceId = (state: RootState) => state.editSpaceNickname.spaceId
/** The host need not type again what could not be stored. */
export const selectUnsavedNickname = (state: RootState, spaceId: string) =>
  state.editSpaceNickname.unsaved[spaceId]
export const selectNickname = (state: RootState, spaceId: string) =>
  selectMySpaces(state).find(({ _id }) => _id === spaceId)?.title ?? ''
