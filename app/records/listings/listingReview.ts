/*
 * Parses one review of a space for `getListingReviewsApi`. Only `_id` is required, so views must
 * cope with a missing guest, rating or text.
 */
import { boolean, required, number, object, string, type Infer } from 'app/basics/schema'

export const listingReview = object({
  _id: required(string()),
  guest: object({
    avatar_id: string(),
    name: object({ first: string(), last: string() }),
    profession: string(),
  }),
  stars: number(),
  would_you_book_again: boolean(),
  review_text: string(),
  date_modified: string(),
})

/** A guest's public review of a space. */
export type ListingReview = Infer<typeof listingReview>
