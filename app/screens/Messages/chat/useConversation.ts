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

export type ConversationMessage = ChatMessage & { status?: UndeliveredMessage['status'] }

type Messages = ChatMessage[]

/** A message that is there already keeps its place; a deleted one leaves. */
const addMessages = (messages: Messages, more: Messages) =>
  [...new Map([...messages, ...more].map((message) => [message.id, message])).values()].filter(
    ({ type }) => type !== 'deleted',
  )

/** Whether messages may be missing between those that are shown and the latest ones. */
const isApart = (shown: Messages, [first]: Messages) =>
  Boolean(first) &&
  shown.every(({ id }) => id !== first.id) &&
  shown.some(({ created_at }) => created_at < first.created_at)

const sortByTime = (messages: Messages) =>
  messages.sort((a, b) => Number(a.created_at > b.created_at) - Number(a.created_at < b.created_at))

// These two stand apart: the compiler skips a hook that has a loop or a throw in a try block, and
// each new message would then draw all the others again.

/** However many came while the chat was disconnected, all are read. */
async function loadMissed(
  channel: ChatChannel,
  latest: Messages,
  isApartFromShown: (messages: Messages) => boolean,
) {
  let missed = latest
  try {
    while (isApartFromShown(missed)) {
      const older = await channel.loadBefore(missed[0].id)
      if (!older.length) break
      missed = [...older, ...missed]
    }
  } catch (error) {
    reportFailure('Stream.loadMissedMessages', error)
  }
  return missed
}

function demandSent(sent?: ChatMessage) {
  if (!sent) throw new Error('There is no open channel')
  return sent
}

/** What was written in the open chat, oldest first, with what is being sent. */
export function useConversation(booking: BookingBundle | null) {
  const { channel, sendMessage, holdOpen } = useStreamClient()
  const tellUndelivered = useUndeliveredNotice()
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const [messages, setMessages] = useState<Messages>([])
  const dispatch = useDispatch()
  const isSessionOpen = useIsSessionOpen()
  const undelivered = useAppSelector((state) => selectUndelivered(state, channel?.id))
  /** The message before which nothing is left to load, or is loading already. */
  const loadedBefore = useRef('')

  const isApartFromShown = useEffectEvent((latest: Messages) => isApart(messages, latest))
  useEffect(() => {
    if (!channel) return
    let isLeft = false
    async function catchUp(latest: Messages) {
      const missed = await loadMissed(channel!, latest, (found) => isApartFromShown(found))
      if (isLeft) return
      // A message that came meanwhile stands there already.
      setMessages((known) => sortByTime(addMessages(known, missed)))
    }
    void catchUp(channel.messages)
    const stopListening = channel.listen(
      (more) => setMessages((known) => addMessages(known, more)),
      (latest) => void catchUp(latest),
    )
    return () => {
      isLeft = true
      stopListening()
    }
  }, [channel])

  const isThere = ({ id }: ChatMessage) => messages.some((message) => message.id === id)
  const ofStatus = (wanted: UndeliveredMessage['status']) =>
    undelivered.filter((message) => message.status === wanted && !isThere(message))
  const failed = ofStatus('failed')
  /** Messages that have not gone out stand among the others, those on their way at the end. */
  const shown: ConversationMessage[] = [
    ...(failed.length ? sortByTime([...messages, ...failed]) : messages),
    ...ofStatus('sending'),
  ]

  const drop = (ids: string[]) => {
    if (channel) dispatch(dropUndelivered({ channelId: channel.id, ids }))
  }
  const dropDelivered = useEffectEvent(drop)
  const deliveredIds = undelivered
    .filter(isThere)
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
      // Scrolling on tries again.
      loadedBefore.current = ''
      reportFailure('Stream.loadOlderMessages', error)
    }
  }

  /** A message that is sent again keeps its id, so that it is there once. */
  async function deliver(message: ChatMessage) {
    const { text, attachments } = message
    const keep = (status: UndeliveredMessage['status']) => {
      // The message's files may have arrived after another user has signed in.
      if (!channel || !isSessionOpen()) return
      dispatch(keepUndelivered({ channelId: channel.id, message: { ...message, status } }))
    }
    keep('sending')
    try {
      const sent = demandSent(
        await holdOpen(sendMessage({ id: message.id, text, attachments }, booking)),
      )
      // The service may have added a preview of a page that the text names.
      setMessages((known) => addMessages(known, [sent]))
      drop([message.id])
    } catch (error) {
      reportFailure('Stream.sendMessage', error)
      keep('failed')
      tellUndelivered(text)
    }
  }

  const send = (text: string, attachments: ChatAttachment[]) =>
    deliver({
      id: uuid(),
      text,
      type: 'regular',
      created_at: new Date().toISOString(),
      user: { id: ssoId },
      attachments,
    })

  return { messages: shown, loadOlder, send, sendAgain: deliver, drop, ssoId }
}
