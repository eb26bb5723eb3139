import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** Names given elsewhere can be longer. */
export const NICKNAME_LETTERS_LIMIT = 24

const initialState = {
  nickname: '',
  enableSubmitting: false,
  spaceId: null as string | null,
}

/** The private name that a host gives to a space. */
export const editSpaceNicknameSlice = createSlice({
  name: 'editSpaceNickname',
  initialState,
  reducers: {
    changeNickname(state, { payload }: PayloadAction<string>) {
      state.nickname = payload
    },
    clearNickname: () => initialState,
    disableSubmit(state) {
      state.enableSubmitting = false
    },
    enableSubmit(state) {
      state.enableSubmitting = true
    },
    changeSpace(state, { payload }: PayloadAction<{ nickname: string; spaceId: string }>) {
      state.nickname = payload.nickname
      state.spaceId = payload.spaceId
    },
    submitChangeSpaceNickname() {},
  },
})

export const {
  changeNickname,
  clearNickname,
  disableSubmit,
  enableSubmit,
  changeSpace,
  submitChangeSpaceNickname,
} = editSpaceNicknameSlice.actions
