import { PRODUCTION_ENVIRONMENT } from 'app/basics/constants'
import { initializeFacebook } from 'app/platform/accounts/facebook'
import { getPreferredLocales } from 'app/platform/device/device'
import { setAnalyticsCollection } from 'app/platform/reports/analyticsService'
import { startCrashReporter } from 'app/platform/reports/crashReporter'
import { settings } from 'app/platform/settings/settings'
import { crashReporterOptions } from './crashReporting'

// Runs on import, so that errors in modules that load later are reported, too.
const { SENTRY_KEY, ENVIRONMENT } = settings
startCrashReporter(crashReporterOptions(SENTRY_KEY, ENVIRONMENT, getPreferredLocales()))
initializeFacebook()
setAnalyticsCollection(ENVIRONMENT === PRODUCTION_ENVIRONMENT)
