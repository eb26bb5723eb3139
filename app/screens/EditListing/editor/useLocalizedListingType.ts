/*
 * Names the active listing's type in the app's language and follows the store when it changes. A
 * type outside the table gives `undefined`.
 */
import { localized } from 'app/i18n/localized'
import { selectActiveListingType } from 'app/records/listings/listingSelectors'
import { UseType } from 'app/records/listings/useTypes'
import { useAppSelector } from 'app/session/useAppSelector'

/**
 * The values end a text key: `UseType.Event` leads to `listing_type.events`.
 */
const names: Partial<Record<string, string>> = {
  [UseType.Meeting]: 'meeting',
  [UseType.Production]: 'production',
  [UseType.Event]: 'events',
}

/** What the open listing is for, or nothing. */
export function useLocalizedListingType() {
  const name = names[useAppSelector(selectActiveListingType)]
  return name && localized(`screens.edit_listing.subtitle.listing_type.${name}`)
}
