import { localized } from 'app/i18n/localized'
import { UseType } from 'app/records/listings/useTypes'

const names: Partial<Record<string, string>> = {
  [UseType.Meeting]: 'meeting',
  [UseType.Production]: 'production',
  [UseType.Event]: 'events',
}

/** What a listing is for, or nothing. */
export function getListingTypeName(useType = '') {
  const name = names[useType]
  return name && localized(`screens.edit_listing.subtitle.listing_type.${name}`)
}
