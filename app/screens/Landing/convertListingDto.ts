/*
 * Parses unknown data with a schema, then renames the image fields to camel case and picks a cover
 * id. Text fields and the image list have defaults for when they are absent.
 */
import { array, number, object, string, type Infer } from 'app/basics/schema'

const listingImage = object({
  _id: string(),
  description: string(),
  tags: array(string()),
  url: string(),
  urlSmall: string(),
  urlLarge: string(),
  ownerId: string(),
  parentId: string(),
  sort_order: number(),
  external_id: string(),
  date_modified: string(),
  date_created: string(),
})

const listing = object(
  {
    city: string(''),
    state: string(''),
    country: string(''),
    title: string(''),
    images: array(listingImage, []),
  },
  {},
)

const convertImage = (image: Infer<typeof listingImage>) => ({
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
export function convertListingDto(data: unknown) {
  const { city, state, country, title, images } = listing(data)
  // The order in the array doesn't matter for this search. If the image found has no `_id`, the
  // first image's `external_id` is used, a different field: `[{ external_id: 'a' }, { sort_order:
  // 0 }]` gives 'a'.
  const cover = images.find(({ sort_order }) => sort_order === 0)
  return {
    city,
    state,
    country,
    title,
    coverImageId: cover?._id || images[0]?.external_id || '',
    images: images.map(convertImage),
  }
}
