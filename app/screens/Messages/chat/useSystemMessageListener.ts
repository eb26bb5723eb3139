import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { useDispatch } from 'react-redux'
import type { ChatChannel, ChatMessage } from 'app/platform/chat/chatService'
import { getActiveBookingRequest } from 'app/records/bookings/bookingsSlice'

const findLastNews = (messages: ChatMessage[]) =>
  messages.findLast(({ type }) => type === 'system')?.created_at ?? ''

/** The system writes when something about the booking has changed, which is then loaded anew. */
export function useSystemMessageListener(channel: ChatChannel | null, bookingId: string) {
  const dispatch = useDispatch()
  /** When the latest news came that the shown booking knows of. */
  const known = useRef<string>(undefined)
  useFocusEffect(
    useCallback(() => {
      if (!channel) return
      function follow(messages: ChatMessage[]) {
        const last = findLastNews(messages)
        if (known.current !== undefined && last <= known.current) return
        // The booking was read when the conversation opened.
        if (known.current !== undefined) dispatch(getActiveBookingRequest({ bookingId }))
        known.current = last
      }
      // Nobody listened while another screen lay above the conversation.
      follow(channel.messages)
      return channel.listen(follow)
    }, [dispatch, channel, bookingId]),
  )
}
