import * as Sentry from '@sentry/react-native'
import type { Breadcrumb, CrashReporterOptions, CrashUser } from './crashReport'

/** The queries of some requests hold e-mail addresses, and tokens with which anybody could sign in. */
function withoutQuery(breadcrumb: Sentry.Breadcrumb): Sentry.Breadcrumb {
  const { type, data } = breadcrumb
  if (type !== 'http' || !data?.url) return breadcrumb
  // An iPhone's own part of the package notes the query by itself.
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
    // For crashes of the phone's own code, which `beforeSend` doesn't see.
    beforeBreadcrumb: withoutQuery,
    beforeSend(event) {
      // The phone's own part has added its breadcrumbs by now.
      event.breadcrumbs = event.breadcrumbs?.map(withoutQuery)
      beforeSend(event)
      return event
    },
  })
}

export const addBreadcrumb = (breadcrumb: Breadcrumb) => Sentry.addBreadcrumb(breadcrumb)

export const setCrashTag = (name: string, value: string) => void Sentry.setTag(name, value)

export const setCrashUser = (user: CrashUser) => void Sentry.setUser(user)

/** What the former user has done belongs to no report of the next one. */
export function forgetCrashUser() {
  Sentry.setUser(null)
  Sentry.getIsolationScope().clearBreadcrumbs()
}

export const captureError = (error: unknown) => void Sentry.captureException(error)

/** What is drawn inside is hidden in recorded sessions. */
export const ReplayMask = Sentry.Mask
