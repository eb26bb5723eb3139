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

/** Terms that wait for the user's answer open their screen. */
export const getTermsWorker = quietWorker(
  'getProfileTermsStatus',
  function* () {
    const { data } = yield* call(profileApi.getProfileTermsStatus)
    const terms = data?.data?.[0]
    if (terms) yield* put(setTosText({ id: terms._id, tosText: terms.metadata?.change_log }))
  },
  () => termsOfServiceError(),
)

/** How long a refusal of the terms may take before the user is signed out all the same. */
const REFUSAL_TIME = 1000

/** Whoever declines the terms is signed out, once the refusal has been sent as that user. */
export const answerTermsWorker = quietWorker(
  'setProfileTermsAccepted',
  function* ({ payload }: ReturnType<typeof setProfileTermsAccepted>) {
    const id = (yield* select(selectTosIdentifier)) ?? ''
    const answer = profileApi.setProfileExperienceStatus({ id, payload })
    if (payload) {
      yield* call(() => answer)
    } else {
      const refusal = answer.catch((error) => reportFailure('setProfileTermsAccepted', error))
      yield* race([call(() => refusal), delay(REFUSAL_TIME)])
      yield* put(logoutRequest())
    }
  },
  () => termsOfServiceError(),
)
