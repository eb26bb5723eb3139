import { useEffect, useState } from 'react'
import { v4 as uuid } from 'uuid'
import { reportFailure } from 'app/analytics/reportFailure'
import type { ChatMessage } from 'app/platform/chat/chatService'
import type { BookingBundle } from 'app/screens/Bookings/bookingBundle'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { useStreamClient } from './StreamClientProvider'

export type ConversationMessage = ChatMessage & { status?: 'sending' | 'failed' }

type Messages = ConversationMessage[]

/** A message that is there already keeps its place. */
export const addMessages = (messages: Messages, more: Messages): Messages => [
  ...new Map([...messages, ...more].map((message) => [message.id, message])).values(),
]

/** What was written in the open chat, oldest first, with what is being sent. */
export function useConversation(activeBooking: BookingBundle | null) {
  const { channel, sendMessage } = useStreamClient()
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const [messages, setMessages] = useState<Messages>([])

  useEffect(() => {
    if (!channel) return
    const receive = (more: Messages) => setMessages((known) => addMessages(known, more))
    receive(channel.messages)
    return channel.listen(receive)
  }, [channel])

  async function send(text: string) {
    const message: ConversationMessage = {
      id: uuid(),
      text,
      type: 'regular',
      created_at: new Date().toISOString(),
      user: { id: ssoId },
      status: 'sending',
    }
    const put = (status?: ConversationMessage['status']) =>
      setMessages((known) => addMessages(known, [{ ...message, status }]))
    put('sending')
    try {
      await sendMessage({ id: message.id, text }, activeBooking)
      put()
    } catch (error) {
      reportFailure('Stream.sendMessage', error)
      put('failed')
    }
  }

  return { messages, send, ssoId }
}
