import type { Action, Task } from 'redux-saga'
import { fork as start, takeLatest } from 'redux-saga/effects'
import { call, cancel, delay, fork, put, race, select, take } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { convertLocation } from 'app/basics/converters'
import { formatActivity } from 'app/i18n/formatActivity'
import { capitalizeFirstLetterText } from 'app/i18n/labels'
import { Locales, normalizeLocale } from 'app/i18n/locale'
import { getDeviceLocale } from 'app/i18n/localized'
import { ConnectionSubject$ } from 'app/services/server/useRetryOnReconnect'
import { keepHandshake } from 'app/services/session/handshake'
import { pollUntil } from 'app/services/state/pollUntil'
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
import { profilesMeSelector, selectIsProfileLoading } from './profileSelectors'
import { getProfileFailure, getProfileRequest, getProfileSuccess } from './profilesSlice'
import { spawnForSession } from './sessionEnded'
import { ssoIdSelector } from './userSelectors'
import type { Watchers } from './watchers'

const TIME_BETWEEN_ATTEMPTS = 2000

/** The start has asked for the profile already; only one that does not come is asked for again. */
function* askForLostProfile(ssoId: string) {
  if (yield* select(selectIsProfileLoading)) yield* take([getProfileSuccess, getProfileFailure])
  if (!(yield* select(profilesMeSelector))) yield* put(getProfileRequest({ ssoId }))
}

/** An answer without metros is of use too, though the app goes on asking for a whole one. */
function* loadEnvironment() {
  const { data: environment } = yield* call(updateEnvironment)
  const ssoId = yield* select(ssoIdSelector)
  yield* put(getEnvUserSettingsRequest())
  if (ssoId) yield* spawnForSession(askForLostProfile, ssoId)
  const metros = convertLocation(environment?.metros)
  const data = { env: { ...environment, metros }, corvantia: environment?.corvantia ?? {} }
  yield* put(getEnvSuccess({ data, message: 'Environment fetched.' }))
  if (!metros.length) throw new Error('No metros')
}

function* getEnvRequestSaga() {
  yield* pollUntil({ every: TIME_BETWEEN_ATTEMPTS }, function* (run) {
    try {
      yield* call(loadEnvironment)
      // What else was asked for in the meantime has failed as well.
      if (run > 1) ConnectionSubject$.next(true)
      return true
    } catch (error) {
      yield* put(getEnvFailure({ message: reportFailure('getEnvRequest', error) }))
      return false
    }
  })
}

/** Keeps the credential with which the app signs people in. */
function* setEnvSaga({ payload }: ReturnType<typeof getEnvSuccess>) {
  yield* call(keepHandshake, payload.data.corvantia.sso_handshake_encoded)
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

const MAX_PAUSE = 60_000

/** What comes is used at once. The rest is asked for again, at longer and longer intervals or on request. */
function* loadUserSettings(locale: string) {
  let missing = Object.keys(settingsLists) as SettingsList[]
  for (let pause = TIME_BETWEEN_ATTEMPTS; ; pause = Math.min(2 * pause, MAX_PAUSE)) {
    const { loaded, failed } = yield* call(loadLists, missing, locale)
    if (loaded.length) yield* put(getEnvUserSettingsSuccess(Object.fromEntries(loaded)))
    if (!failed.length) return true
    if (pause === TIME_BETWEEN_ATTEMPTS) {
      reportFailure('getEnvUserSettingsRequest', failed[0].reason)
    }
    yield* put(getEnvUserSettingsFailure())
    missing = failed.map(({ name }) => name)
    yield* race([delay(pause), take(getEnvUserSettingsRequest)])
  }
}

function* loadAddonCategories(locale: string) {
  try {
    const { data } = yield* call(getAddonsCategories, locale)
    yield* put(getEnvAddonsSuccess({ data: data ?? {} }))
    return true
  } catch (error) {
    yield* put(getEnvAddonsFailure(reportFailure('getEnvAddons', error)))
  }
}

/**
 * Several parts of the start ask for the same lists. What is there or on its way in the same language is
 * not loaded again.
 */
function* loadOncePerLocale(
  request: typeof getEnvUserSettingsRequest | typeof getEnvAddons,
  load: (locale: string) => Generator,
  isThere?: Action,
) {
  let known = ''
  let loading: Task | undefined
  for (;;) {
    const locale = localeOf((yield* take(request)).payload)
    if (locale === known && loading?.isRunning()) continue
    if (locale === known && loading?.result()) {
      if (isThere) yield* put(isThere)
      continue
    }
    if (loading) yield* cancel(loading)
    known = locale
    loading = yield* fork(load, locale)
  }
}

export const envWatchers: Watchers = [
  takeLatest(getEnvRequest, getEnvRequestSaga),
  takeLatest(getEnvSuccess, setEnvSaga),
  start(() => loadOncePerLocale(getEnvAddons, loadAddonCategories)),
  start(() =>
    loadOncePerLocale(getEnvUserSettingsRequest, loadUserSettings, getEnvUserSettingsSuccess({})),
  ),
]
