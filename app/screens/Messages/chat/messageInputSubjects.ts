import { createSubject } from 'app/services/state/createSubject'

/** Each text takes the place of what stands in the open conversation's field. */
export const MessageInputSubject$ = createSubject<string>()

export const MessageInputAreaWarningSubject$ = createSubject<{ action: 'show' | 'hide' }>()
