import { localized } from 'app/i18n/localized'
import { NO_ATTENDEE_LIMIT } from 'app/records/search/searchFilter'
import type { FilterPart } from './searchQuery'

/** The section of the filter screen that sets each filter field. */
type SectionOf = {
  priceLow: 'price'
  priceHigh: 'price'
  totalPriceLow: 'price'
  totalPriceHigh: 'price'
  instantBook: 'instant'
  attendeesLow: 'attendees'
  attendeesHigh: 'attendees'
  spaceTypes: 'spaceTypes'
  features: 'features'
  indoors: 'indoors'
  outdoors: 'outdoors'
  styles: 'styles'
  enhancedCleaning: 'cleaning'
  // No screen offers them.
  production: never
}

export type FilterSection = SectionOf[FilterPart] | 'keywords'

/** The filter sections. A section with checkboxes has the name of the filter field that holds its choices. */
export const filterSections = {
  InteriorSpaces: 'indoors',
  Styles: 'styles',
  SpaceType: 'spaceTypes',
  Cleaning: 'cleaning',
  InstantBook: 'instant',
  Amenities: 'features',
  Keywords: 'keywords',
  Attendees: 'attendees',
  OutdoorSpaces: 'outdoors',
  PriceRange: 'price',
} as const satisfies Record<string, FilterSection>

/** The sections that are shown, in the order in which they are named. */
const inOrder = (isShown: Record<FilterSection, boolean>) =>
  Object.entries(isShown)
    .filter(([, shown]) => shown)
    .map(([component], key) => ({ key, component: component as FilterSection }))

export const FilterSectionList = inOrder({
  price: true,
  instant: true,
  attendees: true,
  spaceTypes: true,
  features: true,
  indoors: true,
  outdoors: true,
  styles: true,
  cleaning: true,
  // Keywords stand above the sections.
  keywords: false,
})

export const ContextualFiltersExperimentSectionList = inOrder({
  price: true,
  instant: true,
  spaceTypes: true,
  features: true,
  attendees: true,
  indoors: true,
  outdoors: true,
  styles: true,
  cleaning: false,
  keywords: false,
})

/** Choices of these sections can also pick the cover photo of a listing. */
export const IMAGE_FILTER_SECTIONS: string[] = ['features', 'indoors', 'outdoors']

const ATTENDEES_FIRST_LAYER_MIN = '1'
const ATTENDEES_FIRST_LAYER_MAX = '10'
const ATTENDEES_SECOND_LAYER_MIN = '11'
const ATTENDEES_SECOND_LAYER_MAX = '25'
const ATTENDEES_THIRD_LAYER_MIN = '26'
const ATTENDEES_THIRD_LAYER_MAX = '50'
const ATTENDEES_FOURTH_LAYER_MIN = '51'
const ATTENDEES_FOURTH_LAYER_MAX = '100'
const ATTENDEES_FIFTH_LAYER_MIN = '101'
const ATTENDEES_FIFTH_LAYER_MAX = String(NO_ATTENDEE_LIMIT)

const range = (key: string, min: string, max: string, getLabel = () => `${min}-${max}`) => ({
  key,
  // A getter, so that a change of language applies at the next render.
  get label() {
    return getLabel()
  },
  value: `${min}-${max}`,
})

export const AttendeesVariants = [
  range('1', '0', '0', () => localized('filter.attendees.options.any_amount')),
  range('2', ATTENDEES_FIRST_LAYER_MIN, ATTENDEES_FIRST_LAYER_MAX),
  range('3', ATTENDEES_SECOND_LAYER_MIN, ATTENDEES_SECOND_LAYER_MAX),
  range('4', ATTENDEES_THIRD_LAYER_MIN, ATTENDEES_THIRD_LAYER_MAX),
  range('5', ATTENDEES_FOURTH_LAYER_MIN, ATTENDEES_FOURTH_LAYER_MAX),
  range(
    '6',
    ATTENDEES_FIFTH_LAYER_MIN,
    ATTENDEES_FIFTH_LAYER_MAX,
    () => `${localized('common.strings.over')} ${ATTENDEES_FOURTH_LAYER_MAX}`,
  ),
]
