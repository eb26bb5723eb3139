import { segmentClient } from './segmentClient'

export type ErrorReport = {
  /** Empty when the reporter does not know the signed-in user. */
  ssoid: string
  /** The worker, function or step that failed. */
  location: string
  detail: unknown
}

/** Reports a failure that the app has handled. */
export function TrackError({ ssoid, location, detail }: ErrorReport) {
  segmentClient.track('user error', {
    ssoid,
    category: 'Error',
    location,
    detail: detail instanceof Error ? detail.message : detail,
    integrations: { All: true },
  })
}
