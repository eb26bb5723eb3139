import { call, put } from 'typed-redux-saga'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { worker } from 'app/services/state/worker'
import { getProfileSpacesRequest } from 'app/session/profilesSlice'
import { putSpace } from './editListingRequests'
import {
  submitChangeSpaceNicknameSuccess,
  type submitChangeSpaceNickname,
} from './editSpaceNicknameSlice'

export const submitChangeSpaceNicknameRequest = worker(
  'submitChangeSpaceNicknameRequest',
  function* ({ payload }: ReturnType<typeof submitChangeSpaceNickname>) {
    yield* call(putSpace, payload.spaceId, { title: payload.nickname })
    yield* put(submitChangeSpaceNicknameSuccess(payload))
    yield* put(getProfileSpacesRequest())
  },
  () => {
    // The sheet has closed already.
    tellFailure()
    return undefined
  },
)
