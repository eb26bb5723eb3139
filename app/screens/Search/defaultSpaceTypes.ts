import type { FilterOption } from 'app/records/search/searchSlice'

const VENUES = ['restaurant', 'bar']

/** The types of space that an activity is searched with unless the guest chooses others. */
export function getDefaultSpaceTypeFiltersForActivity(
  spaceTypes?: FilterOption[],
  activity?: { id: string },
): FilterOption[] {
  if (!spaceTypes || !activity) return []
  if (VENUES.includes(activity.id)) {
    return spaceTypes.filter(({ canonical_id = '' }) => VENUES.includes(canonical_id))
  }
  if (activity.id === 'dog-party') {
    return spaceTypes.filter(({ canonical_id }) => canonical_id === 'outdoor_space').slice(0, 1)
  }
  return []
}
