import { setAnalyticsCollection } from 'app/platform/analyticsService'
import { startCrashReporter } from 'app/platform/crashReporter'
import { getPreferredLocales } from 'app/platform/device'
import { initializeFacebook } from 'app/platform/facebook'
import { settings } from 'app/platform/settings'
import { PRODUCTION_ENVIRONMENT } from 'app/services/constants'
import { crashReporterOptions } from './crashReporting'

// Runs when it is imported, so that a fault in any module read later is reported too.
const { SENTRY_KEY, ENVIRONMENT } = settings
startCrashReporter(crashReporterOptions(SENTRY_KEY, ENVIRONMENT, getPreferredLocales()))
initializeFacebook()
setAnalyticsCollection(ENVIRONMENT === PRODUCTION_ENVIRONMENT)
