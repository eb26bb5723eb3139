import { analyticsState } from './connectAnalytics'
import { TrackError } from './TrackError'

/** Reports a caught failure as an error event of the signed-in user, and returns the text to show. */
export function reportFailure(location: string, error: unknown, fallback = 'Something went wrong') {
  const message = error instanceof Error && error.message ? error.message : fallback
  const ssoid = analyticsState()?.user.credentials.ssoId ?? ''
  TrackError({ ssoid, location, detail: message })
  return message
}
