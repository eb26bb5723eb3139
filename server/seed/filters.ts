/*
 * Assembles the filter options for an activity. Its use type narrows the kinds of spaces, which
 * supply the space types and styles, and decides whether production features appear; the other
 * groups are the same for every activity.
 */
import { keywords } from './activities'
import { spaceKinds } from './spaceKinds'

/**
 * The label comes from the id: 'sound-system' turns into 'Sound system'. The id must not be empty,
 * since its first letter is capitalized.
 */
const option = (id: string) => {
  const words = id.replace(/[-_]/g, ' ')
  return { canonical_id: id, display_name: words[0].toUpperCase() + words.slice(1) }
}

const outdoorFeatures = [
  'outdoor-seating',
  'pool',
  'garden',
  'string-lights',
  'grill',
  'city-view',
  'heaters',
]
const productionFeatures = [
  'cyclorama',
  'green-screen',
  'makeup-room',
  'blackout-blinds',
  'cameras',
  'soundproof',
  'loading-dock',
  'high-ceilings',
]
const indoorFeatures = [
  'natural-light',
  'fireplace',
  'large-table',
  'stage',
  'bar',
  'kitchen',
  'whiteboard',
  'street-level',
]
const fullService = {
  canonical_id: 'is_full_service',
  display_name: 'Food and drink included',
}
const amenities = [
  'wifi',
  'parking',
  'elevator',
  'sound-system',
  'projector',
  'coffee',
  'wheelchair-accessible',
]

/** The filter options that make sense for an activity; the most fitting space types come first. */
export function filtersFor(activityId: string) {
  // An activity that isn't found has no use type; it keeps all kinds of spaces but gets no
  // production features.
  const useType = keywords.find(({ id }) => id === activityId)?.use_type
  const kinds = spaceKinds.filter(({ uses }) => !useType || uses.some((use) => use === useType))
  // This keeps the order of `spaceKinds`, which therefore decides the six ranked types.
  const spaceTypes = kinds.map(({ id, spaceType }) => ({
    ...option(spaceType),
    cloudinary_id: `${id}-1-1`,
  }))
  const styles = [...new Set(kinds.flatMap((kind) => kind.styles))].map(option)
  return {
    space_types: spaceTypes,
    ranked_space_types: spaceTypes.slice(0, 6),
    production_features: useType === 'Production' ? productionFeatures.map(option) : [],
    indoor_features: indoorFeatures.map(option),
    outdoor_features: outdoorFeatures.map(option),
    amenities: [...amenities.map(option), fullService],
    styles,
  }
}
