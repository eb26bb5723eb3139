import { call, put, select } from 'typed-redux-saga'
import { TrackHostPhoneVerificationSuccessful } from 'app/analytics/accountEvents'
import { reportFailure } from 'app/analytics/reportFailure'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { localized } from 'app/i18n/localized'
import { StepDoneSubject$ } from 'app/screens/Auth/StepDoneSubject'
import type { Profile } from 'app/services/profile/profile'
import { profileApi } from 'app/services/profile/profileApi'
import { readErrorCode } from 'app/services/server/parseErrorBody'
import { submitOnce } from 'app/services/server/submitOnce'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { getProfileRequest, verifyProfileContact } from 'app/session/profilesSlice'
import { selectPhoneVerificationTriggerVariant, ssoIdSelector } from 'app/session/userSelectors'
import {
  PhoneVerificationTriggerVariant,
  setShouldContactSupportShow,
  verifyProfileCodeFailure,
  verifyProfileCodeSuccess,
  verifyProfileSuccess,
  type verifyProfile,
  type verifyProfileCode,
} from 'app/session/userSlice'
import { getProfileTransactWorker } from './profileWorkers'

/** Requests a code, which the server sends to the user's e-mail address or phone. */
export function* requestCodeWorker({ payload }: ReturnType<typeof verifyProfile>) {
  const { method, askedBy } = payload
  try {
    const { data } = yield* call(profileApi.verifyProfileApi, method)
    if (data.errorId === 'exceeded_phone_confirmation') {
      yield* put(setShouldContactSupportShow(true))
    }
    yield* put(verifyProfileSuccess({ method }))
  } catch (error) {
    reportFailure('verifyProfileRequest', error)
    showErrorToast()
    // The address or the number can be confirmed later, so the form closes.
    if (askedBy) StepDoneSubject$.next(askedBy)
  }
}

/** Tracks the event only if the app has prompted for the phone number, not if the user has edited the profile. */
function* notifyPhoneVerified() {
  const trigger = yield* select(selectPhoneVerificationTriggerVariant)
  const { AppLaunch, Login } = PhoneVerificationTriggerVariant
  if (trigger === AppLaunch || trigger === Login) TrackHostPhoneVerificationSuccessful(trigger)
  NotifyUser(localized('common.actions.alerts.phone_number_verified'), 'warning', 3000)
}

export function* checkCodeWorker({ payload }: ReturnType<typeof verifyProfileCode>) {
  const { method, code, updateProfile, askedBy, showNotification = true } = payload
  try {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    const isVerified = (profile: Partial<Profile> | null) =>
      Boolean(method === 'phone' ? profile?.phone_verified : profile?.email_verified)
    const wasVerified = isVerified(yield* select(profilesMeSelector))
    yield* call(() =>
      submitOnce(
        `code/${method}`,
        {},
        () => profileApi.verifyProfileCodeApi({ method, code }),
        // If it was verified before, that says nothing about this code.
        async () =>
          !wasVerified && isVerified((await profileApi.getProfileApiRequest(true, ssoId)).data),
      ),
    )
    if (updateProfile) {
      yield* put(verifyProfileContact(method))
      yield* put(getProfileRequest({ ssoId }))
      yield* call(getProfileTransactWorker)
    }
    // Unlocks the form, not earlier: the server rejects a code that is sent twice.
    yield* put(verifyProfileCodeSuccess({ method }))
    StepDoneSubject$.next(askedBy)
    if (method === 'phone' && showNotification) yield* call(notifyPhoneVerified)
  } catch (error) {
    const errorMessage = readErrorCode(error)
    yield* put(verifyProfileCodeFailure({ method, errorMessage }))
    reportFailure('verifyProfileCodeCheckRequest', error)
    if (!payload.showErrorMessage) StepDoneSubject$.next(askedBy)
    // The form shows the server's error about the code. Without one, a toast does.
    else if (!errorMessage) showErrorToast()
  }
}
