/*
 * Sagas behind the inbox and a conversation: each takes a request action, calls the server and
 * puts a success or failure action. Most are built by `worker` or `quietWorker` from a name, a
 * generator and a function that makes the failure action. Loading threads reads the stored list to
 * choose which rows to ask for, then merges the response into the list as it is by then. Sending a
 * message loads its conversation again through `getMessageWorker` before it reports success, and
 * marking one as read requests a new unread count.
 */
import { shallowEqual } from 'react-redux'
import { call, delay, put, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { MSG_TYPE_PRIORITY } from 'app/basics/constants'
import { parseBooking } from 'app/records/bookings/bookingBundle'
import { selectBooking } from 'app/records/bookings/bookingsSelectors'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { addOnce } from 'app/services/server/addOnce'
import { EncryptedSession } from 'app/services/session/session'
import { inChunks } from 'app/services/state/inChunks'
import { quietWorker, worker } from 'app/services/state/worker'
import { addOSTrigger, InAppTriggers } from 'app/session/push'
import { ssoIdSelector } from 'app/session/userSelectors'
import { bundleToMessage, type InboxThread } from './inboxThread'
import { fetchThreadsRequest, inquiryMessagesApi, postMessageRequest } from './messagesRequests'
import {
  selectConversation,
  selectIsPaginationLoading,
  selectPriorityThreads,
  selectPriorityThreadsTotalCount,
  selectRegularThreads,
  selectRegularThreadsTotalCount,
} from './messagesSelectors'
import {
  type InboxThreads,
  getMessage,
  getMessageFailure,
  getMessageSuccess,
  getMessageThreads,
  getMessageThreadsFailure,
  getMessageThreadsSuccess,
  getUnreadCount,
  getUnreadCountFailure,
  getUnreadCountSuccess,
  type postMessage,
  postMessageFailure,
  type postMessageRead,
  postMessageReadFailure,
  postMessageReadSuccess,
  postMessageSuccess,
} from './messagesSlice'

/**
 * The lower bound for the limit of a full fetch, and the exact limit of the short poll in
 * `fetchNewestRows`.
 */
const MIN_PAGE_SIZE = 20
const INVALID_DATA = 'invalid data supplied: '

type Section = ReturnType<typeof getMessageThreads>['payload']['type']

/**
 * Reports an error under the name of its section, then throws it again, so that callers never go
 * on without rows.
 */
function* fetchRows(type: Section, limit: number, offset: number, isPolled: boolean) {
  try {
    const page = yield* call(fetchThreadsRequest, type, limit, offset, isPolled)
    const rows = yield* inChunks(page.bookings, (value) => {
      const booking = parseBooking(value)
      return booking && bundleToMessage(booking)
    })
    // Bookings that give no row are dropped, so a page can be shorter than its limit. If the
    // server sends no total, the kept rows are counted: 20 bookings with one dropped give 19.
    const known = rows.filter((row) => row !== undefined)
    return { rows: known, totalCount: page.total_count ?? known.length }
  } catch (error) {
    const isPriority = type === MSG_TYPE_PRIORITY
    reportFailure(isPriority ? 'getPriorityThreadsWorker' : 'getRegularThreadsWorker', error)
    throw error
  }
}

/**
 * Rows are keyed by `bookingId`, so a row that is fetched again replaces the old one and
 * overlapping pages add no duplicates.
 */
const addRows = (current: InboxThreads, rows: InboxThread[]): InboxThreads => ({
  ...current,
  ...Object.fromEntries(rows.map((row) => [row.bookingId, row])),
})

/**
 * Fetches only the newest rows. Undefined if others may have changed, too. The newest come first: if the last of
 * them is unchanged, so are the rows after it, unless the total shows that a conversation has left the list.
 */
function* fetchNewestRows(type: Section, current: InboxThreads, total: number) {
  const newest = yield* fetchRows(type, MIN_PAGE_SIZE, 0, true)
  const last = newest.rows.at(-1)
  // Counts the known rows together with the new ones. With 45 known rows and one new conversation
  // it is 46: a server total of 46 fits, but 45 means that another one has left, and the caller
  // fetches the whole range.
  const count = Object.keys(addRows(current, newest.rows)).length
  const isComplete = last && shallowEqual(current[last.bookingId], last)
  return isComplete && newest.totalCount >= Math.max(total, count) ? newest : undefined
}

/** Structural sharing: unchanged rows keep their identity, so that a poll doesn't re-render them. */
function keepUnchanged(current: InboxThreads, threads: InboxThreads) {
  // Built from `threads` alone, so rows that are only in `current` are dropped here.
  const kept = Object.fromEntries(
    Object.entries(threads).map(([id, row]) => [
      id,
      shallowEqual(current[id], row) ? current[id] : row,
    ]),
  )
  // If no row was changed, added or removed, even the outer object stays the same.
  return shallowEqual(current, kept) ? current : kept
}

/**
 * Serves first loads, polls, full reloads and next pages. A poll that is dropped during pagination
 * puts no outcome of its own: the outcome of the loading page also ends the wait in
 * `pollInboxWorker`.
 */
export const getMessageThreadsWorker = quietWorker(
  'getMessageThreadsRequest',
  function* ({ payload }: ReturnType<typeof getMessageThreads>) {
    const { type, nextPage = false, full = false } = payload
    const isPriority = type === MSG_TYPE_PRIORITY
    // The response to a poll would remove the rows of the page that is loading.
    if (!nextPage && !isPriority && (yield* select(selectIsPaginationLoading))) return
    if (!(yield* select(selectIsAuthorized))) {
      yield* put(getMessageThreadsFailure({ isPriority, nextPage, message: 'Not logged in' }))
      return
    }
    const selectThreads = isPriority ? selectPriorityThreads : selectRegularThreads
    // The state before the request, used just to choose the range. The merge below reads the list
    // again.
    const shown = yield* select(selectThreads)
    const total = yield* select(
      isPriority ? selectPriorityThreadsTotalCount : selectRegularThreadsTotalCount,
    )
    const loaded = Object.keys(shown).length
    const isComplete = loaded >= total
    // The requests are listed above all others, so they have no pages. A complete list stays so: with one more row,
    // it is longer if there is a new conversation, and only then does it call `onEndReached` again.
    const isWhole = isPriority || isComplete
    // A complete list of 45 asks for 46 rows. A regular list with 40 of 100 loaded asks for 40: a
    // poll reloads those 40, while a next page starts at offset 40 and so asks for rows 41 to 80.
    const limit = Math.max(MIN_PAGE_SIZE, isWhole ? Math.max(loaded, total) + 1 : loaded)
    const isPolled = !nextPage && !full
    // Up to 20 rows, the short poll would save nothing. Priority threads that aren't complete need
    // the longer fetch to get the missing ones.
    const isLong = loaded > MIN_PAGE_SIZE && (isComplete || !isPriority)
    const newest = isPolled && isLong ? yield* fetchNewestRows(type, shown, total) : undefined
    // A next page of a list that is already complete starts at 0 again, with a limit one above its
    // length, to find new conversations.
    const offset = nextPage && loaded < total ? loaded : 0
    const { rows, totalCount } = newest ?? (yield* fetchRows(type, limit, offset, isPolled))
    // The user may have signed out during the request. Without this second check, the rows would
    // still reach the store.
    if (!(yield* select(selectIsAuthorized))) {
      yield* put(getMessageThreadsFailure({ isPriority, nextPage, message: INVALID_DATA }))
      return
    }
    const current = yield* select(selectThreads)
    // Another page may have loaded meanwhile.
    const isPartial = newest || Object.keys(current).length > limit
    // A response for the whole range starts from an empty object, so conversations that have left
    // the list disappear. A partial one must keep the rows it doesn't cover.
    const threads = keepUnchanged(current, addRows(isPartial ? current : {}, rows))
    // With `nextPage`, `threads` may hold just the new page, which `reset: false` marks.
    const data = { threads, totalCount, isPriority, reset: !nextPage }
    // Must come before the repeated request, which takes its limit from the stored total: with 30
    // priority threads, a first load asks for 20 and the second for 31.
    yield* put(getMessageThreadsSuccess({ data, message: 'Threads fetched.' }))
    // Only now is it known how many requests there are.
    if (isPriority && !newest && totalCount > limit) yield* put(getMessageThreads({ type, full }))
  },
  (message, { payload: { type, nextPage } }) =>
    getMessageThreadsFailure({ isPriority: type === MSG_TYPE_PRIORITY, nextPage, message }),
)

/**
 * Both outcomes carry the `bookingId`, because `pollConversationWorker` waits for one that matches
 * its own.
 */
const fetchThread = quietWorker(
  'getMessageRequest',
  function* ({ payload: { bookingId } }: ReturnType<typeof getMessage>) {
    const { data } = yield* call(inquiryMessagesApi.fetchMessageApi, bookingId)
    yield* put(getMessageSuccess({ bookingId, data, message: 'Thread fetched.' }))
  },
  (message, { payload: { bookingId } }) => getMessageFailure({ bookingId, message }),
)

/** Returns false if there is no conversation to fetch, or nobody is signed in. */
export function* getMessageWorker(action: ReturnType<typeof getMessage>) {
  const { bookingId } = action.payload
  if (!bookingId || !(yield* select(selectIsAuthorized))) {
    // Even without a request there must be an outcome, or a poll of this conversation would keep
    // waiting.
    yield* put(getMessageFailure({ bookingId, message: INVALID_DATA }))
    return false
  }
  yield* call(fetchThread, action)
  return true
}

/**
 * Gives the messages the `body` and `ssoId` fields of the item passed to `addOnce`, plus their id.
 * A conversation without a thread gives an empty list.
 */
async function fetchMessages(bookingId: string) {
  const { data } = await inquiryMessagesApi.fetchMessageApi(bookingId)
  const messages = data.thread?.msgs ?? []
  return messages.map(({ msg_id: id, body = '', from }) => ({
    id,
    body,
    ssoId: from?.sso_id ?? '',
  }))
}

export const postMessageWorker = worker(
  'postMessageRequest',
  function* ({ payload: { bookingId, text: body } }: ReturnType<typeof postMessage>) {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    const booking = yield* select(selectBooking, bookingId)
    // Read before sending, so `existingIds` below can't include the new message. It is undefined
    // while no thread is loaded.
    const { thread: shown } = yield* select(selectConversation, bookingId)
    const message = { activeBooking: booking, activeThread: shown.thread, body, ssoId }
    yield* call(() =>
      addOnce(
        `message/${bookingId}`,
        { body, ssoId },
        {
          send: () => postMessageRequest(message),
          fetchExisting: () => fetchMessages(bookingId),
          existingIds: shown.thread?.msgs?.map(({ msg_id }) => msg_id),
        },
      ),
    )
    // The server needs a moment until the conversation includes the message.
    yield* delay(150)
    // On false, `getMessageFailure` has already been put, and neither the trigger nor the success
    // action follows.
    if (!(yield* call(getMessageWorker, getMessage({ bookingId })))) return
    addOSTrigger('action', InAppTriggers.MessageSent)
    yield* put(postMessageSuccess({ bookingId, message: 'Message sent.' }))
  },
  (message, { payload }) => postMessageFailure({ ...payload, message }),
)

export const postMessageReadWorker = quietWorker(
  'postMessageReadRequest',
  function* ({ payload }: ReturnType<typeof postMessageRead>) {
    const { messageId, toSsoId, fromSsoId } = payload
    // The pair form of `call` keeps `EncryptedSession` as `this` inside `get`.
    const { ssoid } = yield* call([EncryptedSession, 'get'])
    // Only the recipient marks a message as read. A message from support is marked by any user who sees it.
    if (toSsoId && toSsoId !== ssoid && fromSsoId !== 'help') return
    const { data } = yield* call(inquiryMessagesApi.markThreadAsReadApi, messageId)
    yield* put(postMessageReadSuccess({ data, message: 'Message read.' }))
    // The stored count may be out of date once a message is read, so it is fetched again rather
    // than reduced by one.
    yield* put(getUnreadCount())
  },
  (message) => postMessageReadFailure({ message }),
)

export const getUnreadCountWorker = quietWorker(
  'getUnreadCountRequest',
  function* () {
    // Signed-out users get a count of 0 as a success, without a request, which also ends the wait
    // of the inbox poll.
    let data = 0
    if (yield* select(selectIsAuthorized)) {
      const ssoId = (yield* select(ssoIdSelector)) ?? ''
      const response = yield* call(inquiryMessagesApi.fetchUnreadCountApi, ssoId)
      data = response.data.thread_count
    }
    yield* put(getUnreadCountSuccess({ data, message: 'Message thread count fetched.' }))
  },
  (message) => getUnreadCountFailure({ message }),
)
