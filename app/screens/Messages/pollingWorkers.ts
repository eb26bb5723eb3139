import { createAction, type Action } from '@reduxjs/toolkit'
import type { ActionPattern } from 'redux-saga/effects'
import { all, call, put, take } from 'typed-redux-saga'
import { MSG_TYPE_PRIORITY, MSG_TYPE_REGULAR } from 'app/basics/constants'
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

/** Keeps the inbox up to date until it is left. */
export const startInboxPolling = createAction('messages/followInbox')
export const stopInboxPolling = createAction('messages/leaveInbox')

/** Keeps a conversation up to date until `getMessageIdle` leaves it. */
export const startConversationPolling = createAction<{ bookingId: string }>(
  'messages/followConversation',
)

const TIME_BETWEEN_LOADS = 6000

/** Asks, and waits until that has been answered. So a slow server is not asked more and more. */
const ask = (question: Action, answer: ActionPattern) => all([take(answer), put(question)])

const areRows = (isPriority: boolean) => (action: Action) =>
  (getMessageThreadsSuccess.match(action) && action.payload.data.isPriority === isPriority) ||
  (getMessageThreadsFailure.match(action) && action.payload.isPriority === isPriority)

export const followInboxWorker = cancelOn(stopInboxPolling, function* () {
  yield* pollUntil({ every: TIME_BETWEEN_LOADS }, function* (run) {
    const full = run === 1
    yield* all([
      ask(getUnreadCount(), [getUnreadCountSuccess, getUnreadCountFailure]),
      ask(getMessageThreads({ type: MSG_TYPE_PRIORITY, full }), areRows(true)),
      ask(getMessageThreads({ type: MSG_TYPE_REGULAR, full }), areRows(false)),
    ])
  })
})

export function* followConversationWorker({
  payload,
}: ReturnType<typeof startConversationPolling>) {
  const isOfThis =
    (...actions: (typeof getMessageIdle | typeof getMessageSuccess | typeof getMessageFailure)[]) =>
    (action: Action) =>
      actions.some((one) => one.match(action) && action.payload.bookingId === payload.bookingId)
  const follow = cancelOn(isOfThis(getMessageIdle), function* () {
    yield* pollUntil({ every: TIME_BETWEEN_LOADS }, function* () {
      yield* ask(getMessage(payload), isOfThis(getMessageSuccess, getMessageFailure))
    })
  })
  yield* call(follow)
}
