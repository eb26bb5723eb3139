import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** Names given elsewhere can be longer. */
export const NICKNAME_LETTERS_LIMIT = 24

const initialState = {
  nickname: '',
  enableSubmitting: false,
  spaceId: null as string | null,
  /** The name that was sent last, until it is stored. */
  unsaved: undefined as { nickname: string; spaceId: string | null } | undefined,
}

/** The private name that a host gives to a space. */
export const editSpaceNicknameSlice = createSlice({
  name: 'editSpaceNickname',
  initialState,
  reducers: {
    changeNickname(state, { payload }: PayloadAction<string>) {
      state.nickname = payload
    },
    clearNickname: ({ unsaved }) => ({ ...initialState, unsaved }),
    disableSubmit(state) {
      state.enableSubmitting = false
    },
    enableSubmit(state) {
      state.enableSubmitting = true
    },
    changeSpace(state, { payload }: PayloadAction<{ nickname: string; spaceId: string }>) {
      const { unsaved } = state
      const isUnsaved = unsaved?.spaceId === payload.spaceId
      state.nickname = isUnsaved ? unsaved.nickname : payload.nickname
      state.spaceId = payload.spaceId
      // The host need not type it again.
      if (isUnsaved) state.enableSubmitting = true
    },
    submitChangeSpaceNickname(state) {
      state.unsaved = { nickname: state.nickname, spaceId: state.spaceId }
    },
    submitChangeSpaceNicknameSuccess(state) {
      state.unsaved = undefined
    },
  },
})

export const {
  changeNickname,
  clearNickname,
  disableSubmit,
  enableSubmit,
  changeSpace,
  submitChangeSpaceNickname,
  submitChangeSpaceNicknameSuccess,
} = editSpaceNicknameSlice.actions
