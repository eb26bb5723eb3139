import { imageFields } from 'app/services/listings/convertListingItemProps'
import { dictionary, list, needed, record, text, type Shape } from 'app/services/values/shape'
import type { SearchHit } from './searchSlice'

/** A listing of an answer. What its card draws is brought into shape with the card. */
export const searchHit: Shape<SearchHit | undefined> = record({
  _id: needed(text()),
  images: list(record(imageFields), []),
  neighborhood: text(),
  city: text(),
  state: text(),
  cover_images: dictionary(text()),
})
