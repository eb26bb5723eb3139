/*
 * Converts the listing record inside a booking or review to the app's field names. A missing
 * record gives empty texts and no images, so screens need no null checks for these fields.
 */
import type { Optional } from './convertListingItemProps'

type ImageRecord = Optional<{
  _id: string
  description: string
  tags: string[]
  url: string
  urlSmall: string
  urlLarge: string
  ownerId: string
  parentId: string
  sort_order: number
  external_id: string
  date_modified: string
  date_created: string
}>

export type ListingDto = Optional<{
  city: string
  state: string
  country: string
  title: string
  images: ImageRecord[]
}>

/**
 * Only renames: unlike the listing's own texts, a missing field gets no default here.
 */
const convertImage = (image: ImageRecord) => ({
  description: image.description,
  tags: image.tags,
  _id: image._id,
  urlSmall: image.urlSmall,
  ownerId: image.ownerId,
  sortOrder: image.sort_order,
  externalId: image.external_id,
  url: image.url,
  dateModified: image.date_modified,
  dateCreated: image.date_created,
  parentId: image.parentId,
  urlLarge: image.urlLarge,
})

/** The listing inside a booking or a review. */
export function convertListingDto(record?: ListingDto | null) {
  const images = record?.images ?? []
  // An image without a sort_order is no match for 0, and the first of several matches wins. The
  // images themselves keep the order of the record.
  const cover = images.find(({ sort_order }) => sort_order === 0)
  return {
    city: record?.city ?? '',
    state: record?.state ?? '',
    country: record?.country ?? '',
    title: record?.title ?? '',
    coverImageId: cover?._id || images[0]?.external_id || '',
    images: images.map(convertImage),
  }
}

export type ListingSummaryModel = ReturnType<typeof convertListingDto>
