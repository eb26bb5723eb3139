import type { IdeasFilterIds } from 'app/analytics/ideasEvents'
import type { IdeasMetro, IdeasTagFilter } from './ideasRecords'

/** The ids of the selected filters, for the server. */
export function getChosenFilters(filters: IdeasTagFilter[]): IdeasFilterIds {
  const chosen = filters.filter(({ highlighted }) => highlighted)
  const metros = chosen.flatMap(({ location }) => location?.id ?? [])
  const tags = chosen.filter(({ location }) => !location).map(({ id }) => id)
  return { ...(metros.length && { metros }), ...(tags.length && { tags }) }
}

/** A location is listed among the tags, so that it can be deselected like one. */
export const createLocationFilter = (location: IdeasMetro): IdeasTagFilter => ({
  id: location.id,
  title: location.title,
  location,
})
