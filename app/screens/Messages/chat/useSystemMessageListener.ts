import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { ChatChannel, ChatMessage } from 'app/platform/chat/chatService'
import { getActiveBookingRequest } from 'app/records/bookings/bookingsSlice'

const getLastChangeTime = (messages: ChatMessage[]) =>
  messages.findLast(({ type }) => type === 'system')?.created_at ?? ''

/** Refetches the booking when a system message arrives, which means that it has changed. */
export function useSystemMessageListener(channel: ChatChannel | null, bookingId: string) {
  const dispatch = useDispatch()
  const [openedAt] = useState(() => new Date().toISOString())
  /** The time of the latest system message that the loaded booking already includes. */
  const lastKnown = useRef<string>(undefined)
  useFocusEffect(
    useCallback(() => {
      if (!channel) return
      function refetchAfterChange(messages: ChatMessage[]) {
        const last = getLastChangeTime(messages)
        // On the first call the booking is as old as the conversation, which fetched it when it opened.
        if (last > (lastKnown.current ?? openedAt)) dispatch(getActiveBookingRequest({ bookingId }))
        lastKnown.current = last
      }
      // Messages may have arrived while another screen covered the conversation, and nothing listened.
      refetchAfterChange(channel.messages)
      return channel.listen(refetchAfterChange)
    }, [dispatch, channel, bookingId, openedAt]),
  )
}
