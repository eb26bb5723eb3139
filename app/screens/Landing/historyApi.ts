/*
 * Defines the request for a user's history events and normalizes the response. Each event's raw
 * metadata is replaced by a `PastSearch`, and the events are then sorted by timestamp.
 */
import { array, required, object, string, type Infer } from 'app/basics/schema'
import { getAvailabilityFromString } from 'app/screens/Search/availability'
import { corvantiaApi } from 'app/services/server/corvantiaApi'
import { parseOrThrow } from 'app/services/server/parseOrThrow'
import type { RecentSearch } from './nudgeRecords'

const searchMetadata = object({
  keyword: string(''),
  /** URL-encoded twice. */
  location: string(''),
  place_id: string(),
  search_req_params: object({ availability: string('') }, {}),
})

const historyEvent = object({
  timestamp: required(string()),
  metadata: object({}),
  entity: object({ id: required(string()) }),
})

/**
 * The fields are optional because an event without metadata is converted to an empty object.
 */
export type PastSearch = RecentSearch & { location?: string; placeId?: string }

/** Decodes twice, but stops at a text that can't be decoded: a place's name may contain a plain "%". */
function decodeTwice(text: string) {
  // Declared outside the `try` so that the first result survives a failure of the second step.
  // '100%25 Loft' becomes '100% Loft', where "% L" is no valid escape, so that text is returned.
  // If the first step fails, the text is returned unchanged.
  let decoded = text
  try {
    decoded = decodeURIComponent(text)
    return decodeURIComponent(decoded)
  } catch {
    return decoded
  }
}

function convertSearchMetadata({ timestamp, metadata }: Infer<typeof historyEvent>): PastSearch {
  const search = searchMetadata(metadata)
  // Without this check, empty metadata would yield a search made of default values and a date.
  if (!search || !Object.keys(metadata ?? {}).length) return {}
  // The times of day are taken out here, so a past search keeps its days but not its hours.
  const {
    startTime: _start,
    endTime: _end,
    ...availability
  } = getAvailabilityFromString(search.search_req_params.availability)
  return {
    searchDate: new Date(timestamp).getTime(),
    activityId: search.keyword,
    ...availability,
    location: decodeTwice(search.location),
    placeId: search.place_id,
  }
}

export type PastEvent = Omit<Infer<typeof historyEvent>, 'metadata'> & { metadata: PastSearch }

export type HistoryQuery = { eventName: 'search' | 'viewed-listing'; maxAge?: number }

/** The user's past searches and viewed listings, the newest first. */
export const historyApi = corvantiaApi.injectEndpoints({
  endpoints: (build) => ({
    getHistory: build.query<PastEvent[], HistoryQuery>({
      query: ({ eventName, maxAge = 180 }) => ({
        url: 'v1/history/events/:eventName',
        params: { eventName },
        query: { maxAge },
      }),
      // `map` creates a new array, so sorting in place doesn't touch the parsed response.
      transformResponse: (response: unknown) =>
        parseOrThrow(object({ events: array(historyEvent, []) }), response)
          .events.map((event) => ({ ...event, metadata: convertSearchMetadata(event) }))
          .sort((a, b) => new Date(b.timestamp).getTime() - new Date(a.timestamp).getTime()),
    }),
  }),
})
