import { call, delay, put, race, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { profileApi } from 'app/services/profile/profileApi'
import { quietWorker } from 'app/services/state/worker'
import { logoutRequest } from './authSlice'
import {
  selectTosIdentifier,
  setTosText,
  termsOfServiceError,
  type setProfileTermsAccepted,
} from './termsSlice'

/** Loads the terms that the user still has to accept. The home screen then opens them. */
export const getTermsWorker = quietWorker(
  'getProfileTermsStatus',
  function* () {
    const { data } = yield* call(profileApi.getProfileTermsStatus)
    const terms = data?.data?.[0]
    if (terms) yield* put(setTosText({ id: terms._id, tosText: terms.metadata?.change_log }))
  },
  () => termsOfServiceError(),
)

/** After this time the user is signed out even if the server hasn't responded. */
const DECLINE_TIMEOUT = 1000

/** A user who declines the terms is signed out, but only after the request, which needs the session. */
export const answerTermsWorker = quietWorker(
  'setProfileTermsAccepted',
  function* ({ payload }: ReturnType<typeof setProfileTermsAccepted>) {
    const id = (yield* select(selectTosIdentifier)) ?? ''
    const request = profileApi.setProfileExperienceStatus({ id, payload })
    if (payload) {
      yield* call(() => request)
    } else {
      const settledRequest = request.catch((error) =>
        reportFailure('setProfileTermsAccepted', error),
      )
      yield* race([call(() => settledRequest), delay(DECLINE_TIMEOUT)])
      yield* put(logoutRequest())
    }
  },
  () => termsOfServiceError(),
)
