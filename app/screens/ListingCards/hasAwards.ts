/*
 * Works out whether a listing won in the latest award year, the text for its category, and which
 * badge icon fits a country and year. Years are strings throughout: they serve as keys of the
 * award record and of the icon table, so the year that hasAwards returns can be used directly in
 * getAwardsIcon.
 */
import { localized } from 'app/i18n/localized'
import type { TextUnder } from 'app/i18n/textKeys'
import {
  Awards2023Icon,
  Awards2023IconFR,
  Awards2024Icon,
  Awards2024IconFR,
  Awards2025Icon,
  Awards2025IconFR,
} from 'app/icons/namedIcons'

/** A listing's awards: a flag for each year won, and what the award was for. */
export type AwardsRecord = {
  2025?: boolean
  /** "category", or "metro" for a city's award. */
  type?: string
  category?: string
  /** Picks the badge's language. */
  countryCode?: string
  /** The badge is shown but can't be pressed. */
  disabled?: boolean
}

/**
 * A new year also needs a flag in AwardsRecord and an entry in awardsIconsByYear.
 */
const LAST_AWARDS_YEAR = '2025'

const awardsIconsByYear: Record<
  string,
  { french: typeof Awards2025Icon; other: typeof Awards2025Icon } | undefined
> = {
  2023: { french: Awards2023IconFR, other: Awards2023Icon },
  2024: { french: Awards2024IconFR, other: Awards2024Icon },
  2025: { french: Awards2025IconFR, other: Awards2025Icon },
}

/**
 * The keys must match the category in the award data exactly, including capitals and spaces.
 */
const awardCategoryKeys: Partial<Record<string, TextUnder<'screens.listing.awards.categories'>>> = {
  Podcast: 'podcast',
  Architectural: 'architecture',
  'Outdoor Event': 'outdoor',
  'Birthday Party': 'birthday',
  'DIY Wedding': 'diy_wedding',
  Photoshoot: 'photoshoot',
  'Team Offsite': 'offsite',
  Global: 'global',
  'Dinner Party': 'dinner_party',
  'Baby Shower': 'baby_shower',
}

/**
 * Gives null for an award that isn't for a category, and undefined for a category without an entry
 * above.
 */
function getCategoryLabel({ type, category = '' }: AwardsRecord) {
  if (type !== 'category') return null
  const key = awardCategoryKeys[category]
  return key && localized(`screens.listing.awards.categories.${key}`)
}

/**
 * Only a missing or empty record gives false. Any other record gives an object, even without a
 * win: `{ countryCode: 'FR' }` returns one with `hasAward: false`. Callers must therefore read
 * `hasAward` and not just test the result.
 */
export function hasAwards(awards: AwardsRecord = {}) {
  if (Object.keys(awards).length === 0) return false
  return {
    hasAward: awards[LAST_AWARDS_YEAR] ?? false,
    lastWinningYear: LAST_AWARDS_YEAR,
    category: getCategoryLabel(awards),
    type: awards.type,
  }
}

/**
 * Only 'FR' in upper case gets the French badge. A year without icons gives undefined.
 */
export function getAwardsIcon(country: string | null | undefined, year: string) {
  const badge = awardsIconsByYear[year]
  return country === 'FR' ? badge?.french : badge?.other
}
