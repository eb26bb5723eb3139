import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit'
import {
  FAILURE,
  IDLE,
  SUCCESS,
  type MSG_TYPE_PRIORITY,
  type MSG_TYPE_REGULAR,
} from 'app/basics/constants'
import type { ChatMessage } from 'app/platform/chat/chatService'
import { startWorker } from 'app/services/state/requestReducers'
import type { RequestStatus } from 'app/services/state/requestStatus'
import type { Upload } from './attachments/useUploads'
import type { InboxThread } from './inboxThread'
import type { LegacyThread } from './legacyThread'

/** Rows of the inbox by booking id. */
export type InboxThreads = Record<string, InboxThread>

type ThreadList = 'priorityThreads' | 'regularThreads'

type Message = { message: string }
type BookingPayload = { bookingId: string }
type Draft = BookingPayload & { text: string }

/** A message of the live chat that is being sent, or could not be sent. */
export type UndeliveredMessage = ChatMessage & { status: 'sending' | 'failed' }

/**
 * What the user has written and the other party hasn't received. Unlike the values of a form, it is persisted on
 * the device.
 */
type UnsentMessages = {
  /** Unfinished texts, by booking id. */
  drafts: Record<string, string | undefined>
  /** Messages of the live chat, by channel id. */
  undelivered: Record<string, UndeliveredMessage[] | undefined>
  /**
   * The last message without a live chat, by booking id, until its arrival is known. It has arrived when the
   * conversation contains its text more than `copies` times.
   */
  unconfirmed: Record<string, { text: string; copies: number } | undefined>
}

type Conversation = {
  thread: LegacyThread
  /** The last request for the conversation has failed. */
  hasFailed: boolean
  /** The text that is being sent. */
  outgoing: string
}

export const initialConversation: Conversation = { thread: {}, hasFailed: false, outgoing: '' }

const initialState = {
  isLoading: false,
  isLoadingMessages: false,
  isFirstMessagesLoad: true,
  message: '',
  isFirstLoad: true,
  /** The status of the last request for each list of the inbox. */
  listStatus: { priorityThreads: IDLE, regularThreads: IDLE } as Record<ThreadList, RequestStatus>,
  /** Bookings whose request waits for an answer. */
  priorityThreads: {} as InboxThreads,
  paginationLoading: false,
  /** The last request for a further page has failed. */
  hasPageFailed: false,
  priorityThreadsTotalCount: 0,
  regularThreadsTotalCount: 0,
  regularThreads: {} as InboxThreads,
  // The rows of both lists, newest first.
  priorityThreadsForView: [] as InboxThread[],
  regularThreadsForView: [] as InboxThread[],
  /** Conversations without a live chat, by booking id. */
  conversations: {} as Record<string, Conversation | undefined>,
  ...({ drafts: {}, undelivered: {}, unconfirmed: {} } as UnsentMessages),
  /** Texts of messages whose files are still uploading. */
  draftsAwaitingFiles: [] as Draft[],
  /** Files of the message that is being written, by channel id. They are not persisted. */
  uploads: {} as Record<string, Upload[] | undefined>,
  unreadCount: 0,
  /** The live chat is unavailable. */
  fallbackInbox: false,
}

type MessagesState = typeof initialState

const setMessage = (state: MessagesState, { payload }: PayloadAction<Message>) => {
  state.message = payload.message
}

const updateConversation = (
  { conversations }: MessagesState,
  { bookingId }: BookingPayload,
  changes: Partial<Conversation>,
) => {
  conversations[bookingId] = { ...(conversations[bookingId] ?? initialConversation), ...changes }
}

/** Puts a message that could not be sent back into the draft, before what was written since. */
const prependToDraft = ({ drafts }: Pick<UnsentMessages, 'drafts'>, { bookingId, text }: Draft) => {
  drafts[bookingId] = [text, drafts[bookingId]].filter(Boolean).join('\n')
}

const countCopies = ({ thread }: LegacyThread, text: string) =>
  thread?.msgs?.filter(({ body }) => body === text).length ?? 0

/** Removes from the draft what has arrived after all: the app was closed meanwhile, or the response was lost. */
function removeArrived({ conversations, drafts, unconfirmed }: MessagesState, bookingId: string) {
  const { thread, outgoing } = conversations[bookingId] ?? initialConversation
  const sent = unconfirmed[bookingId]
  if (!sent || outgoing || countCopies(thread, sent.text) <= sent.copies) return
  delete unconfirmed[bookingId]
  const draft = drafts[bookingId] ?? ''
  if (`${draft}\n`.startsWith(`${sent.text}\n`)) {
    drafts[bookingId] = draft.slice(sent.text.length + 1)
  }
}

