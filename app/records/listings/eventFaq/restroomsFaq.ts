/*
 * Turns a host's answers about restrooms into one section of the listing's details, and builds the
 * options for the same questions. `restroomTranslationKeys` supplies the texts for both.
 */
import { testIDs } from 'app/components/testIDs/testIDs'
import type { TextKey } from 'app/i18n/textKeys'
import { ToiletIcon } from 'app/icons/namedIcons'
import { fieldOptions } from './eventFaqOptions'
import type { EventFaqRecord } from './eventFaqRecord'
import { blockTitle, FAQ, faqText, isAnswered, offeredItems } from './faqEntries'
import type { ListingCategoryRecord } from './listingCategory'

/** The fields that guests see before they send an inquiry: all of them. */
export const INQUIRY_RESTROOMS = ['standard_restrooms', 'ada_restrooms', 'nursing_rooms'] as const

/** Only standard restrooms have a quantity, which the tooltip explains. */
const restroomTranslationKeys = (tooltip = false): Record<string, TextKey> => ({
  standard_restrooms: `${FAQ}.restrooms.${tooltip ? 'amount.tooltip' : 'on_site.label'}`,
  ada_restrooms: `${FAQ}.restrooms.ada.label`,
  nursing_rooms: `${FAQ}.restrooms.nursing.label`,
})

/**
 * The three kinds share one entry, unlike furniture, where each has its own. Its lines follow the
 * order of `INQUIRY_RESTROOMS`, and a kind that is not in the record gets no line.
 */
export const restroomMutator = (details: EventFaqRecord): ListingCategoryRecord | undefined =>
  isAnswered(details, INQUIRY_RESTROOMS)
    ? {
        key: 'restrooms',
        Icon: ToiletIcon,
        title: blockTitle('restrooms'),
        testID: testIDs.screens.listing.restroomsContainer,
        content: [
          {
            subtitle: faqText('restrooms.facilities.title'),
            items: offeredItems(
              details,
              INQUIRY_RESTROOMS,
              restroomTranslationKeys(),
              restroomTranslationKeys(true),
            ),
          },
        ],
      }
    : undefined

export function getRestroomItems() {
  const { restrooms: ids } = testIDs.screens
  const keys = restroomTranslationKeys()
  // Two calls are needed because the last argument of `fieldOptions` applies to all options of a
  // call. The standard restrooms come first, as their title is the heading for the two options
  // after them, and they alone let the host enter a quantity.
  return [
    ...fieldOptions({ standard_restrooms: ids.restroomsOnSiteContainer }, keys, {
      title: faqText('restrooms.facilities.title'),
      tooltip: faqText('restrooms.amount.tooltip'),
    }),
    ...fieldOptions(
      {
        ada_restrooms: ids.adaAccessibleRestroomsContainer,
        nursing_rooms: ids.nursingParentRoomContainer,
      },
      keys,
      { hideQuantity: true },
    ),
  ]
}
