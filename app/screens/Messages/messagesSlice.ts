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

/** Rows of the inbox by the id of their booking. */
export type InboxThreads = Record<string, InboxThread>

type ThreadList = 'priorityThreads' | 'regularThreads'

type Message = { message: string }
type OfBooking = { bookingId: string }
type Draft = OfBooking & { text: string }

/** A message of the live chat that is on its way, or has not got there. */
export type UndeliveredMessage = ChatMessage & { status: 'sending' | 'failed' }

/**
 * What the user has written and the other side doesn't have. Unlike the words of a form it outlives the app,
 * on the device.
 */
type UnsentWords = {
  /** What is being written, by the id of the booking. */
  drafts: Record<string, string | undefined>
  /** Messages of the live chat, by channel. */
  undelivered: Record<string, UndeliveredMessage[] | undefined>
}

type Conversation = {
  thread: LegacyThread
  /** The conversation could not be loaded last time. */
  hasFailed: boolean
  /** The message that is on its way. */
  outgoing: string
}

export const initialConversation: Conversation = { thread: {}, hasFailed: false, outgoing: '' }

const initialState = {
  isLoading: false,
  isLoadingMessages: false,
  isFirstMessagesLoad: true,
  message: '',
  isFirstLoad: true,
  /** What became of the last request for each list of the inbox. */
  listStatus: { priorityThreads: IDLE, regularThreads: IDLE } as Record<ThreadList, RequestStatus>,
  /** Bookings whose request waits for an answer. */
  priorityThreads: {} as InboxThreads,
  paginationLoading: false,
  priorityThreadsTotalCount: 0,
  regularThreadsTotalCount: 0,
  regularThreads: {} as InboxThreads,
  // The rows of both lists, newest first.
  priorityThreadsForView: [] as InboxThread[],
  regularThreadsForView: [] as InboxThread[],
  /** Conversations that the server keeps, by the id of their booking. */
  conversations: {} as Record<string, Conversation | undefined>,
  ...({ drafts: {}, undelivered: {} } as UnsentWords),
  /** Texts of messages whose files are still on their way. */
  awaitingFiles: [] as Draft[],
  /** Files of the message that is being written, by channel. They end with the app. */
  uploads: {} as Record<string, Upload[] | undefined>,
  unreadCount: 0,
  /** The live chat can't be reached. */
  fallbackInbox: false,
}

type MessagesState = typeof initialState

const setMessage = (state: MessagesState, { payload }: PayloadAction<Message>) => {
  state.message = payload.message
}

const change = (
  { conversations }: MessagesState,
  { bookingId }: OfBooking,
  changes: Partial<Conversation>,
) => {
  conversations[bookingId] = { ...(conversations[bookingId] ?? initialConversation), ...changes }
}

/** A message could not be sent. What has been written since then stays behind it. */
const returnText = ({ drafts }: Pick<UnsentWords, 'drafts'>, { bookingId, text }: Draft) => {
  drafts[bookingId] = [text, drafts[bookingId]].filter(Boolean).join('\n')
}

/**
 * What the device has to keep. The files end with the app: the text that waits for them is a draft again.
 */
export function getUnsentMessages({
  drafts,
  undelivered,
  awaitingFiles,
}: MessagesState): UnsentWords {
  const kept = { drafts: { ...drafts }, undelivered }
  for (const waiting of [...awaitingFiles].reverse()) returnText(kept, waiting)
  return kept
}

/** An answer with fewer messages was given before the last one was sent. */
const hasNews = ({ thread: held }: LegacyThread, { thread }: LegacyThread) =>
  held?.thread_id !== thread?.thread_id ||
  (thread?.total_msg_count ?? 0) > (held?.total_msg_count ?? 0)

const newestFirst = (threads: InboxThreads) =>
  Object.values(threads).sort((a, b) => b.timestamp - a.timestamp)

const listOf = (isPriority: boolean): ThreadList =>
  isPriority ? 'priorityThreads' : 'regularThreads'

type ThreadsAnswer = Message & {
  data: { threads: InboxThreads; totalCount: number; isPriority: boolean; reset: boolean }
}

