import type { Listing } from '../seed/listings'

/** A listing as bookings and reviews hold it. */
export const listingSummary = ({ id, title, metro, pictures }: Listing) => ({
  _id: id,
  title,
  city: metro.city,
  state: metro.title.split(', ')[1] ?? '',
  country: metro.country,
  images: pictures.map((picture, sort_order) => ({
    _id: picture,
    external_id: picture,
    sort_order,
  })),
})
