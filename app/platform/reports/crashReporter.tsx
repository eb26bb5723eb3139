import * as Sentry from '@sentry/react-native'
import type { Breadcrumb, CrashReporterOptions, CrashUser } from './crashReport'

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
    beforeSend(event) {
      beforeSend(event)
      return event
    },
  })
}

export const addBreadcrumb = (breadcrumb: Breadcrumb) => Sentry.addBreadcrumb(breadcrumb)

export const setCrashTag = (name: string, value: string) => void Sentry.setTag(name, value)

export const setCrashUser = (user: CrashUser) => void Sentry.setUser(user)

export const captureError = (error: unknown) => void Sentry.captureException(error)

/** What is drawn inside is hidden in recorded sessions. */
export const ReplayMask = Sentry.Mask