const messagesSlice = createSlice({
  name: 'messages',
  initialState,
  reducers: {
    getMessage(state, _action: PayloadAction<{ bookingId: string }>) {
      // The conversation is asked for again and again while it is open.
      if (state.isFirstMessagesLoad) state.isLoadingMessages = true
    },
    getMessageSuccess(
      state,
      { payload }: PayloadAction<OfBooking & { data: LegacyThread } & Message>,
    ) {
      const held = state.conversations[payload.bookingId]?.thread
      const thread = held && !hasNews(held, payload.data) ? held : payload.data
      change(state, payload, { thread, hasFailed: false })
      state.message = payload.message
      state.isLoadingMessages = false
      state.isFirstMessagesLoad = false
    },
    getMessageFailure(state, { payload }: PayloadAction<OfBooking & Message>) {
      change(state, payload, { hasFailed: true })
      state.message = payload.message
      state.isLoadingMessages = false
      state.isFirstMessagesLoad = false
    },
    /** The conversation is left. */
    getMessageIdle(state, { payload }: PayloadAction<OfBooking>) {
      change(state, payload, { thread: {}, hasFailed: false })
      state.message = ''
    },

    getMessageThreads(
      state,
      {
        payload,
      }: PayloadAction<{
        type: typeof MSG_TYPE_PRIORITY | typeof MSG_TYPE_REGULAR
        nextPage?: boolean
        /** Reads all rows that are shown, though none of the newest may have changed. */
        full?: boolean
      }>,
    ) {
      state.isLoading = true
      if (payload.nextPage) state.paginationLoading = true
    },
    getMessageThreadsSuccess(state, { payload }: PayloadAction<ThreadsAnswer>) {
      const { threads, totalCount, isPriority, reset } = payload.data
      const list = listOf(isPriority)
      state[`${list}TotalCount`] = totalCount
      if (threads !== original(state)?.[list]) {
        state[list] = reset ? threads : { ...state[list], ...threads }
        state[`${list}ForView`] = newestFirst(state[list])
      }
      state.message = payload.message
      // Both lists are asked for at once: the first answer alone doesn't fill the screen.
      if (!state.isFirstLoad) state.isLoading = false
      state.isFirstLoad = false
      state.listStatus[list] = SUCCESS
      state.paginationLoading = false
    },
    getMessageThreadsFailure(state, { payload }: PayloadAction<Message & { isPriority: boolean }>) {
      state.isFirstLoad = false
      state.listStatus[listOf(payload.isPriority)] = FAILURE
      state.isLoading = false
      state.paginationLoading = false
      state.message = payload.message
    },

    postMessage(state, { payload }: PayloadAction<Draft>) {
      change(state, payload, { outgoing: payload.text })
      state.drafts[payload.bookingId] = ''
    },
    postMessageSuccess(state, { payload }: PayloadAction<OfBooking & Message>) {
      state.message = payload.message
      change(state, payload, { outgoing: '' })
    },
    postMessageFailure(state, action: PayloadAction<Draft & Message>) {
      state.message = action.payload.message
      change(state, action.payload, { outgoing: '' })
      returnText(state, action.payload)
    },
    changeDraft(state, { payload }: PayloadAction<Draft>) {
      state.drafts[payload.bookingId] = payload.text
    },
    returnToDraft(state, { payload }: PayloadAction<Draft>) {
      returnText(state, payload)
    },
    awaitFiles(state, { payload }: PayloadAction<Draft>) {
      state.awaitingFiles.push(payload)
    },
    /** All files of the message have come, or one of them has failed. */
    filesSettled({ awaitingFiles }, { payload }: PayloadAction<Draft>) {
      const isMeant = ({ bookingId, text }: Draft) =>
        bookingId === payload.bookingId && text === payload.text
      const place = awaitingFiles.findIndex(isMeant)
      if (place >= 0) awaitingFiles.splice(place, 1)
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
    /** The messages stand in the conversation by now, or the user has given them up. */
    dropUndelivered(state, { payload }: PayloadAction<{ channelId: string; ids: string[] }>) {
      state.undelivered[payload.channelId] = state.undelivered[payload.channelId]?.filter(
        ({ id }) => !payload.ids.includes(id),
      )
    },
    /** What the device has kept since the app was closed. */
    restoreUnsentWords(state, { payload }: PayloadAction<UnsentWords>) {
      state.drafts = { ...payload.drafts, ...state.drafts }
      state.undelivered = { ...payload.undelivered, ...state.undelivered }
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
  returnToDraft,
  awaitFiles,
  filesSettled,
  changeUploads,
  keepUndelivered,
  dropUndelivered,
  restoreUnsentWords,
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
