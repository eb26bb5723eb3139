import { localized } from 'app/i18n/localized'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { analyticsState } from './connectAnalytics'
import { TrackError } from './TrackError'

/** Reports a caught error as an event of the signed-in user, and returns the message to show. */
export function reportFailure(location: string, error: unknown, fallback = 'Something went wrong') {
  const detail = error instanceof Error && error.message ? error.message : fallback
  const ssoid = analyticsState()?.user.credentials.ssoId ?? ''
  TrackError({ ssoid, location, detail })
  return error instanceof UserFacingError
    ? error.message
    : localized('common.exceptions.something_went_wrong')
}
