/*
 * Loads a user's referrals, keeps a followed referral for another visit, and loads that referral
 * with its creator's profile. The two loaders put their results into the slice with success
 * actions, and hand `quietWorker` a function that builds the failure action. When the server
 * doesn't know a followed referral, its id is cleared with `changeReferralId(undefined)`, the kind
 * of payload on which `storeReferralWorker` clears the stored copy.
 */
import { call, put, select } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import { UserFacingError } from 'app/i18n/UserFacingError'
import type { ReferralDetail } from 'app/services/profile/profile'
import { profileApi } from 'app/services/profile/profileApi'
import { isNotFound } from 'app/services/server/classifyError'
import { quietWorker } from 'app/services/state/worker'
import { profilesSsoIdSelector } from 'app/session/profileSelectors'
import { selectIsAuthorized } from './authSelectors'
import { changeReferralId } from './authStepperSlice'
import { clearFollowedReferral, storeFollowedReferral } from './followedReferral'
import {
  getProfileReferralsFailure,
  getProfileReferralsSuccess,
  getReferralDetailFailure,
  getReferralDetailSuccess,
  type getProfileReferrals,
  type getReferralDetailRequest,
} from './referralsSlice'

export const getReferralsWorker = quietWorker(
  'getReferralsRequest',
  function* ({ payload }: ReturnType<typeof getProfileReferrals>) {
    const ssoId = yield* select(profilesSsoIdSelector)
    // The id is also the key under which the list is stored, so it is required even if the payload
    // names another user to load.
    if (!ssoId) throw new Error('No profile')
    const { data } = yield* call(profileApi.getProfileReferralsApi, payload?.SSOid ?? ssoId)
    yield* put(getProfileReferralsSuccess({ data, ssoId }))
  },
  () => getProfileReferralsFailure(),
)

/** Keeps the referral that a new user has followed for another visit, until it is discarded. */
export const storeReferralWorker = quietWorker(
  'storeReferralWorker',
  function* ({ payload: referralId }: ReturnType<typeof changeReferralId>) {
    if (referralId) yield* call(storeFollowedReferral, referralId)
    else yield* call(clearFollowedReferral)
  },
)

function* getReferral(referralId: string) {
  try {
    return (yield* call(profileApi.getReferralDetailFromIDApi, referralId)).data
  } catch (error) {
    // Nobody gets a reward for it, so the sign-up must not promise one.
    if (isNotFound(error)) yield* put(changeReferralId(undefined))
    // Rethrown in either case, so that the caller stops here and the failure action follows.
    throw error
  }
}

/** Loads the referral that a new user has followed, with the profile of the user who made it. */
export const getReferralDetailWorker = quietWorker(
  'getReferralDetailRequest',
  function* ({ payload }: ReturnType<typeof getReferralDetailRequest>) {
    const referral: ReferralDetail = yield* getReferral(payload.referralId)
    const creator = referral?.created_by_sso_id
    // Catches an empty response as well as a referral without a creator, since the profile can't
    // be requested without an id.
    if (!creator) {
      throw new UserFacingError(
        localized('common.profiles.exceptions.invalid_response_for_referral'),
      )
    }
    const isAuthorized = yield* select(selectIsAuthorized)
    const { data: profile } = yield* call(profileApi.getProfileApiRequest, isAuthorized, creator)
    // The detail is stored together with the profile, so if the profile request fails, nothing is
    // stored.
    yield* put(getReferralDetailSuccess({ data: { ...referral, profile } }))
  },
  (message) => getReferralDetailFailure({ message }),
)
