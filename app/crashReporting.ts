/*
 * Builds the crash reporter's options from its arguments alone, so the rules for recording can be
 * tested without starting the reporter.
 */
import { TrackAppCrash } from 'app/analytics/TrackAppCrash'
import { PRODUCTION_ENVIRONMENT } from 'app/basics/constants'
import type { PreferredLocale } from 'app/platform/device/device'
import type { CrashReporterOptions } from 'app/platform/reports/crashReport'

/** Sessions are recorded only in the United States, and hardly any outside of production. */
export function crashReporterOptions(
  dsn: string,
  environment: string,
  locales: PreferredLocale[],
): CrashReporterOptions {
  const isProduction = environment === PRODUCTION_ENVIRONMENT
  // Goes by the country of the first preferred locale, not by where the device is. Without a
  // locale or a country, recording is off.
  const isReplayOn = locales.at(0)?.countryCode === 'US'
  // With recording on, production keeps 1.7% of all sessions and each one with an error; other
  // builds keep a quarter of those with errors.
  return {
    dsn,
    enableAutoPerformanceTracing: false,
    appHangTimeoutInterval: 5,
    maxBreadcrumbs: 200,
    isReplayOn,
    replaysSessionSampleRate: isReplayOn && isProduction ? 0.017 : 0,
    replaysOnErrorSampleRate: isReplayOn ? (isProduction ? 1 : 0.25) : 0,
    beforeSend: TrackAppCrash,
  }
}
