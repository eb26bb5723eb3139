import { flag, needed, number, record, text, type Shaped } from 'app/basics/shape'

export const listingReview = record({
  _id: needed(text()),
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
export type ListingReview = Shaped<typeof listingReview>
