import * as Sentry from '@sentry/react-native'
import type { Breadcrumb, CrashReporterOptions, CrashUser } from './crashReport'

/**
 * Removes the query from requests, which may contain an e-mail address, or a token with which anybody could
 * sign in.
 */
function withoutQuery(breadcrumb: Sentry.Breadcrumb): Sentry.Breadcrumb {
  const { type, data } = breadcrumb
  if (type !== 'http' || !data?.url) return breadcrumb
  // The native SDK of iOS also stores the query separately.
  const { url, 'http.query': _query, ...others } = data
  return { ...breadcrumb, data: { ...others, url: String(url).replace(/\?.*/, '') } }
}

export function startCrashReporter({ isReplayOn, beforeSend, ...options }: CrashReporterOptions) {
  const { replaysSessionSampleRate, replaysOnErrorSampleRate } = options
  Sentry.init({
    ...options,
    enabled: Boolean(options.dsn),
    integrations: isReplayOn
      ? [
          Sentry.mobileReplayIntegration({
            maskAllText: false,
            maskAllImages: false,
            maskAllVectors: false,
          }),
        ]
      : [],
    _experiments: isReplayOn ? { replaysSessionSampleRate, replaysOnErrorSampleRate } : {},
    // For native crashes, which `beforeSend` doesn't see.
    beforeBreadcrumb: withoutQuery,
    beforeSend(event) {
      // By now the native SDK has added its breadcrumbs.
      event.breadcrumbs = event.breadcrumbs?.map(withoutQuery)
      beforeSend(event)
      return event
    },
  })
}

export const addBreadcrumb = (breadcrumb: Breadcrumb) => Sentry.addBreadcrumb(breadcrumb)

export const setCrashTag = (name: string, value: string) => void Sentry.setTag(name, value)

export const setCrashUser = (user: CrashUser) => void Sentry.setUser(user)

/** The next user's reports must not contain the previous user's breadcrumbs. */
export function forgetCrashUser() {
  Sentry.setUser(null)
  Sentry.getIsolationScope().clearBreadcrumbs()
}

export const captureError = (error: unknown) => void Sentry.captureException(error)

/** Masks its children in session replays. */
export const ReplayMask = Sentry.Mask
