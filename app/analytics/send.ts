import { isPlainObject } from 'app/basics/isPlainObject'
import { omitUndefined } from 'app/basics/omitUndefined'
import type { Properties } from 'app/platform/reports/analyticsClient'
import { segmentClient } from './segmentClient'

/** Sends an event without its undefined properties. */
export const send = (eventName: string, properties: Properties = {}) =>
  segmentClient.track(eventName, omitUndefined(properties))

/** Deep merge: `overrides` take precedence, but their undefined values are ignored. */
export function mergeDefined(defaults: Properties, overrides: Properties): Properties {
  const merged = { ...defaults }
  for (const [key, value] of Object.entries(omitUndefined(overrides))) {
    const previous = merged[key]
    merged[key] =
      isPlainObject(previous) && isPlainObject(value) ? mergeDefined(previous, value) : value
  }
  return merged
}
