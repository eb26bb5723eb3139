/*
 * Loads the environment and the lists in the user's language into the store, and keeps trying
 * while the server fails. An environment request polls until a response has metros; each response
 * also requests the user settings and, once stored, has its credential saved. The settings and the
 * add-on categories each have a loop that remembers the latest language and its task, which spares
 * repeated loads and cancels one in an outdated language. Settings lists are retried one by one,
 * add-on categories only on the next request.
 */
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
import { saveHandshake } from 'app/services/session/handshake'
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

/**
 * In milliseconds; it is both the interval of the environment poll and the first pause between
 * attempts at the settings lists.
 */
const TIME_BETWEEN_ATTEMPTS = 2000

/** The start has already requested the profile. It is requested again only if that has failed. */
function* refetchMissingProfile(ssoId: string) {
  // While the first request is under way the profile is missing anyway, so its outcome is awaited
  // before deciding; otherwise a second request would go out needlessly.
  if (yield* select(selectIsProfileLoading)) yield* take([getProfileSuccess, getProfileFailure])
  if (!(yield* select(profilesMeSelector))) yield* put(getProfileRequest({ ssoId }))
}

/** A response without metros is used, too, though the app keeps polling for a complete one. */
function* loadEnvironment() {
  const { data: environment } = yield* call(updateEnvironment)
  const ssoId = yield* select(ssoIdSelector)
  // Sent on every run of the poll that gets a response. loadOncePerLocale ignores repeats in the
  // same language, though a repeat also ends the pause of a waiting retry.
  yield* put(getEnvUserSettingsRequest())
  if (ssoId) yield* spawnForSession(refetchMissingProfile, ssoId)
  const metros = convertLocation(environment?.metros)
  const data = { env: { ...environment, metros }, corvantia: environment?.corvantia ?? {} }
  yield* put(getEnvSuccess({ data, message: 'Environment fetched.' }))
  // Thrown only after the response is stored, so the app can use it while the caller counts the
  // run as failed and polls again.
  if (!metros.length) throw new Error('No metros')
}

function* getEnvRequestSaga() {
  yield* pollUntil({ every: TIME_BETWEEN_ATTEMPTS }, function* (run) {
    try {
      yield* call(loadEnvironment)
      // Other requests have failed during the outage as well, and can be retried now.
      if (run > 1) ConnectionSubject$.next(true)
      return true
    } catch (error) {
      // Caught on each run, since an error that escaped would end the polling instead of leading
      // to another attempt.
      yield* put(getEnvFailure({ message: reportFailure('getEnvRequest', error) }))
      return false
    }
  })
}

/** Stores the credential with which the app signs users in. */
function* setEnvSaga({ payload }: ReturnType<typeof getEnvSuccess>) {
  yield* call(saveHandshake, payload.data.corvantia.sso_handshake_encoded)
}

const localeOf = (payload?: { preferredLocale?: string }) =>
  normalizeLocale(payload?.preferredLocale ?? getDeviceLocale())

/** Falls back to the English list if the language has none. */
async function loadKeywords(locale: string) {
  const { data } = await getKeywords(locale)
  // An empty list counts as none, too. A rejected request isn't caught, so it marks the keywords
  // as failed and has them retried rather than replaced by English ones.
  if (data?.response?.length) return data.response
  return (await getKeywords(Locales['en-US'])).data?.response ?? []
}

/**
 * The keys must match the payload fields of getEnvUserSettingsSuccess, because the loaded entries
 * become its payload directly. A loader that rejects is retried; one that returns an empty list
 * counts as loaded.
 */
const settingsLists = {
  searchActivities: loadKeywords,
  bookingActivities: async (locale: string) => {
    const { data } = await getActivities(locale)
    return (data ?? []).map((name) => {
      // Only English capitalises each word.
      const title = locale.startsWith('en') ? formatActivity(name) : capitalizeFirstLetterText(name)
      return { dropdown: title, id: title }
    })
  },
  cancellationPoliciesData: async (locale: string) =>
    (await getCancellationPolicies(locale)).data?.cancellation_policies ?? [],
}

type SettingsList = keyof typeof settingsLists

async function loadLists(names: SettingsList[], locale: string) {
  // With allSettled, one rejected list doesn't discard the others. The results keep the order of
  // `names`, so the index leads back to the name.
  const results = await Promise.allSettled(names.map((name) => settingsLists[name](locale)))
  const loaded = results.flatMap((result, index) =>
    result.status === 'fulfilled' ? [[names[index], result.value] as const] : [],
  )
  const failed = results.flatMap((result, index) =>
    result.status === 'rejected' ? [{ name: names[index], reason: result.reason as unknown }] : [],
  )
  return { loaded, failed }
}

/**
 * Doubling from 2000 gives pauses of 4000, 8000, 16000 and 32000; the next would be 64000 and is
 * cut to 60000.
 */
const MAX_PAUSE = 60_000

/** Stores the lists that have loaded, and retries the others with exponential backoff, or on the next request. */
function* loadUserSettings(locale: string) {
  let missing = Object.keys(settingsLists) as SettingsList[]
  for (let pause = TIME_BETWEEN_ATTEMPTS; ; pause = Math.min(2 * pause, MAX_PAUSE)) {
    const { loaded, failed } = yield* call(loadLists, missing, locale)
    if (loaded.length) yield* put(getEnvUserSettingsSuccess(Object.fromEntries(loaded)))
    // The result `true` tells loadOncePerLocale that this language is complete.
    if (!failed.length) return true
    // Only the first pass has the initial pause, so a long outage is reported once per load, not
    // on each retry.
    if (pause === TIME_BETWEEN_ATTEMPTS) {
      reportFailure('getEnvUserSettingsRequest', failed[0].reason)
    }
    // Ends the loading state during the pause, so that screens don't wait for a retry that may be
    // a minute away.
    yield* put(getEnvUserSettingsFailure())
    missing = failed.map(({ name }) => name)
    yield* race([delay(pause), take(getEnvUserSettingsRequest)])
  }
}

/**
 * Returns nothing on failure, so loadOncePerLocale sees no result and loads again on the next
 * request, even in the same language.
 */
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
 * Several parts of the start request the same lists. A list that is loaded or loading in the same language isn't
 * requested again.
 */
function* loadOncePerLocale(
  request: typeof getEnvUserSettingsRequest | typeof getEnvAddons,
  load: (locale: string) => Generator,
  alreadyLoaded?: Action,
) {
  let latestLocale = ''
  let loading: Task | undefined
  for (;;) {
    const locale = localeOf((yield* take(request)).payload)
    if (locale === latestLocale && loading?.isRunning()) continue
    if (locale === latestLocale && loading?.result()) {
      // The request has set the loading flag, and no load will follow to reset it. The empty
      // success does so and changes no list.
      if (alreadyLoaded) yield* put(alreadyLoaded)
      continue
    }
    // Stops the load in the previous language, whose late answer would otherwise overwrite the new
    // lists. Cancelling a finished task has no effect.
    if (loading) yield* cancel(loading)
    latestLocale = locale
    // Forked rather than called, so the loop can take the next request while this load runs.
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
