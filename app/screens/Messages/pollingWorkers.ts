import { createAction, type Action } from '@reduxjs/toolkit'
import type { ActionPattern } from 'redux-saga/effects'
import { all, call, put, take } from 'typed-redux-saga'
import { MSG_TYPE_PRIORITY, MSG_TYPE_REGULAR } from 'app/basics/constants'
import { isAppActive } from 'app/platform/device/appState'
import { cancelOn } from 'app/services/state/cancelOn'
import { pollUntil } from 'app/services/state/pollUntil'
import {
  getMessage,
  getMessageFailure,
  getMessageIdle,
  getMessageSuccess,
  getMessageThreads,
  getMessageThreadsFailure,
  getMessageThreadsSuccess,
  getUnreadCount,
  getUnreadCountFailure,
  getUnreadCountSuccess,
} from './messagesSlice'

/** Polls the inbox until `stopInboxPolling`, or until nobody sees it. */
export const startInboxPolling = createAction('messages/startInboxPolling')
export const stopInboxPolling = createAction('messages/stopInboxPolling')

/** Polls a conversation until its `getMessageIdle`. */
export const startConversationPolling = createAction<{ bookingId: string }>(
  'messages/startConversationPolling',
)

const TIME_BETWEEN_LOADS = 6000

/** Dispatches a request and waits for its outcome: requests to a slow server don't pile up. */
const requestAndWait = (request: Action, outcome: ActionPattern) =>
  all([take(outcome), put(request)])

const isThreadsOutcome = (isPriority: boolean) => (action: Action) =>
  (getMessageThreadsSuccess.match(action) && action.payload.data.isPriority === isPriority) ||
  (getMessageThreadsFailure.match(action) && action.payload.isPriority === isPriority)

export const pollInboxWorker = cancelOn(stopInboxPolling, function* () {
  yield* pollUntil({ every: TIME_BETWEEN_LOADS }, function* (run) {
    const full = run === 1
    // In a hidden browser tab it would go on for days. The screen starts it again when the user is back.
    if (!full && !isAppActive()) return true
    yield* all([
      requestAndWait(getUnreadCount(), [getUnreadCountSuccess, getUnreadCountFailure]),
      requestAndWait(getMessageThreads({ type: MSG_TYPE_PRIORITY, full }), isThreadsOutcome(true)),
      requestAndWait(getMessageThreads({ type: MSG_TYPE_REGULAR, full }), isThreadsOutcome(false)),
    ])
    return false
  })
})

export function* pollConversationWorker({ payload }: ReturnType<typeof startConversationPolling>) {
  const isForConversation =
    (...actions: (typeof getMessageIdle | typeof getMessageSuccess | typeof getMessageFailure)[]) =>
    (action: Action) =>
      actions.some((one) => one.match(action) && action.payload.bookingId === payload.bookingId)
  const poll = cancelOn(isForConversation(getMessageIdle), function* () {
    yield* pollUntil({ every: TIME_BETWEEN_LOADS }, function* () {
      yield* requestAndWait(
        getMessage(payload),
        isForConversation(getMessageSuccess, getMessageFailure),
      )
    })
  })
  yield* call(poll)
}
