import { useIsFocused } from '@react-navigation/native'
import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type PropsWithChildren,
} from 'react'
import { useDispatch } from 'react-redux'
import { reportFailure } from 'app/analytics/reportFailure'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { showReportedMessagesSuccessToast } from 'app/components/toasts/toastPresets'
import { localized } from 'app/i18n/localized'
import {
  connectToChat,
  type ChatChannel,
  type ChatMessage,
  type OutgoingMessage,
} from 'app/platform/chat/chatService'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { combinePostMessageData } from 'app/screens/Messages/messagePayloads'
import { selectFallbackInbox } from 'app/screens/Messages/messagesSelectors'
import { getUnreadCount, updateFallbackInbox } from 'app/screens/Messages/messagesSlice'
import { getBaseURL } from 'app/services/server/baseUrl'
import { hasResponse } from 'app/services/server/classifyError'
import { delaySignOut } from 'app/services/server/pendingWrites'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { selectEnvStreamKey } from 'app/session/envSelectors'
import { profilesMeSelector, selectHasOwnProfileFailed } from 'app/session/profileSelectors'
import { addOSTrigger, InAppTriggers } from 'app/session/push'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { fetchStreamToken } from './chatRequests'
import { getChatUser } from './getChatUser'

type StreamClient = {
  /** The open channel of the booking. */
  channel: ChatChannel | null
  /** The last attempt to connect got no response. */
  isOffline: boolean
  reconnect: () => void
  /** Resolves to undefined if there is no open channel. */
  sendMessage: (
    message: OutgoingMessage,
    activeBooking?: BookingBundle | null,
  ) => Promise<ChatMessage | undefined>
  /** Resolves to whether the report was sent. A toast shows the same. */
  reportMessage: (messageId: string, reason: string, comment?: string) => Promise<boolean>
  /** Keeps the connection open until the work is done, even if the user leaves the chat or signs out. */
  keepConnectionOpen: <Result>(work: Promise<Result>) => Promise<Result>
}

const StreamClientContext = createContext<StreamClient>({
  channel: null,
  isOffline: false,
  reconnect: () => {},
  sendMessage: async () => undefined,
  reportMessage: async () => false,
  keepConnectionOpen: (work) => work,
})

/** The open chat, for the screens of its stack. */
export const useStreamClient = () => useContext(StreamClientContext)

/** Exponential backoff: after a short outage the chat reconnects soon. */
const FIRST_PAUSE = 2000
const MAX_PAUSE = 30_000

type Props = PropsWithChildren<{ channelId: string }>

