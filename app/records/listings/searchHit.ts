import { required, object, string, type Schema } from 'app/basics/schema'
import type { SearchHit } from 'app/records/search/searchSlice'

/** A listing in a response. Its photos, and what its card shows, are parsed only when they are needed. */
export const searchHit: Schema<SearchHit | undefined> = object({
  _id: required(string()),
  neighborhood: string(),
  city: string(),
  state: string(),
})
