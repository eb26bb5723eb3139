import { takeLatest } from 'redux-saga/effects'
import { call, delay, put, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { formatActivity } from 'app/i18n/formatActivity'
import { capitalizeFirstLetterText } from 'app/i18n/labels'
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

/** A list that a language lacks comes in English. */
async function loadKeywords(locale: string) {
  const { data } = await getKeywords(locale)
  if (data?.response?.length) return data.response
  return (await getKeywords(Locales['en-US'])).data?.response ?? []
}

const settingsLists = {
  searchActivities: loadKeywords,
  bookingActivities: async (locale: string) => {
    const { data } = await getActivities(locale)
    return (data ?? []).map((name) => {
      // Only English begins each word with a capital.
      const title = locale.startsWith('en') ? formatActivity(name) : capitalizeFirstLetterText(name)
      return { dropdown: title, id: title }
    })
  },
  cancellationPoliciesData: async (locale: string) =>
    (await getCancellationPolicies(locale)).data?.cancellation_policies ?? [],
}

type SettingsList = keyof typeof settingsLists

async function loadLists(names: SettingsList[], locale: string) {
  const answers = await Promise.allSettled(names.map((name) => settingsLists[name](locale)))
  const loaded = answers.flatMap((answer, index) =>
    answer.status === 'fulfilled' ? [[names[index], answer.value] as const] : [],
  )
  const failed = answers.flatMap((answer, index) =>
    answer.status === 'rejected' ? [{ name: names[index], reason: answer.reason as unknown }] : [],
  )
  return { loaded, failed }
}

const LONGEST_PAUSE = 60_000

/** What comes is used at once. The rest is asked for again, at longer and longer intervals. */
function* loadUserSettings({ payload }: ReturnType<typeof getEnvUserSettingsRequest>) {
  const locale = localeOf(payload)
  let missing = Object.keys(settingsLists) as SettingsList[]
  for (let pause = TIME_BETWEEN_ATTEMPTS; ; pause = Math.min(2 * pause, LONGEST_PAUSE)) {
    const { loaded, failed } = yield* call(loadLists, missing, locale)
    if (loaded.length) yield* put(getEnvUserSettingsSuccess(Object.fromEntries(loaded)))
    if (!failed.length) return
    if (pause === TIME_BETWEEN_ATTEMPTS) {
      reportFailure('getEnvUserSettingsRequest', failed[0].reason)
    }
    yield* put(getEnvUserSettingsFailure())
    missing = failed.map(({ name }) => name)
    yield* delay(pause)
  }
}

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
  takeLatest(getEnvUserSettingsRequest, loadUserSettings),
]
