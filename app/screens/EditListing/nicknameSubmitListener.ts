import type { Middleware } from '@reduxjs/toolkit'
import { changeNickname, disableSubmit, enableSubmit } from './editSpaceNicknameSlice'

/** A nickname can be saved once the host has typed one. A name that was only filled in cannot. */
export const nicknameSubmitListener: Middleware =
  ({ dispatch }) =>
  (next) =>
  (action) => {
    const result = next(action)
    if (changeNickname.match(action)) dispatch(action.payload ? enableSubmit() : disableSubmit())
    return result
  }
