import { subHours } from 'date-fns'
import type { HistoryEvent } from '../state'
import { listings } from './listings'

/** The history of a guest who has made one search and viewed a few spaces. */
export function createHistory(): HistoryEvent[] {
  const ago = (hours: number) => subHours(new Date(), hours).toISOString()
  const search: HistoryEvent = {
    name: 'search',
    timestamp: ago(20),
    metadata: {
      keyword: 'birthday-party',
      location: encodeURIComponent(encodeURIComponent('San Francisco, CA, USA')),
    },
  }
  const viewed = listings.slice(2, 8).map(({ id }, position): HistoryEvent => ({
    name: 'viewed-listing',
    timestamp: ago(21 + position),
    entity: { id },
  }))
  return [search, ...viewed]
}
