import { dropAbsent } from 'app/basics/dropAbsent'
import { isRecord } from 'app/basics/isRecord'
import type { Properties } from 'app/platform/reports/analyticsClient'
import { segmentClient } from './segmentClient'

/** Sends an event without its absent properties. */
export const send = (eventName: string, properties: Properties = {}) =>
  segmentClient.track(eventName, dropAbsent(properties))

/** Lays the second record over the first, member by member; an absent value replaces nothing. */
export function mergeDefined(under: Properties, over: Properties): Properties {
  const merged = { ...under }
  for (const [key, value] of Object.entries(dropAbsent(over))) {
    const former = merged[key]
    merged[key] = isRecord(former) && isRecord(value) ? mergeDefined(former, value) : value
  }
  return merged
}
