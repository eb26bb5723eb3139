import { NO_IMAGE_FILTER } from './searchFilter'
import type { SearchHit } from './searchSlice'

const noCover = { index: 0, filter: NO_IMAGE_FILTER }

/** The picture that a listing's card shows first: the one that shows what the guest looks for. */
export function coverImageIndex(
  filters: string[],
  selected: string,
  { cover_images, images }: Pick<SearchHit, 'cover_images' | 'images'>,
) {
  if (selected === NO_IMAGE_FILTER) return noCover
  const filter = [selected, ...filters].find((name) => cover_images?.[name])
  if (!filter) return noCover
  const index = (images ?? []).findIndex(
    ({ external_id }) => external_id === cover_images?.[filter],
  )
  return index < 0 ? noCover : { index, filter }
}
