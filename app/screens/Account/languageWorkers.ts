import { call, put } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { getDeviceLocale } from 'app/i18n/localized'
import { saveAppLocale } from 'app/i18n/saveAppLocale'
import { profileApi } from 'app/services/profile/profileApi'
import { EncryptedSession } from 'app/services/session/session'
import { worker } from 'app/services/state/worker'
import { getEnvAddons, getEnvUserSettingsRequest } from 'app/session/envSlice'
import {
  setIsLanguageFetched,
  setPreferredLangFailure,
  setPreferredLangSuccess,
  type setPreferredLangRequest,
} from './languageSlice'

/** The texts change at once; the profile follows. */
export const changeUserLangRequest = worker(
  'changeUserLangRequest',
  function* ({ payload: locale }: ReturnType<typeof setPreferredLangRequest>) {
    saveAppLocale(locale)
    yield* put(getEnvUserSettingsRequest({ preferredLocale: locale }))
    yield* put(getEnvAddons({ preferredLocale: locale }))
    yield* call(profileApi.setProfilePreferredLanguage, locale)
    yield* put(setPreferredLangSuccess(locale))
    yield* put(setIsLanguageFetched(true))
  },
  (message) => setPreferredLangFailure({ message }),
)

/** A new user keeps the language of the device. */
export function* setLocaleAfterSignUp() {
  try {
    const { accessToken } = yield* call([EncryptedSession, 'get'])
    if (!accessToken) return
    const locale = getDeviceLocale()
    yield* call(profileApi.setProfilePreferredLanguage, locale)
    yield* put(setPreferredLangSuccess(locale))
  } catch (error) {
    const message = reportFailure('setLocaleAfterSessionChange', error, '')
    yield* put(setPreferredLangFailure({ message }))
  }
}

export function* setLocaleAfterLogOut() {
  const locale = getDeviceLocale()
  yield* put(getEnvUserSettingsRequest({ preferredLocale: locale }))
  saveAppLocale(locale)
}
