/*
 * Translates a use type by way of a table of text keys. A type outside the table gives
 * `undefined`, and `ScreenTitleSection` then shows no subtitle.
 */
import { localized } from 'app/i18n/localized'
import type { TextUnder } from 'app/i18n/textKeys'
import { UseType } from 'app/records/listings/useTypes'

const names: Partial<Record<string, TextUnder<'screens.edit_listing.subtitle.listing_type'>>> = {
  [UseType.Meeting]: 'meeting',
  [UseType.Production]: 'production',
  [UseType.Event]: 'events',
}

/** The name of a use type in the app's language. */
export function getListingTypeName(useType = '') {
  const name = names[useType]
  return name && localized(`screens.edit_listing.subtitle.listing_type.${name}`)
}
