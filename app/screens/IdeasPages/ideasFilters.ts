import type { IdeasFilterIds } from 'app/analytics/ideasEvents'
import type { IdeasMetro, IdeasTagFilter } from './ideasRecords'

/** What the server is asked for: the ids of the chosen filters. */
export function getChosenFilters(filters: IdeasTagFilter[]): IdeasFilterIds {
  const chosen = filters.filter(({ highlighted }) => highlighted)
  const metros = chosen.flatMap(({ location }) => location?.id ?? [])
  const tags = chosen.filter(({ location }) => !location).map(({ id }) => id)
  return { ...(metros.length && { metros }), ...(tags.length && { tags }) }
}

/** A place stands among the tags, so that it can be released like one. */
export const createLocationFilter = (location: IdeasMetro): IdeasTagFilter => ({
  id: location.id,
  title: location.title,
  location,
})
