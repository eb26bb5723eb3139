import type { editedListing } from '../editedListing'
import { isCommonAmenity } from '../seed/amenities'
import { speak } from '../seed/translations'

type Record = ReturnType<typeof editedListing>

/** Some titles name the part of the city as well. */
const PLACED_TITLE = /^(.+) in (?:the )?(.+)$/

/** The words of a host in the language of a guest. Without one, and for what is unknown, they stay. */
export function translateListing(record: Record, locale?: string): Record {
  if (!locale) return record
  const say = speak(locale)
  function translate(text: string) {
    const [, title = '', place = ''] = PLACED_TITLE.exec(text) ?? []
    return say(text) === text && say(title) !== title ? `${say(title)} (${place})` : say(text)
  }
  const translated = JSON.parse(JSON.stringify(record), (_key, value: unknown) =>
    typeof value === 'string' ? value.split('\n\n').map(translate).join('\n\n') : value,
  ) as Record
  return {
    ...translated,
    amenities: record.amenities.map((amenity) =>
      isCommonAmenity(amenity.name) ? amenity : { ...amenity, name: say(amenity.name) },
    ),
  }
}
