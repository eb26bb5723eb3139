import { createSubject } from 'app/basics/createSubject'

/** Replaces the text in the field of this channel's chat. Other chats may be mounted below it. */
export const MessageInputSubject$ = createSubject<{ channelId?: string; text: string }>()
