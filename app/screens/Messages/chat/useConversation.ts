import { useEffect, useRef, useState } from 'react'
import { v4 as uuid } from 'uuid'
import { reportFailure } from 'app/analytics/reportFailure'
import type { ChatAttachment, ChatMessage } from 'app/platform/chat/chatService'
import type { BookingBundle } from 'app/screens/Bookings/bookingBundle'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { useStreamClient } from './StreamClientProvider'

export type ConversationMessage = ChatMessage & { status?: 'sending' | 'failed' }

type Messages = ConversationMessage[]

/** A message that is there already keeps its place; a deleted one leaves. */
export const addMessages = (messages: Messages, more: Messages): Messages =>
  [...new Map([...messages, ...more].map((message) => [message.id, message])).values()].filter(
    ({ type }) => type !== 'deleted',
  )

/** What was written in the open chat, oldest first, with what is being sent. */
export function useConversation(activeBooking: BookingBundle | null) {
  const { channel, sendMessage } = useStreamClient()
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const [messages, setMessages] = useState<Messages>([])
  /** The message before which nothing is left to load, or is loading already. */
  const loadedBefore = useRef('')

  useEffect(() => {
    if (!channel) return
    const receive = (more: Messages) => setMessages((known) => addMessages(known, more))
    receive(channel.messages)
    return channel.listen(receive)
  }, [channel])

  async function loadOlder() {
    const [oldest] = messages
    if (!channel || !oldest || loadedBefore.current === oldest.id) return
    loadedBefore.current = oldest.id
    try {
      const older = await channel.loadBefore(oldest.id)
      setMessages((known) => addMessages(older, known))
    } catch (error) {
      // Scrolling on tries again.
      loadedBefore.current = ''
      reportFailure('Stream.loadOlderMessages', error)
    }
  }

  async function send(text: string, attachments: ChatAttachment[]) {
    const message: ConversationMessage = {
      id: uuid(),
      text,
      type: 'regular',
      created_at: new Date().toISOString(),
      user: { id: ssoId },
      attachments,
      status: 'sending',
    }
    const put = (changed: ConversationMessage) =>
      setMessages((known) => addMessages(known, [changed]))
    put(message)
    try {
      const sent = await sendMessage({ id: message.id, text, attachments }, activeBooking)
      if (!sent) throw new Error('There is no open channel')
      // The service may have added a preview of a page that the text names.
      put({ ...message, ...sent, status: undefined })
    } catch (error) {
      reportFailure('Stream.sendMessage', error)
      put({ ...message, status: 'failed' })
    }
  }

  return { messages, loadOlder, send, ssoId }
}
