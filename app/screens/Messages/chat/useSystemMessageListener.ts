import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { useDispatch } from 'react-redux'
import type { ChatChannel, ChatMessage } from 'app/platform/chat/chatService'
import { getActiveBookingRequest } from 'app/records/bookings/bookingsSlice'

const getLastChangeTime = (messages: ChatMessage[]) =>
  messages.findLast(({ type }) => type === 'system')?.created_at ?? ''

/** Refetches the booking when a system message arrives, which means that it has changed. */
export function useSystemMessageListener(channel: ChatChannel | null, bookingId: string) {
  const dispatch = useDispatch()
  /** The time of the latest system message that the loaded booking already includes. */
  const lastKnown = useRef<string>(undefined)
  useFocusEffect(
    useCallback(() => {
      if (!channel) return
      function refetchAfterChange(messages: ChatMessage[]) {
        const last = getLastChangeTime(messages)
        if (lastKnown.current !== undefined && last <= lastKnown.current) return
        // On the first call the booking is up to date: the conversation has fetched it when it opened.
        if (lastKnown.current !== undefined) dispatch(getActiveBookingRequest({ bookingId }))
        lastKnown.current = last
      }
      // Messages may have arrived while another screen covered the conversation, and nothing listened.
      refetchAfterChange(channel.messages)
      return channel.listen(refetchAfterChange)
    }, [dispatch, channel, bookingId]),
  )
}
