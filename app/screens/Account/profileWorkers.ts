import { call, delay, fork, join, put, race, select } from 'typed-redux-saga'
import { IdentifyUser } from 'app/analytics/IdentifyUser'
import { reportFailure } from 'app/analytics/reportFailure'
import { getDeviceLocale } from 'app/i18n/localized'
import { saveAppLocale } from 'app/i18n/saveAppLocale'
import { isReviewTransactProblem } from 'app/i18n/serverValues'
import { getListingBoardsRequest } from 'app/records/boards/allBoardsSlice'
import {
  getProfileCreditCardsWorker,
  getProfileCreditsRequest,
} from 'app/records/cards/cardWorkers'
import { recognizeHost } from 'app/records/spaces/spacesSlice'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { notifyServices } from 'app/screens/Auth/enterSession'
import { clearRwgToken, retrieveRwgToken, type RwgToken } from 'app/screens/Auth/rwgToken'
import type { Profile } from 'app/services/profile/profile'
import { profileApi } from 'app/services/profile/profileApi'
import { EncryptedSession } from 'app/services/session/session'
import { whileOpen } from 'app/services/state/whileOpen'
import { quietWorker } from 'app/services/state/worker'
import { getEnvAddons, getEnvUserSettingsRequest } from 'app/session/envSlice'
import { profilesMeSelector } from 'app/session/profileSelectors'
import {
  getProfileFailure,
  getProfileSuccess,
  getProfileTransactFailure,
  getProfileTransactSuccess,
  setPushPermissionsSuccess,
  updateProfileFailure,
  updateProfileSuccess,
  verifyProfileContact,
  type getProfileRequest,
} from 'app/session/profilesSlice'
import { loginWithOneSignal } from 'app/session/push'
import { preferredLangSelector, savedLangSelector, ssoIdSelector } from 'app/session/userSelectors'
import { registerIntercomUserWorker } from './helpDeskWorkers'
import { setPreferredLangSuccess } from './languageSlice'
import { TransactProblemSubject$ } from './TransactProblemSubject'

/** How long the profile waits for `identifyUser`. A service that doesn't respond must not block it. */
const IDENTIFY_TIMEOUT = 5000

/** Identifies the user in the outside services, and loads the user's cards and credits. */
function* identifyUser(ssoId: string, profile: Profile) {
  const { first_name: firstName = '', last_name = '', email = '', is_host } = profile
  notifyServices(
    'getProfileWorker',
    () => IdentifyUser(firstName, last_name, email, ssoId, is_host),
    () => loginWithOneSignal(ssoId),
  )
  const person = { email, id: ssoId, firstName, isHost: is_host ?? false }
  const task = yield* fork(function* () {
    yield* call(registerIntercomUserWorker, person)
    yield* call(getProfileCreditCardsWorker)
    yield* call(getProfileCreditsRequest)
  })
  yield* race([join(task), delay(IDENTIFY_TIMEOUT)])
}

/** If the profile has no language, the app keeps its current one. */
function* applyLanguage({ preferred_locale }: Profile) {
  const locale = preferred_locale ?? getDeviceLocale()
  saveAppLocale(locale)
  yield* put(setPreferredLangSuccess(locale))
  yield* put(getEnvUserSettingsRequest({ preferredLocale: locale }))
  yield* put(getEnvAddons({ preferredLocale: locale }))
}

export function* updateProfileWithRwgToken({ token, expiration }: RwgToken) {
  try {
    const rwgToken = { token, expiration: expiration.toISOString() }
    const { data } = yield* call(profileApi.updateProfileApi, { rwgToken })
    const message = 'Update profiles completed.'
    yield* put(updateProfileSuccess({ data: { me: data.profile }, message }))
  } catch (error) {
    const message = reportFailure('updateProfileRequest when tried to update rwg token', error)
    yield* put(updateProfileFailure({ message }))
    throw error
  }
}

function* sendRwgToken() {
  const token = yield* call(retrieveRwgToken)
  if (!token) return
  try {
    yield* call(updateProfileWithRwgToken, token)
    yield* call(clearRwgToken)
  } catch {
    // The error is reported already, and the next load of the profile sends the token again.
  }
}

/** What the user changes while the profile is loading is newer than the response. */
const changes = [setPushPermissionsSuccess, updateProfileSuccess, verifyProfileContact]

/** The user's own profile is put into the store last, after the requests that depend on it. */
function* loadProfile(ssoId: string, identity: boolean, isNewest: () => boolean) {
  const language = yield* select(preferredLangSelector)
  const savedLanguage = yield* select(savedLangSelector)
  const session = yield* call([EncryptedSession, 'get'])
  const isAuthorized = yield* select(selectIsAuthorized)
  const { data: profile } = yield* call(profileApi.getProfileApiRequest, isAuthorized, ssoId)
  if (!profile) return yield* put(getProfileFailure({ ssoId, message: 'No profile' }))

  const isOwn = isAuthorized && session.ssoid === ssoId
  if (isOwn) yield* put(recognizeHost(profile.is_host ?? false))
  // Not by `call`, which would wait for the task that it forks.
  if (isOwn) yield* identifyUser(ssoId, profile)
  if (identity) yield* put(getListingBoardsRequest())
  if (isOwn) {
    // While a new language is being saved, the response may still contain the previous one.
    const wasSaved = !savedLanguage || savedLanguage === language
    const isChanged = (yield* select(preferredLangSelector)) !== language
    if (wasSaved && !isChanged) yield* call(applyLanguage, profile)
    yield* call(sendRwgToken)
  }
  const newer = isNewest() ? null : yield* select(profilesMeSelector)
  const data = isOwn ? { me: { ...profile, ...newer } } : { [ssoId]: profile }
  yield* put(getProfileSuccess({ data, message: 'Profile fetched.' }))
}

export const getProfileWorker = quietWorker(
  'getProfileWorker',
  function* ({ payload }: ReturnType<typeof getProfileRequest>) {
    const { ssoId, identity = false } = payload
    if (!ssoId) return yield* put(getProfileFailure({ ssoId, message: 'no profile requested' }))
    yield* whileOpen(changes, (isNewest) => loadProfile(ssoId, identity, isNewest))
  },
  (message, { payload }) => getProfileFailure({ ssoId: payload.ssoId, message }),
)

/**
 * Loads what keeps the user from booking. Returns whether the first item is a pending review; undefined if unknown.
 * With `showProblem`, the checkout of `listingId` shows it.
 */
export function* getProfileTransactWorker(showProblem = false, listingId?: string) {
  const ssoId = yield* select(ssoIdSelector)
  if (!ssoId || !(yield* select(selectIsAuthorized))) {
    yield* put(getProfileTransactFailure({ message: 'Not authorized user' }))
    return undefined
  }
  try {
    const { data } = yield* call(profileApi.getTransactStateApi, ssoId)
    const missing: string[] | null = data?.missing ?? null
    yield* put(getProfileTransactSuccess({ data: missing, message: 'Transactability fetched.' }))
    if (showProblem && missing?.length) {
      yield* delay(80)
      TransactProblemSubject$.next({ listingId, showTransactProblem: true })
    }
    return isReviewTransactProblem(missing?.[0])
  } catch (error) {
    const message = reportFailure('getProfileTransactRequest', error)
    yield* put(getProfileTransactFailure({ message }))
    return undefined
  }
}
