/*
 * Asks the server whether a notice is still unseen, and tells it when one has been seen. Both
 * workers report through actions of the slice.
 */
import { call, put } from 'typed-redux-saga'
import { profileApi } from 'app/services/profile/profileApi'
import { quietWorker } from 'app/services/state/worker'
import {
  getNuxStatusSuccess,
  setNuxViewedSuccess,
  type getNuxStatus,
  type setNuxViewed,
} from './nuxSlice'

/** The server has a record for each notice that the user hasn't seen. */
export const getNuxStatusWorker = quietWorker(
  'getNuxStatusWorker',
  function* ({ payload: { name, type } }: ReturnType<typeof getNuxStatus>) {
    const { data } = yield* call(profileApi.getProfileExperienceStatus, name)
    // Only the first record counts. Without one nothing is put, and the notice stays hidden.
    const notice = data?.data[0]
    if (notice) yield* put(getNuxStatusSuccess({ id: notice._id, type }))
  },
)

export const setNuxViewedWorker = quietWorker(
  'setNuxViewedWorker',
  function* ({ payload: { id, type } }: ReturnType<typeof setNuxViewed>) {
    if (!id) return
    // The success follows the call, so a failed request doesn't reach it.
    yield* call(profileApi.setProfileExperienceStatus, { id, payload: true })
    yield* put(setNuxViewedSuccess({ type }))
  },
)
