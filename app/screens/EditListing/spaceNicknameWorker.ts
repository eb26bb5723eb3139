import { call, put, select } from 'typed-redux-saga'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { worker } from 'app/services/state/worker'
import { getProfileSpacesRequest } from 'app/session/profilesSlice'
import { putSpace } from './editListingRequests'
import { selectMySpacesEditNickname, selectMySpacesSpaceId } from './editListingSelectors'
import { clearNickname, submitChangeSpaceNicknameSuccess } from './editSpaceNicknameSlice'

export const submitChangeSpaceNicknameRequest = worker(
  'submitChangeSpaceNicknameRequest',
  function* () {
    const title = yield* select(selectMySpacesEditNickname)
    const spaceId = yield* select(selectMySpacesSpaceId)
    if (!spaceId) return
    try {
      yield* call(putSpace, spaceId, { title })
    } catch (error) {
      // The sheet has closed already.
      tellFailure()
      throw error
    }
    yield* put(submitChangeSpaceNicknameSuccess())
    // The form may have been opened again meanwhile, for this space or another one.
    const isSame =
      (yield* select(selectMySpacesSpaceId)) === spaceId &&
      (yield* select(selectMySpacesEditNickname)) === title
    if (isSame) yield* put(clearNickname())
    yield* put(getProfileSpacesRequest())
  },
)