/** Keeps the user connected to a booking's chat while the screen around it has the focus. */
export function StreamClientProvider({ channelId, children }: Props) {
  const dispatch = useDispatch()
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const profile = useAppSelector(profilesMeSelector)
  const key = useAppSelector(selectEnvStreamKey)
  const isUnavailable = useAppSelector(selectFallbackInbox)
  const [channel, setChannel] = useState<ChatChannel | null>(null)
  /** The channel that is being opened. A message sent before it is open waits for it. */
  const opening = useRef<Promise<ChatChannel | null>>(Promise.resolve(null))
  const outgoing = useRef(new Set<Promise<unknown>>())
  const [attempt, setAttempt] = useState(0)
  const [isOffline, setIsOffline] = useState(false)
  const failures = useRef(0)
  const reconnect = () => setAttempt(attempt + 1)
  useRetryOnReconnect(isUnavailable || isOffline, reconnect)

  const isFocused = useIsFocused()
  const hasProfile = Boolean(profile)
  const hasProfileFailed = useAppSelector(selectHasOwnProfileFailed)
  // After the log-in the profile is still loading.
  const isReady = hasProfile || hasProfileFailed

  const connectUser = useEffectEvent(async (onToken: () => void) => {
    if (!profile) throw new Error('The profile is missing')
    return connectToChat({
      key,
      serverUrl: await getBaseURL(),
      user: getChatUser(profile),
      async getToken() {
        const token = await fetchStreamToken(ssoId, attempt > 0)
        onToken()
        return token
      },
      onDisconnectError: (error) => reportFailure('Stream.disconnect', error),
    })
  })

  useEffect(() => {
    if (!isFocused || !ssoId || !isReady) return
    let isCancelled = false
    let hasLeft = false
    let leave = () => {}
    let retry: ReturnType<typeof setTimeout> | undefined
    function retryLater(isDisconnected = false) {
      setIsOffline(isDisconnected)
      // While the app is offline, the state of the chat service is unknown.
      if (!isDisconnected) dispatch(updateFallbackInbox(true))
      const pause = Math.min(FIRST_PAUSE * 2 ** failures.current++, MAX_PAUSE)
      retry = setTimeout(() => setAttempt(attempt + 1), pause)
    }

    async function openChannel() {
      let step = 'Stream.connectUser'
      let hasToken = false
      try {
        const chat = await connectUser(() => (hasToken = true))
        leave = chat.leave
        if (hasLeft) leave()
        await chat.connected
        step = 'Stream.queryChannel'
        const found = await chat.openChannel(channelId)
        if (isCancelled) return found
        setChannel(found)
        if (found) {
          failures.current = 0
          setIsOffline(false)
          dispatch(updateFallbackInbox(false))
        } else retryLater()
        return found
      } catch (error) {
        if (isCancelled) return null
        // If the marketplace's server has just returned a token, only the chat service is unavailable.
        retryLater(!hasToken && !hasResponse(error))
        reportFailure(step, error)
        return null
      }
    }
    opening.current = openChannel()
    async function leaveWhenSent() {
      while (outgoing.current.size) await Promise.allSettled(outgoing.current)
      hasLeft = true
      leave()
    }
    return () => {
      isCancelled = true
      clearTimeout(retry)
      void leaveWhenSent()
      // The messages that were read here no longer count as unread.
      dispatch(getUnreadCount())
    }
    // Each `attempt` opens a new connection.
  }, [dispatch, isFocused, ssoId, isReady, hasProfile, channelId, attempt])

  function keepConnectionOpen<Result>(work: Promise<Result>) {
    const forget = () => outgoing.current.delete(work)
    outgoing.current.add(work)
    work.then(forget, forget)
    return delaySignOut(work)
  }

  async function sendMessage(message: OutgoingMessage, activeBooking?: BookingBundle | null) {
    const open = await opening.current
    if (!open) return undefined
    let metadata: object | undefined
    if (activeBooking) {
      const ownChannel = activeBooking.thread?.stream_channel_id
      if (ownChannel !== open.id) {
        throw new Error(`Channel ID mismatch: ${open.id} instead of ${ownChannel}`)
      }
      metadata = combinePostMessageData({
        activeBooking,
        activeThread: activeBooking.thread,
        ssoId,
      })
    }
    const sent = await open.sendMessage({ ...message, metadata })
    if (sent.type === 'regular') addOSTrigger('action', InAppTriggers.MessageSent)
    return sent
  }

  async function reportMessage(messageId: string, reason: string, comment = '') {
    try {
      const open = await opening.current
      if (!open) throw new Error('There is no open channel')
      const flag = {
        reason: comment ? `${reason} / Comment: ${comment}` : reason,
        custom: { reason, user_comment: comment },
      }
      await keepConnectionOpen(open.flagMessage(messageId, flag))
      showReportedMessagesSuccessToast()
      return true
    } catch (error) {
      reportFailure('Stream.reportMessage', error)
      // A user who reports harassment must not believe that the report was sent.
      showErrorToast(localized('screens.why_reporting.failure'))
      return false
    }
  }

  return (
    <StreamClientContext
      value={{ channel, isOffline, reconnect, sendMessage, reportMessage, keepConnectionOpen }}
    >
      {children}
    </StreamClientContext>
  )
}
