import { call, put, select } from 'typed-redux-saga'
import { TrackUserSignup } from 'app/analytics/accountEvents'
import { actionTypes } from 'app/analytics/analyticsSlice'
import { IdentifyUser } from 'app/analytics/IdentifyUser'
import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { formatSource } from 'app/i18n/serverValues'
import { getFraudDeviceId } from 'app/platform/device/fraudDevice'
import { selectInvitedEmail, selectProjectInviteId } from 'app/records/boards/boardsSelectors'
import { resetJoinBoard } from 'app/records/boards/joinBoardSlice'
import { AuthProvider } from 'app/screens/Auth/authProvider'
import { authStepperReferralIdSelector } from 'app/screens/Auth/authSelectors'
import { changeReferralId } from 'app/screens/Auth/authStepperSlice'
import { notifyServices } from 'app/screens/Auth/enterSession'
import { clearFollowedReferral, readFollowedReferral } from 'app/screens/Auth/followedReferral'
import { clearRwgToken, retrieveRwgToken } from 'app/screens/Auth/rwgToken'
import { setLastAuthorizationMethod } from 'app/screens/Auth/signIn/authorizationMethods'
import { saveSession } from 'app/services/session/session'
import { selectAction, selectSource } from 'app/session/analyticsSelectors'
import { getProfileRequest } from 'app/session/profilesSlice'
import { loginWithOneSignal } from 'app/session/push'
import type { RootState } from 'app/session/rootState'
import { preferredLangSelector } from 'app/session/userSelectors'
import { signUpRequest, type SignUpArguments } from './signUpRequest'

/** The referral whose link the user has followed, perhaps on another day. */
function* findReferral() {
  const referralId = yield* select(authStepperReferralIdSelector)
  if (referralId) return referralId
  const stored = yield* call(readFollowedReferral)
  // The end of the sign-up shows the reward.
  if (stored) yield* put(changeReferralId(stored))
  return stored
}

/** Adds what has led to the sign-up (an invitation to a board, a referral, a reservation) and the device's id. */
function* withSignUpContext(args: SignUpArguments) {
  const entitlementId = yield* findReferral()
  return {
    ...args,
    projectInviteId: (yield* select(selectProjectInviteId)) ?? undefined,
    ...(entitlementId && { entitlementId, source: 'guest referral' }),
    rwgToken: (yield* call(retrieveRwgToken)) ?? undefined,
    fcToken: (yield* call(getFraudDeviceId)) || undefined,
  }
}

/** What has led to the sign-up, for analytics. */
const selectFlow = (state: RootState) => ({
  source: formatSource(selectSource(state), preferredLangSelector(state)) || 'none',
  action: selectAction(state) || actionTypes.None,
})

const trackSignup = (args: SignUpArguments, ssoid: string, flow: ReturnType<typeof selectFlow>) =>
  TrackUserSignup({
    ssoid,
    method: args.provider ?? AuthProvider.Email,
    ...flow,
    first: '',
    last: '',
    isHost: false,
    email: args.username,
    emailOptOut: args.unsubscribe,
    isGoogleOneTap: args.isGoogleOneTap ?? false,
  })

/** Creates the account and signs the user in. Throws if the request fails, but not if an outside service does. */
export function* signUpSaga(args: SignUpArguments) {
  try {
    // Read before the request: by the response the user may have started something else.
    const flow = yield* select(selectFlow)
    const session = yield* call(signUpRequest, yield* withSignUpContext(args))
    const ssoid = session.ssoid ?? ''
    yield* call(saveSession, session)
    yield* call(clearRwgToken)
    yield* call(clearFollowedReferral)
    notifyServices(
      'signUpSaga',
      () => IdentifyUser('', '', args.username, ssoid, false),
      () => loginWithOneSignal(ssoid),
      () => trackSignup(args, ssoid, flow),
    )
    if ((yield* select(selectInvitedEmail)) === args.username) yield* put(resetJoinBoard())
    yield* put(getProfileRequest({ ssoId: ssoid }))
    if (args.provider) yield* call(setLastAuthorizationMethod, args.provider)
  } catch (error) {
    reportFailure('signUpSaga', error)
    throw new Error(localized('common.exceptions.something_went_wrong'))
  }
}