/**
 * What is persisted. Files are not: a text that waits for its files becomes a draft again, and so does one that is being
 * sent without a live chat.
 */
export function getUnsentMessages({
  drafts,
  undelivered,
  unconfirmed,
  draftsAwaitingFiles,
  conversations,
}: MessagesState): UnsentMessages {
  const kept = { drafts: { ...drafts }, undelivered, unconfirmed }
  for (const waiting of [...draftsAwaitingFiles].reverse()) prependToDraft(kept, waiting)
  for (const [bookingId, conversation] of Object.entries(conversations)) {
    if (conversation?.outgoing) prependToDraft(kept, { bookingId, text: conversation.outgoing })
  }
  return kept
}

/** False for a stale response, too: it has fewer messages than the current thread. */
const hasNewMessages = ({ thread: current }: LegacyThread, { thread }: LegacyThread) =>
  current?.thread_id !== thread?.thread_id ||
  (thread?.total_msg_count ?? 0) > (current?.total_msg_count ?? 0)

const newestFirst = (threads: InboxThreads) =>
  Object.values(threads).sort((a, b) => b.timestamp - a.timestamp)

const listOf = (isPriority: boolean): ThreadList =>
  isPriority ? 'priorityThreads' : 'regularThreads'

type ThreadsPayload = Message & {
  data: { threads: InboxThreads; totalCount: number; isPriority: boolean; reset: boolean }
}

