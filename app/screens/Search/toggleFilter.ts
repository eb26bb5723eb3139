import { toggle } from 'app/basics/toggle'
import {
  NO_IMAGE_FILTER,
  type FilterChoice,
  type SearchFilter,
} from 'app/records/search/searchFilter'

/** Adds an option to the section's choices, or removes it. */
export function toggleFilter(
  filter: SearchFilter,
  section: string,
  name: string,
  displayName: string,
): Partial<SearchFilter> {
  if (section === 'imageFilters') {
    return {
      imageFilters: toggle(filter.imageFilters, name),
      // Photos can't show a feature that is no longer chosen.
      ...(name === filter.imageFilterSelected && { imageFilterSelected: NO_IMAGE_FILTER }),
    }
  }
  const choices = (filter[section as keyof SearchFilter] ?? []) as FilterChoice[]
  const others = choices.filter((choice) => choice.name !== name)
  const isChosen = others.length < choices.length
  return { [section]: isChosen ? others : [...choices, { name, display_name: displayName }] }
}
