/*
 * Picks the photo that a card opens with and reports which filter led to it. The selected filter
 * is tried before the others.
 */
import { record, array, object, string } from 'app/basics/schema'
import { NO_IMAGE_FILTER } from 'app/records/search/searchFilter'
import type { SearchHit } from 'app/records/search/searchSlice'

const noCover = { index: 0, filter: NO_IMAGE_FILTER }

const coversByFilter = record(string(), {})
const photos = array(object({ external_id: string() }), [])

/** The picture that a listing's card shows first: the one that shows what the guest looks for. */
export function coverImageIndex(
  filters: string[],
  selected: string,
  { cover_images, images }: Pick<SearchHit, 'cover_images' | 'images'>,
) {
  if (selected === NO_IMAGE_FILTER) return noCover
  const covers = coversByFilter(cover_images)
  // The first name with a cover wins, even if its photo then turns out to be missing from
  // `images`; no further filter is tried in that case.
  const filter = [selected, ...filters].find((name) => covers[name])
  if (!filter) return noCover
  const index = photos(images).findIndex(({ external_id }) => external_id === covers[filter])
  return index < 0 ? noCover : { index, filter }
}
