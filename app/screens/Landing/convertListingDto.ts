import { list, number, record, text, type Infer } from 'app/basics/schema'

const listingImage = record({
  _id: text(),
  description: text(),
  tags: list(text()),
  url: text(),
  urlSmall: text(),
  urlLarge: text(),
  ownerId: text(),
  parentId: text(),
  sort_order: number(),
  external_id: text(),
  date_modified: text(),
  date_created: text(),
})

const listing = record(
  {
    city: text(''),
    state: text(''),
    country: text(''),
    title: text(''),
    images: list(listingImage, []),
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
