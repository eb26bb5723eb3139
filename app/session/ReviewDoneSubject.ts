import { createSubject } from 'app/basics/createSubject'

/** Tells the screen that has sent or put off a review where to go on in the list of those still owed. */
export const ReviewDoneSubject$ = createSubject<{
  askedBy: string
  leadTo: 'next' | 'first' | 'end'
}>()
