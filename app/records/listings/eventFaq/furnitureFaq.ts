/*
 * Turns a host's answers about tables, chairs and soft seating into one section of the listing's
 * details, and builds the options for the same three questions. Both sides walk the same kinds and
 * get their keys from `furnitureTranslationKeys`, which makes a separate map for labels, titles
 * and tooltips.
 */
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { TableIcon } from 'app/icons/namedIcons'
import { fieldOptions } from './eventFaqOptions'
import type { EventFaqRecord } from './eventFaqRecord'
import { blockTitle, FAQ, isAnswered, offeredItems, optionText } from './faqEntries'
import type { ListingCategoryRecord } from './listingCategory'

/** The fields that guests see before they send an inquiry: all of them. */
export const INQUIRY_FURNITURE = ['tables', 'chairs', 'soft_seating'] as const

/**
 * Builds the keys from the kind and the part: `'tooltip'` gives `tables` the key ending in
 * `.furniture.tables.tooltip`. A new kind therefore needs a text for all three parts.
 */
const furnitureTranslationKeys = (
  part: 'label' | 'title' | 'tooltip' = 'label',
): Record<string, TextKey> =>
  Object.fromEntries(
    INQUIRY_FURNITURE.map((kind) => [kind, `${FAQ}.furniture.${kind}.${part}` as const]),
  )

export function furnitureMutator(details: EventFaqRecord): ListingCategoryRecord | undefined {
  if (!isAnswered(details, INQUIRY_FURNITURE)) return undefined
  const labels = furnitureTranslationKeys()
  const tooltips = furnitureTranslationKeys('tooltip')
  // Each kind that is present becomes an entry with its own subtitle and a single line: `{ chairs:
  // { quantity: 40 } }` gives one entry, whose line has the quantity 40.
  return {
    key: 'furniture',
    Icon: TableIcon,
    title: blockTitle('furniture'),
    showDivider: true,
    testID: testIDs.screens.listing.furnitureContainer,
    content: INQUIRY_FURNITURE.filter((kind) => details[kind]).map((kind) => ({
      subtitle: optionText(furnitureTranslationKeys('title'), kind),
      items: offeredItems(details, [kind], labels, tooltips),
    })),
  }
}

export function getFurnitureItems() {
  const { furniture: ids } = testIDs.screens
  const titles = furnitureTranslationKeys('title')
  const tooltips = furnitureTranslationKeys('tooltip')
  // All three kinds are counted, so none hides its quantity, and each gets a heading of its own.
  return fieldOptions(
    {
      tables: ids.tablesContainer,
      chairs: ids.chairsContainer,
      soft_seating: ids.softSeatingContainer,
    },
    furnitureTranslationKeys(),
  ).map((option) => ({
    ...option,
    title: localized(titles[option.value]),
    tooltip: localized(tooltips[option.value]),
  }))
}
