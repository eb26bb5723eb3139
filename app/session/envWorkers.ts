import { takeLatest, takeLeading } from 'redux-saga/effects'
import { all, call, delay, put, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { formatActivity } from 'app/i18n/formatActivity'
import { getDeviceLocale } from 'app/i18n/localized'
import { Locales, normalizeLocale } from 'app/i18n/locale'
import { secureStore } from 'app/platform/storage/secureStore'
import { convertLocation } from 'app/services/values/converters'
import { worker } from 'app/services/state/worker'
import { CorvantiaEnvKey } from 'app/services/session/session'
import {
  getActivities,
  getAddonsCategories,
  getCancellationPolicies,
  getKeywords,
  updateEnvironment,
} from './envRequests'
import {
  getEnvAddons,
  getEnvAddonsFailure,
  getEnvAddonsSuccess,
  getEnvFailure,
  getEnvRequest,
  getEnvSuccess,
  getEnvUserSettingsFailure,
  getEnvUserSettingsRequest,
  getEnvUserSettingsSuccess,
} from './envSlice'
import { getProfileRequest } from './profilesSlice'
import { ssoIdSelector } from './userSelectors'
import type { Watchers } from './watchers'

const TIME_BETWEEN_ATTEMPTS = 2000

/** An answer without metros is of use too, though the app goes on asking for a whole one. */
function* loadEnvironment() {
  const { data: environment } = yield* call(updateEnvironment)
  const ssoId = yield* select(ssoIdSelector)
  yield* put(getEnvUserSettingsRequest())
  if (ssoId) yield* put(getProfileRequest({ ssoId }))
  const metros = convertLocation(environment?.metros)
  const data = { env: { ...environment, metros }, corvantia: environment?.corvantia ?? {} }
  yield* put(getEnvSuccess({ data, message: 'Environment fetched.' }))
  if (!metros.length) throw new Error('No metros')
}

export function* getEnvRequestSaga() {
  for (;;) {
    try {
      yield* call(loadEnvironment)
      return
    } catch (error) {
      yield* put(getEnvFailure({ message: reportFailure('getEnvRequest', error) }))
    }
    yield* delay(TIME_BETWEEN_ATTEMPTS)
  }
}

/** Keeps the credential with which the app signs people in. */
export function* setEnvSaga({ payload }: ReturnType<typeof getEnvSuccess>) {
  const ssoHandshakeEncoded = payload.data.corvantia.sso_handshake_encoded ?? null
  const record = JSON.stringify({ ssoHandshakeEncoded })
  yield* call(async () => {
    // The next answer of the environment is another chance.
    await secureStore.setItem(CorvantiaEnvKey, record).catch(() => {})
  })
}

const localeOf = (payload?: { preferredLocale?: string }) =>
  normalizeLocale(payload?.preferredLocale ?? getDeviceLocale())

const loadUserSettings = worker(
  'getEnvUserSettingsRequest',
  function* ({ payload }: ReturnType<typeof getEnvUserSettingsRequest>) {
    const locale = localeOf(payload)
    const { policies, activities, keywords } = yield* all({
      policies: call(getCancellationPolicies, locale),
      activities: call(getActivities, locale),
      keywords: call(getKeywords, locale),
    })
    let searchActivities = keywords.data?.response ?? []
    if (!searchActivities.length) {
      const english = yield* call(getKeywords, Locales['en-US'])
      searchActivities = english.data?.response ?? []
    }
    yield* put(
      getEnvUserSettingsSuccess({
        searchActivities,
        bookingActivities: (activities.data ?? []).map((name) => {
          const title = formatActivity(name)
          return { dropdown: title, id: title }
        }),
        cancellationPoliciesData: policies.data?.cancellation_policies ?? [],
      }),
    )
  },
  () => getEnvUserSettingsFailure(),
)

const loadAddonCategories = worker(
  'getEnvAddons',
  function* ({ payload }: ReturnType<typeof getEnvAddons>) {
    const { data } = yield* call(getAddonsCategories, localeOf(payload))
    yield* put(getEnvAddonsSuccess({ data: data ?? {} }))
  },
  getEnvAddonsFailure,
)

export const envWatchers: Watchers = [
  takeLatest(getEnvRequest, getEnvRequestSaga),
  takeLatest(getEnvSuccess, setEnvSaga),
  takeLatest(getEnvAddons, loadAddonCategories),
  takeLeading(getEnvUserSettingsRequest, loadUserSettings),
]
