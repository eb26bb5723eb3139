/*
 * Saves the nickname of a space as its `title`, then fetches the spaces again.
 */
import { call } from 'typed-redux-saga'
import { changeWorker } from 'app/services/forms/formWorker'
import { putSpace } from './editListingRequests'
import type { submitChangeSpaceNickname } from './editSpaceNicknameSlice'
import { refetchSpaces } from './refetchSpaces'

/**
 * The form key has to match the one that `NicknameSheet` passes to `useForm`. It includes the id,
 * so each space has its own form.
 */
export const submitChangeSpaceNicknameRequest = changeWorker(
  'submitChangeSpaceNicknameRequest',
  ({ payload }: ReturnType<typeof submitChangeSpaceNickname>) => `nickname/${payload.spaceId}`,
  function* ({ payload }) {
    yield* call(putSpace, payload.spaceId, { title: payload.nickname })
    yield* refetchSpaces()
  },
)
