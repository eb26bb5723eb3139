import { getAvailabilityFromString } from 'app/screens/Search/availability'
import { corvantiaApi } from 'app/services/server/corvantiaApi'
import type { RecentSearch } from './nudgeRecords'

type SearchMetadata = {
  keyword?: string
  /** Encoded twice for an address. */
  location?: string
  place_id?: string
  search_req_params?: { availability?: string }
}

type HistoryEvent<Metadata> = { timestamp: string; metadata?: Metadata; entity?: { id: string } }

export type PastSearch = RecentSearch & { location?: string; placeId?: string }

/** Decodes twice, as far as the text can be decoded: a lone "%" is a character like any other. */
function decodeTwice(text: string) {
  let decoded = text
  try {
    decoded = decodeURIComponent(text)
    return decodeURIComponent(decoded)
  } catch {
    return decoded
  }
}

function convertSearchMetadata({ timestamp, metadata }: HistoryEvent<SearchMetadata>): PastSearch {
  if (!metadata || !Object.keys(metadata).length) return {}
  const {
    startTime: _start,
    endTime: _end,
    ...availability
  } = getAvailabilityFromString(metadata.search_req_params?.availability ?? '')
  return {
    searchDate: new Date(timestamp).getTime(),
    activityId: metadata.keyword ?? '',
    ...availability,
    location: decodeTwice(metadata.location ?? ''),
    placeId: metadata.place_id,
  }
}

export type PastEvent = HistoryEvent<PastSearch>

export type HistoryQuery = { eventName: 'search' | 'viewed-listing'; maxAge?: number }

/** What the user did before, the newest first. */
export const historyApi = corvantiaApi.injectEndpoints({
  endpoints: (build) => ({
    getHistory: build.query<PastEvent[], HistoryQuery>({
      query: ({ eventName, maxAge = 180 }) => ({
        url: 'v1/history/events/:eventName',
        params: { eventName },
        query: { maxAge },
      }),
      transformResponse: (answer: { events?: HistoryEvent<SearchMetadata>[] }) =>
        (answer.events ?? [])
          .map((event) => ({ ...event, metadata: convertSearchMetadata(event) }))
          .sort((a, b) => new Date(b.timestamp).getTime() - new Date(a.timestamp).getTime()),
    }),
  }),
})
