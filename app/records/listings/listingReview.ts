import { flag, required, number, record, text, type Infer } from 'app/basics/schema'

export const listingReview = record({
  _id: required(text()),
  guest: record({
    avatar_id: text(),
    name: record({ first: text(), last: text() }),
    profession: text(),
  }),
  stars: number(),
  would_you_book_again: flag(),
  review_text: text(),
  date_modified: text(),
})

/** A guest's public review of a space. */
export type ListingReview = Infer<typeof listingReview>
