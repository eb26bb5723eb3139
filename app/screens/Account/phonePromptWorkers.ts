/*
 * Waits for a profile, decides whether its owner should be asked for a phone number, and then
 * prepares the form before the modal is opened. Each check that fails ends the saga without a
 * trace in the store.
 */
import { call, put, select, take } from 'typed-redux-saga'
import { TrackHostPhoneVerificationModalViewed } from 'app/analytics/accountEvents'
import { getConfirmPhoneModalEnabled } from 'app/analytics/remoteConfig'
import { reportFailure } from 'app/analytics/reportFailure'
import { getLocalCountryOrDefault } from 'app/i18n/localCountry'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { initializePhoneNumber } from 'app/screens/Auth/authStepperSlice'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { getProfileSuccess } from 'app/session/profilesSlice'
import {
  setPhoneVerificationTriggerVariant,
  setShouldPhoneVerificationShow,
  type PhoneVerificationTrigger,
} from 'app/session/userSlice'
import { isIntervalElapsed, setLastPhoneVerificationModalUsage } from './lastPhonePrompt'

/** Asks a host to confirm their phone number if it isn't verified, at most once a day. */
export function* showConfirmPhoneModal({ trigger }: { trigger: PhoneVerificationTrigger }) {
  // Only an action put after this point counts, so the saga must be started before the profile has
  // loaded.
  yield* take(getProfileSuccess)
  if (!getConfirmPhoneModalEnabled() || !(yield* select(selectIsAuthorized))) return
  try {
    const profile = yield* select(profilesMeSelector)
    // A number alone isn't enough: a host with an unverified `phone` is still asked.
    if (!profile?.is_host || (profile.phone && profile.phone_verified)) return
    if (!(yield* call(isIntervalElapsed))) return

    const { phone: phoneNumber = '', phone_country_code: callingCode = '' } = profile
    const { parsePhoneNumber } = yield* call(() => import('app/navigation/deferredScreens'))
    yield* put(
      initializePhoneNumber({
        phoneNumber,
        isValid: parsePhoneNumber(`+${callingCode}${phoneNumber}`).isValid,
        callingCode,
        countryCode: getLocalCountryOrDefault(profile.phone_country).toUpperCase(),
      }),
    )
    // Recorded only once the form is filled. If the import or the parsing throws, the day's prompt
    // isn't used up.
    yield* call(setLastPhoneVerificationModalUsage)
    yield* put(setPhoneVerificationTriggerVariant(trigger))
    TrackHostPhoneVerificationModalViewed(trigger)
    // Last, so that the modal finds the number and the trigger in the store.
    yield* put(setShouldPhoneVerificationShow(true))
  } catch (error) {
    reportFailure('showConfirmPhoneModal', error)
  }
}
