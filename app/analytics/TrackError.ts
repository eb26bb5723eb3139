import { segmentClient } from './segmentClient'

export type ErrorReport = {
  /** The id of the signed-in user; empty if nobody is signed in, or the caller doesn't know the id. */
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
