/*
 * Builds the two-level catalogue of add-on categories for a locale and looks up the display name
 * of a single entry. One table holds the English names; `categoriesIn` translates them and derives
 * the subcategory ids from the untranslated text. `nameOfCategory` searches a catalogue that is
 * built once for en-US when the module loads, so its answers don't depend on a user's language.
 */
import { AddOnCategory } from 'app/basics/enumerations'
import { createTranslator } from './translations'

/**
 * The first name in a row is the category's own, the rest are its subcategories. Rewording a
 * subcategory also changes its id, and offers that refer to the old id then lose their display
 * name.
 */
const named: Record<AddOnCategory, [name: string, ...kinds: string[]]> = {
  [AddOnCategory.FOOD_DRINKS]: [
    'Food and drinks',
    'Catering',
    'Coffee and tea',
    'Bar service',
    'Snacks',
  ],
  [AddOnCategory.STAFFING]: ['Staffing', 'Event manager', 'Assistant', 'Security', 'Bartender'],
  [AddOnCategory.PARTY_ADDONS]: ['Party add-ons', 'Decoration', 'Games', 'Photo booth'],
  [AddOnCategory.FURNITURE]: ['Furniture', 'Chairs', 'Tables', 'Lounge set'],
  [AddOnCategory.TABLE_SETTINGS]: ['Table settings', 'Linen', 'Glasses', 'Plates and cutlery'],
  [AddOnCategory.AV_EQUIPMENT]: ['AV equipment', 'Projector', 'Sound system', 'Screen'],
  [AddOnCategory.PRODUCTION_EQUIPMENT]: ['Production equipment', 'Lighting', 'Backdrops', 'Grip'],
  [AddOnCategory.OFFICE_SUPPLIES]: ['Office supplies', 'Whiteboard', 'Workshop kit'],
  [AddOnCategory.EXTRA_SPACE]: ['Extra space', 'Room', 'Terrace'],
  [AddOnCategory.PARKING]: ['Parking', 'Car', 'Van or truck'],
  [AddOnCategory.DROP_OFFS_DELIVERIES]: ['Drop-offs and deliveries', 'Early delivery', 'Storage'],
  [AddOnCategory.EXPERIENCES]: ['Experiences', 'Class', 'Tasting', 'Performance'],
  [AddOnCategory.OTHER]: ['Other', 'Other'],
}

/**
 * Each run of other characters becomes one underscore, so 'Coffee and tea' gives coffee_and_tea.
 */
const toId = (name: string) => name.toLowerCase().replace(/\W+/g, '_')

/** The categories of add-ons, with their subcategories. */
export function categoriesIn(locale: string) {
  const translate = createTranslator(locale)
  return {
    categories: Object.entries(named).map(([id, [name]]) => ({ id, name: translate(name) })),
    subcategories: Object.fromEntries(
      Object.entries(named).map(([id, [, ...kinds]]) => [
        id,
        kinds.map((name) => ({ id: toId(name), name: translate(name) })),
      ]),
    ),
  }
}

const addonCategories = categoriesIn('en-US')

/** The name of a category, or of its subcategory `kind`. */
export function nameOfCategory(category: string, kind?: string) {
  const { categories, subcategories } = addonCategories
  const names = kind === undefined ? categories : subcategories[category]
  // A category without subcategories in the table, or an id that isn't found, gives undefined
  // instead of an error.
  return names?.find(({ id }) => id === (kind ?? category))?.name
}
