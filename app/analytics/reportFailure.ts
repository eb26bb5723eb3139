import { localized } from 'app/i18n/localized'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { captureError } from 'app/platform/reports/crashReporter'
import { analyticsState } from './connectAnalytics'
import { TrackError } from './TrackError'

/**
 * What the runtime itself throws: a mistake in the code. A SyntaxError comes from invalid data instead, and a lost
 * connection is a TypeError, too.
 */
const isMistake = (error: unknown): error is Error =>
  [TypeError, ReferenceError, RangeError].some((type) => error instanceof type) &&
  !/^(failed to fetch|load failed|network)/i.test((error as Error).message)

/** An error may be reported by several callers on its way. */
const captured = new WeakSet<Error>()

function captureMistake(error: unknown) {
  if (!isMistake(error) || captured.has(error)) return
  captured.add(error)
  captureError(error)
}

/**
 * Reports a caught error as an event of the signed-in user, and returns the message to show. A mistake in the code also
 * goes to the crash reporter, with its stack trace.
 */
export function reportFailure(location: string, error: unknown, fallback = 'Something went wrong') {
  const detail = error instanceof Error && error.message ? error.message : fallback
  const ssoid = analyticsState()?.user.credentials.ssoId ?? ''
  TrackError({ ssoid, location, detail })
  captureMistake(error)
  return error instanceof UserFacingError
    ? error.message
    : localized('common.exceptions.something_went_wrong')
}
