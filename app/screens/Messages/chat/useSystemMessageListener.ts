import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useDispatch } from 'react-redux'
import type { ChatChannel } from 'app/platform/chat/chatService'
import { getActiveBookingRequest } from 'app/records/bookings/bookingsSlice'

/** The system writes when something about the booking has changed, which is then loaded anew. */
export function useSystemMessageListener(channel: ChatChannel | null, bookingId: string) {
  const dispatch = useDispatch()
  useFocusEffect(
    useCallback(
      () =>
        channel?.listen((messages) => {
          if (messages.some(({ type }) => type === 'system')) {
            dispatch(getActiveBookingRequest({ bookingId }))
          }
        }),
      [dispatch, channel, bookingId],
    ),
  )
}
