import { isPlainObject } from 'app/basics/isPlainObject'
import { omitUndefined } from 'app/basics/omitUndefined'
import type { Properties } from 'app/platform/reports/analyticsClient'
import { segmentClient } from './segmentClient'

/** Sends an event without its undefined properties. */
export const send = (eventName: string, properties: Properties = {}) =>
  segmentClient.track(eventName, omitUndefined(properties))

/** Deep merge: values of `over` win, but undefined ones replace nothing. */
export function mergeDefined(under: Properties, over: Properties): Properties {
  const merged = { ...under }
  for (const [key, value] of Object.entries(omitUndefined(over))) {
    const previous = merged[key]
    merged[key] =
      isPlainObject(previous) && isPlainObject(value) ? mergeDefined(previous, value) : value
  }
  return merged
}
