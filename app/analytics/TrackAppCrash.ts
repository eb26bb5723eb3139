import type { CrashEvent } from 'app/platform/reports/crashReport'
import { segmentClient } from './segmentClient'

/** The part of a crash report that analytics gets: the error, and the top five frames of its stack trace. */
function summary({ event_id, level, message, exception }: CrashEvent) {
  const error = exception?.values?.[0]
  const frames = error?.stacktrace?.frames?.slice(-5).reverse() ?? []
  return {
    id: event_id ?? '',
    level: level ?? 'error',
    type: error?.type ?? '',
    message: error?.value ?? message ?? '',
    frames: frames.map(
      (frame) => `${frame.function ?? '?'} ${frame.filename ?? ''}:${frame.lineno ?? 0}`,
    ),
  }
}

export const TrackAppCrash = (crashEvent: CrashEvent) =>
  segmentClient.track('app crashed', { segmentData: summary(crashEvent) })
