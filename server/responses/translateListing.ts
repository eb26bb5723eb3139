/*
 * Translates a finished listing record into the requested locale, on a copy. Every string is tried
 * paragraph by paragraph, and amenities are then handled separately.
 */
import type { editedListing } from '../editedListing'
import { isCommonAmenity } from '../seed/amenities'
import { createTranslator } from '../seed/translations'

type ListingRecord = ReturnType<typeof editedListing>

/** Some titles end with the neighbourhood. */
const PLACED_TITLE = /^(.+) in (?:the )?(.+)$/

/** Translates the host's texts. They stay as they are without a locale or a translation. */
export function translateListing(record: ListingRecord, locale?: string): ListingRecord {
  if (!locale) return record
  const translate = createTranslator(locale)
  function translateText(text: string) {
    const [, title = '', place = ''] = PLACED_TITLE.exec(text) ?? []
    return translate(text) === text && translate(title) !== title
      ? `${translate(title)} (${place})`
      : translate(text)
  }
  // The reviver visits nested values too. Paragraphs are looked up one by one because descriptions
  // join separate texts with a blank line.
  const translated = JSON.parse(JSON.stringify(record), (_key, value: unknown) =>
    typeof value === 'string' ? value.split('\n\n').map(translateText).join('\n\n') : value,
  ) as ListingRecord
  // Starts again from the untranslated amenities, so that common ones keep their original names.
  return {
    ...translated,
    amenities: record.amenities.map((amenity) =>
      isCommonAmenity(amenity.name) ? amenity : { ...amenity, name: translate(amenity.name) },
    ),
  }
}
