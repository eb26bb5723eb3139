import { createSubject } from 'app/basics/createSubject'

/** Emits when a review was sent or skipped: tells its screen where to continue in the list of pending reviews. */
export const ReviewDoneSubject$ = createSubject<{
  askedBy: string
  goTo: 'next' | 'first' | 'end'
}>()
