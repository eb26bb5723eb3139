import { localizedValue, textsUnder } from 'app/i18n/localized'
import { CleanerIcon, MaskIcon, PhysicalDistanceIcon, SignageIcon } from 'app/icons/namedIcons'
import type { ListingDetails } from 'app/records/listings/listingDetails'

const text = textsUnder('screens.listing')

/** In the order in which they are shown. */
const kinds = [
  { list: 'cleaning_measures', name: 'cleaning', Icon: CleanerIcon },
  { list: 'protective_gear', name: 'protective_gear', Icon: MaskIcon },
  { list: 'physical_distance', name: 'physical_distance', Icon: PhysicalDistanceIcon },
  { list: 'signage', name: 'signage', Icon: SignageIcon },
] as const

/** The default for spaces whose host has listed no measures. */
const defaultCleaning = () => ({
  Icon: CleanerIcon,
  title: text('cleaning.title'),
  subtitle: text('covid_cleaning_regular.header'),
  data: ([1, 2, 3, 4] as const).map((line) => text(`covid_cleaning_regular.body${line}`)),
})

export type CleaningCategory = ReturnType<typeof defaultCleaning>

/** An empty list counts as an answer, too: the host was asked and has selected nothing. */
export function createCleaningCategories({
  cleaning_info,
}: Pick<ListingDetails, 'cleaning_info'>): CleaningCategory[] {
  const categories = kinds.flatMap(({ list, name, Icon }) => {
    const measures = cleaning_info?.[list]
    if (!measures) return []
    return {
      Icon,
      title: text(`${name}.title`),
      subtitle: text(`${name}.subtitle`),
      data: measures.map((measure) => localizedValue('screens.listing.cleaning_types', measure)),
    }
  })
  return categories.length ? categories : [defaultCleaning()]
}