const messagesSlice = createSlice({
  name: 'messages',
  initialState,
  reducers: {
    getMessage(state, _action: PayloadAction<{ bookingId: string }>) {
      // Only for the first load since the app's start: an open conversation is polled.
      if (state.isFirstMessagesLoad) state.isLoadingMessages = true
    },
    getMessageSuccess(
      state,
      { payload }: PayloadAction<BookingPayload & { data: LegacyThread } & Message>,
    ) {
      const current = state.conversations[payload.bookingId]?.thread
      const thread = current && !hasNewMessages(current, payload.data) ? current : payload.data
      updateConversation(state, payload, { thread, hasFailed: false })
      removeArrived(state, payload.bookingId)
      state.message = payload.message
      state.isLoadingMessages = false
      state.isFirstMessagesLoad = false
    },
    getMessageFailure(state, { payload }: PayloadAction<BookingPayload & Message>) {
      updateConversation(state, payload, { hasFailed: true })
      state.message = payload.message
      state.isLoadingMessages = false
      state.isFirstMessagesLoad = false
    },
    /** The user has left the conversation. */
    getMessageIdle(state, { payload }: PayloadAction<BookingPayload>) {
      updateConversation(state, payload, { thread: {}, hasFailed: false })
      state.message = ''
    },

    getMessageThreads(
      state,
      {
        payload,
      }: PayloadAction<{
        type: typeof MSG_TYPE_PRIORITY | typeof MSG_TYPE_REGULAR
        nextPage?: boolean
        /** Refetches all loaded rows, even if none of the newest has changed. */
        full?: boolean
      }>,
    ) {
      state.isLoading = true
      if (payload.nextPage) state.paginationLoading = true
    },
    getMessageThreadsSuccess(state, { payload }: PayloadAction<ThreadsPayload>) {
      const { threads, totalCount, isPriority, reset } = payload.data
      const list = listOf(isPriority)
      state[`${list}TotalCount`] = totalCount
      if (threads !== original(state)?.[list]) {
        state[list] = reset ? threads : { ...state[list], ...threads }
        state[`${list}ForView`] = newestFirst(state[list])
      }
      state.message = payload.message
      // Both lists load in parallel: the first response alone doesn't end the loading.
      if (!state.isFirstLoad) state.isLoading = false
      state.isFirstLoad = false
      state.listStatus[list] = SUCCESS
      if (reset) return
      state.paginationLoading = false
      state.hasPageFailed = false
    },
    getMessageThreadsFailure(
      state,
      { payload }: PayloadAction<Message & { isPriority: boolean; nextPage?: boolean }>,
    ) {
      state.isFirstLoad = false
      state.listStatus[listOf(payload.isPriority)] = FAILURE
      state.isLoading = false
      state.message = payload.message
      if (!payload.nextPage) return
      state.paginationLoading = false
      state.hasPageFailed = true
    },

    postMessage(state, { payload }: PayloadAction<Draft>) {
      const { bookingId, text } = payload
      updateConversation(state, payload, { outgoing: text })
      state.drafts[bookingId] = ''
      const { thread } = state.conversations[bookingId] ?? initialConversation
      state.unconfirmed[bookingId] = thread.thread && { text, copies: countCopies(thread, text) }
    },
    postMessageSuccess(state, { payload }: PayloadAction<BookingPayload & Message>) {
      state.message = payload.message
      updateConversation(state, payload, { outgoing: '' })
      delete state.unconfirmed[payload.bookingId]
    },
    postMessageFailure(state, action: PayloadAction<Draft & Message>) {
      state.message = action.payload.message
      updateConversation(state, action.payload, { outgoing: '' })
      prependToDraft(state, action.payload)
    },
    changeDraft(state, { payload }: PayloadAction<Draft>) {
      state.drafts[payload.bookingId] = payload.text
    },
    restoreDraft(state, { payload }: PayloadAction<Draft>) {
      prependToDraft(state, payload)
    },
    startAwaitingFiles(state, { payload }: PayloadAction<Draft>) {
      state.draftsAwaitingFiles.push(payload)
    },
    /** All files of the message are uploaded, or one of them has failed. */
    filesSettled({ draftsAwaitingFiles }, { payload }: PayloadAction<Draft>) {
      const isThisDraft = ({ bookingId, text }: Draft) =>
        bookingId === payload.bookingId && text === payload.text
      const index = draftsAwaitingFiles.findIndex(isThisDraft)
      if (index >= 0) draftsAwaitingFiles.splice(index, 1)
    },
    changeUploads(state, { payload }: PayloadAction<{ channelId: string; uploads: Upload[] }>) {
      state.uploads[payload.channelId] = payload.uploads
    },
    keepUndelivered(
      state,
      { payload }: PayloadAction<{ channelId: string; message: UndeliveredMessage }>,
    ) {
      const { channelId, message } = payload
      const others = state.undelivered[channelId]?.filter(({ id }) => id !== message.id) ?? []
      state.undelivered[channelId] = [...others, message]
    },
    /** The messages were delivered after all, or the user has deleted them. */
    dropUndelivered(state, { payload }: PayloadAction<{ channelId: string; ids: string[] }>) {
      state.undelivered[payload.channelId] = state.undelivered[payload.channelId]?.filter(
        ({ id }) => !payload.ids.includes(id),
      )
    },
    /** Restores what was persisted. It replaces nothing that the user has written since the app's start. */
    restoreUnsentMessages(state, { payload }: PayloadAction<UnsentMessages>) {
      state.drafts = { ...payload.drafts, ...state.drafts }
      state.undelivered = { ...payload.undelivered, ...state.undelivered }
      state.unconfirmed = { ...payload.unconfirmed, ...state.unconfirmed }
    },
    postMessageRead: startWorker<{ messageId: string; toSsoId?: string; fromSsoId?: string }>(),
    postMessageReadSuccess(state, { payload }: PayloadAction<{ data: unknown } & Message>) {
      state.message = payload.message
    },
    postMessageReadFailure: setMessage,

    getUnreadCount: startWorker(),
    getUnreadCountSuccess(state, { payload }: PayloadAction<{ data: number } & Message>) {
      state.unreadCount = payload.data
      state.message = payload.message
    },
    getUnreadCountFailure: setMessage,

    updateFallbackInbox(state, { payload }: PayloadAction<boolean>) {
      state.fallbackInbox = payload
    },
  },
})

export const {
  changeDraft,
  restoreDraft,
  startAwaitingFiles,
  filesSettled,
  changeUploads,
  keepUndelivered,
  dropUndelivered,
  restoreUnsentMessages,
  getMessage,
  getMessageSuccess,
  getMessageFailure,
  getMessageIdle,
  getMessageThreads,
  getMessageThreadsSuccess,
  getMessageThreadsFailure,
  postMessage,
  postMessageSuccess,
  postMessageFailure,
  postMessageRead,
  postMessageReadSuccess,
  postMessageReadFailure,
  getUnreadCount,
  getUnreadCountSuccess,
  getUnreadCountFailure,
  updateFallbackInbox,
} = messagesSlice.actions

export const messagesReducer = messagesSlice.reducer
