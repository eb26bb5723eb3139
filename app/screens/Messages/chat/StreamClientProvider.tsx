import { useIsFocused } from '@react-navigation/native'
import { createContext, useContext, useEffect, useState, type PropsWithChildren } from 'react'
import { useDispatch } from 'react-redux'
import { reportFailure } from 'app/analytics/reportFailure'
import { openChannel, type ChatChannel, type OutgoingMessage } from 'app/platform/chat/chatService'
import { addOSTrigger, InAppTriggers } from 'app/screens/Account/push'
import { type BookingBundle, getBookingChannelId } from 'app/screens/Bookings/bookingBundle'
import { combinePostMessageData } from 'app/screens/Messages/messagePayloads'
import { selectFallbackInbox } from 'app/screens/Messages/messagesSelectors'
import { updateFallbackInbox } from 'app/screens/Messages/messagesSlice'
import { getBaseURL } from 'app/services/server/baseAddress'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { fetchStreamToken } from './chatRequests'

type StreamClient = {
  /** The open channel of the booking. */
  channel: ChatChannel | null
  sendMessage: (message: OutgoingMessage, activeBooking?: BookingBundle | null) => Promise<void>
}

const StreamClientContext = createContext<StreamClient>({
  channel: null,
  sendMessage: async () => {},
})

/** The open chat, for the screens of its stack. */
export const useStreamClient = () => useContext(StreamClientContext)

type Props = PropsWithChildren<{ channelId: string }>

/** Keeps the user connected to a booking's chat while the screen around it has the focus. */
export function StreamClientProvider({ channelId, children }: Props) {
  const dispatch = useDispatch()
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const isUnavailable = useAppSelector(selectFallbackInbox)
  const [channel, setChannel] = useState<ChatChannel | null>(null)
  const [attempt, setAttempt] = useState(0)
  useRetryOnReconnect(isUnavailable, () => setAttempt(attempt + 1))

  const isFocused = useIsFocused()

  useEffect(() => {
    if (!isFocused) return
    let isLeft = false
    let opened: ChatChannel | null = null

    async function connectUser() {
      try {
        const [address, token] = await Promise.all([getBaseURL(), fetchStreamToken(ssoId)])
        const found = await openChannel({ address, token }, channelId)
        // Whoever has left meanwhile would stay connected.
        if (isLeft) return found?.close()
        opened = found
        if (found) setChannel(found)
        dispatch(updateFallbackInbox(!found))
      } catch (error) {
        if (isLeft) return
        dispatch(updateFallbackInbox(true))
        reportFailure('Stream.connectUser', error)
      }
    }
    void connectUser()
    return () => {
      isLeft = true
      opened?.close()
    }
    // Another attempt is a connection of its own.
  }, [dispatch, isFocused, ssoId, channelId, attempt])

  async function sendMessage(message: OutgoingMessage, activeBooking?: BookingBundle | null) {
    if (!channel) return
    let metadata: object | undefined
    if (activeBooking) {
      if (getBookingChannelId(activeBooking) !== channel.id) {
        const error = new Error('Channel ID mismatch')
        reportFailure('Stream.sendMessage', error)
        throw error
      }
      metadata = combinePostMessageData({
        activeBooking,
        activeThread: activeBooking.thread,
        ssoId,
      })
    }
    const { type } = await channel.sendMessage({ ...message, metadata })
    if (type === 'regular') addOSTrigger('action', InAppTriggers.MessageSent)
  }

  return <StreamClientContext value={{ channel, sendMessage }}>{children}</StreamClientContext>
}
