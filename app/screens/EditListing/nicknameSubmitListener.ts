import type { Middleware } from '@reduxjs/toolkit'
import {
  changeNickname,
  disableSubmit,
  enableSubmit,
  NICKNAME_LETTERS_LIMIT,
} from './editSpaceNicknameSlice'

/** A nickname can be saved once the host has typed one. A name that was only filled in cannot. */
export const nicknameSubmitListener: Middleware =
  ({ dispatch }) =>
  (next) =>
  (action) => {
    const result = next(action)
    if (changeNickname.match(action)) {
      const { length } = action.payload
      dispatch(length && length <= NICKNAME_LETTERS_LIMIT ? enableSubmit() : disableSubmit())
    }
    return result
  }
