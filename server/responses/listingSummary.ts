import type { Listing } from '../seed/listings'
import { stateOf } from '../seed/metros'

/** A listing as part of a booking or a review. */
export const listingSummary = ({ id, title, metro, pictures }: Listing) => ({
  _id: id,
  title,
  city: metro.city,
  state: stateOf(metro),
  country: metro.country,
  images: pictures.map((picture, sort_order) => ({
    _id: picture,
    external_id: picture,
    sort_order,
  })),
})
