import { segmentClient } from './segmentClient'
import { trackButtonClicked } from './trackButtonClicked'

const origin = 'Ideas Photo Detail'

export const TrackIdeasCarousel = (imageID: string) =>
  segmentClient.track('carousel viewed', { imageID })

/** The ids of the chosen places and tags; a list without any is left out. */
export type IdeasFilterIds = { metros?: string[]; tags?: string[] }

type FilterUpdate = {
  oldFilters: IdeasFilterIds
  newFilters: IdeasFilterIds
  imageIds: string[]
  oldSort: string
  newSort: string
}

const isEmpty = ({ metros, tags }: IdeasFilterIds) => !metros && !tags
const sortLabel = (sort: string) => (sort === 'recommended' ? 'Recommended' : 'Recently Added')

/** The `ids` that `list` does not contain; undefined if there are none. */
function missingFrom(list: string[] = [], ids: string[] = []) {
  const missing = ids.filter((id) => !list.includes(id))
  return missing.length ? missing : undefined
}

const getAddedFilters = (from: IdeasFilterIds, to: IdeasFilterIds, sort?: string) => {
  // Replacing one place by another doesn't count as a change.
  const metros = from.metros ? undefined : to.metros
  const tags = missingFrom(from.tags, to.tags)
  return { ...(metros && { metros }), ...(tags && { tags }), ...(sort && { sort_by: [sort] }) }
}

export function TrackIdeasFilterUpdate({
  oldFilters,
  newFilters,
  imageIds,
  oldSort,
  newSort,
}: FilterUpdate) {
  const isSorted = oldSort !== newSort
  if (isEmpty(oldFilters) && isEmpty(newFilters) && !isSorted) return
  segmentClient.track('filter updated', {
    filters_added: getAddedFilters(oldFilters, newFilters, isSorted ? sortLabel(newSort) : ''),
    filters_removed: getAddedFilters(newFilters, oldFilters, isSorted ? sortLabel(oldSort) : ''),
    imageIDs: imageIds,
  })
}

/** The user has tapped to save a photo, which isn't possible yet: the event measures the demand. */
export const TrackPaintedDoorTest = (imageID: string) =>
  segmentClient.track('painted door test', { test: 'ideas save', origin, imageID })

export const TrackIdeasListingPress = ({
  imageId,
  listingId,
}: {
  imageId: string
  listingId?: string
}) => segmentClient.track('viewed product', { imageID: imageId, origin, listingID: listingId })

export const TrackSimilarListingTap = ({
  order,
  listingId,
}: {
  order: number
  listingId: string
}) =>
  segmentClient.track('viewed product recommendation', {
    order_in_carousel: order,
    recommended_from: listingId,
    source: 'Ideas recommended listings',
  })

export const TrackIdeasUploadWelcomeScreen = (hasBookings: boolean) =>
  segmentClient.screen('Ideas Upload Welcome', {
    referrer_screen: 'Ideas Featured Screen',
    referrer_tap_source: 'ideas featured screen plus icon',
    version: hasBookings ? 'bookings' : 'no bookings',
  })

export const TrackIdeasShareButtonClicked = () =>
  trackButtonClicked({ buttonName: 'ideas image share', buttonLocation: origin })
