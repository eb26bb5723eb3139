import { needed, record, text, type Shape } from 'app/basics/shape'
import type { SearchHit } from 'app/records/search/searchSlice'

/** A listing of an answer. Its photos, and what its card draws, are brought into shape when they are needed. */
export const searchHit: Shape<SearchHit | undefined> = record({
  _id: needed(text()),
  neighborhood: text(),
  city: text(),
  state: text(),
})
