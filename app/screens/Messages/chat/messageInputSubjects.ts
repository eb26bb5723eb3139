import { createSubject } from 'app/basics/createSubject'

/** Each text takes the place of what stands in the conversation's field. Others may lie below it. */
export const MessageInputSubject$ = createSubject<{ channelId?: string; text: string }>()
