/*
 * Keeps the language of the app, of the environment data and of the profile in step. A change by
 * the user is applied first and saved afterwards, with a way back if saving fails. After a sign-up
 * the device's language is saved in a profile that has none, and after a logout the app returns to
 * the device's language.
 */
import { call, put, select, take } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { getDeviceLocale } from 'app/i18n/localized'
import { saveAppLocale } from 'app/i18n/saveAppLocale'
import { profileApi } from 'app/services/profile/profileApi'
import { EncryptedSession } from 'app/services/session/session'
import { worker } from 'app/services/state/worker'
import { getEnvAddons, getEnvUserSettingsRequest } from 'app/session/envSlice'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { getProfileSuccess } from 'app/session/profilesSlice'
import { savedLangSelector } from 'app/session/userSelectors'
import {
  setIsLanguageFetched,
  setPreferredLangFailure,
  setPreferredLangSuccess,
  type setPreferredLangRequest,
} from './languageSlice'

/**
 * Also used to undo a change, so whatever depends on the language belongs here, or it would keep
 * the rejected one.
 */
function* switchLocale(preferredLocale: string) {
  saveAppLocale(preferredLocale)
  yield* put(getEnvUserSettingsRequest({ preferredLocale }))
  yield* put(getEnvAddons({ preferredLocale }))
}

/** Optimistic update: the texts change at once, and change back if the profile can't be saved. */
export const changeUserLangRequest = worker(
  'changeUserLangRequest',
  function* ({ payload: locale }: ReturnType<typeof setPreferredLangRequest>) {
    // The reducer has already put the new language in `preferredLang` when this runs, so the way
    // back must come from the saved one.
    const previous = (yield* select(savedLangSelector)) ?? getDeviceLocale()
    yield* call(switchLocale, locale)
    try {
      yield* call(profileApi.setProfilePreferredLanguage, locale)
    } catch (error) {
      yield* call(switchLocale, previous)
      // If a change from fr-FR to en-GB fails, this puts fr-FR back as both the preferred and the
      // saved language. The rethrow then skips the success actions below, so the language screen
      // isn't told to close.
      yield* put(setPreferredLangSuccess(previous))
      throw error
    }
    yield* put(setPreferredLangSuccess(locale))
    yield* put(setIsLanguageFetched(true))
  },
  (message) => setPreferredLangFailure({ message }),
)

/** Saves the app's language in a new user's profile. An existing account keeps its own. */
export function* setLocaleAfterSignUp() {
  try {
    const { accessToken } = yield* call([EncryptedSession, 'get'])
    if (!accessToken) return
    // Checks before waiting: if the profile is already loaded, no further `getProfileSuccess` may
    // come, and a bare `take` would hang.
    while (!(yield* select(profilesMeSelector))) yield* take(getProfileSuccess)
    if ((yield* select(profilesMeSelector))?.preferred_locale) return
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
