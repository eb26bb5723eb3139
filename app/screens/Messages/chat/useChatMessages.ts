import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { v4 as uuid } from 'uuid'
import { reportFailure } from 'app/analytics/reportFailure'
import type { ChatAttachment, ChatChannel, ChatMessage } from 'app/platform/chat/chatService'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { useIsSessionOpen } from 'app/screens/Auth/useIsSessionOpen'
import { selectUndelivered } from 'app/screens/Messages/messagesSelectors'
import {
  dropUndelivered,
  keepUndelivered,
  type UndeliveredMessage,
} from 'app/screens/Messages/messagesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { useStreamClient } from './StreamClientProvider'
import { useUndeliveredNotice } from './useUndeliveredNotice'

export type ChatListMessage = ChatMessage & { status?: UndeliveredMessage['status'] }

type Messages = ChatMessage[]

/** Merges by id: a known message is updated in its place, a deleted one is removed. */
const addMessages = (messages: Messages, more: Messages) =>
  [...new Map([...messages, ...more].map((message) => [message.id, message])).values()].filter(
    ({ type }) => type !== 'deleted',
  )

/** Whether messages may be missing between those that are shown and the latest ones. */
const hasGap = (shown: Messages, [first]: Messages) =>
  Boolean(first) &&
  shown.every(({ id }) => id !== first.id) &&
  shown.some(({ created_at }) => created_at < first.created_at)

const sortByTime = (messages: Messages) =>
  messages.sort((a, b) => Number(a.created_at > b.created_at) - Number(a.created_at < b.created_at))

// These two are outside the hook: the React Compiler skips a hook that has a loop or a throw in a try block, and
// each new message would then re-render all the others.

/** Fetches all messages that came while the chat was disconnected, page by page. */
async function loadMissed(
  channel: ChatChannel,
  latest: Messages,
  hasGapToShown: (messages: Messages) => boolean,
) {
  let missed = latest
  try {
    while (hasGapToShown(missed)) {
      const older = await channel.loadBefore(missed[0].id)
      if (!older.length) break
      missed = [...older, ...missed]
    }
  } catch (error) {
    reportFailure('Stream.loadMissedMessages', error)
  }
  return missed
}

function requireSent(sent?: ChatMessage) {
  if (!sent) throw new Error('There is no open channel')
  return sent
}

/** The messages of the open chat, oldest first, with the user's undelivered ones. */
export function useChatMessages(booking: BookingBundle | null) {
  const { channel, sendMessage, keepConnectionOpen } = useStreamClient()
  const notifyUndelivered = useUndeliveredNotice()
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const [messages, setMessages] = useState<Messages>([])
  const dispatch = useDispatch()
  const isSessionOpen = useIsSessionOpen()
  const undelivered = useAppSelector((state) => selectUndelivered(state, channel?.id))
  /** The id of the oldest message, if those before it are loading, or there are none. */
  const loadedBefore = useRef('')

  const hasGapToShown = useEffectEvent((latest: Messages) => hasGap(messages, latest))
  useEffect(() => {
    if (!channel) return
    let isCancelled = false
    async function catchUp(latest: Messages) {
      const missed = await loadMissed(channel!, latest, (found) => hasGapToShown(found))
      if (isCancelled) return
      // A message that came meanwhile is already in the list.
      setMessages((known) => sortByTime(addMessages(known, missed)))
    }
    void catchUp(channel.messages)
    const stopListening = channel.listen(
      (more) => setMessages((known) => addMessages(known, more)),
      (latest) => void catchUp(latest),
    )
    return () => {
      isCancelled = true
      stopListening()
    }
  }, [channel])

  const isDelivered = ({ id }: ChatMessage) => messages.some((message) => message.id === id)
  const withStatus = (status: UndeliveredMessage['status']) =>
    undelivered.filter((message) => message.status === status && !isDelivered(message))
  const failed = withStatus('failed')
  /** Failed messages are sorted by time among the others. Those being sent are at the end. */
  const shown: ChatListMessage[] = [
    ...(failed.length ? sortByTime([...messages, ...failed]) : messages),
    ...withStatus('sending'),
  ]

  const drop = (ids: string[]) => {
    if (channel) dispatch(dropUndelivered({ channelId: channel.id, ids }))
  }
  const dropDelivered = useEffectEvent(drop)
  const deliveredIds = undelivered
    .filter(isDelivered)
    .map(({ id }) => id)
    .join()
  useEffect(() => {
    if (deliveredIds) dropDelivered(deliveredIds.split(','))
  }, [deliveredIds])

  async function loadOlder() {
    const [oldest] = messages
    if (!channel || !oldest || loadedBefore.current === oldest.id) return
    loadedBefore.current = oldest.id
    try {
      const older = await channel.loadBefore(oldest.id)
      setMessages((known) => addMessages(older, known))
    } catch (error) {
      // The next scroll retries.
      loadedBefore.current = ''
      reportFailure('Stream.loadOlderMessages', error)
    }
  }

  /** Idempotent: a message that is sent again keeps its id, so that it appears only once. */
  async function deliver(message: ChatMessage) {
    const { text, attachments } = message
    const keep = (status: UndeliveredMessage['status']) => {
      // The message's files may have finished uploading after another user has signed in.
      if (!channel || !isSessionOpen()) return
      dispatch(keepUndelivered({ channelId: channel.id, message: { ...message, status } }))
    }
    keep('sending')
    try {
      const sent = requireSent(
        await keepConnectionOpen(sendMessage({ id: message.id, text, attachments }, booking)),
      )
      // The chat service may have added a link preview.
      setMessages((known) => addMessages(known, [sent]))
      drop([message.id])
    } catch (error) {
      reportFailure('Stream.sendMessage', error)
      keep('failed')
      notifyUndelivered(text)
    }
  }

  /** A ref, because answers may come while the files of a message are uploading. */
  const latestShown = useRef(shown)
  useEffect(() => {
    latestShown.current = shown
  })
  /** Later than all messages, also on a device whose clock is slow: failed ones are sorted by their time. */
  function getTime() {
    const times = latestShown.current.map(({ created_at }) => Number(new Date(created_at)))
    return new Date(Math.max(Date.now(), ...times.map((time) => time + 1))).toISOString()
  }

  const send = (text: string, attachments: ChatAttachment[]) =>
    deliver({
      id: uuid(),
      text,
      type: 'regular',
      created_at: getTime(),
      user: { id: ssoId },
      attachments,
    })

  return { messages: shown, loadOlder, send, sendAgain: deliver, drop, ssoId }
}
