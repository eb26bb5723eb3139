import { call, put, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { record, array, number, required, object, string } from 'app/basics/schema'
import { deleteAllPickedFiles } from 'app/platform/photos/pickedFiles'
import { secureStore } from 'app/platform/storage/secureStore'
import { inQueue } from 'app/services/state/inQueue'
import { quietWorker } from 'app/services/state/worker'
import { ssoIdSelector } from 'app/session/userSelectors'
import { chatAttachment } from './chat/chatRequests'
import { selectUnsentMessages } from './messagesSelectors'
import { restoreUnsentMessages } from './messagesSlice'

const KEY = 'corvantiaUnsentWords'

const message = object({
  id: required(string()),
  text: string(''),
  type: () => 'regular' as const,
  created_at: required(string()),
  user: required(object({ id: required(string()) })),
  attachments: array(chatAttachment, []),
  // If it was still being sent, the outcome is unknown.
  status: () => 'failed' as const,
})

const unsentMessages = object({
  userId: required(string()),
  drafts: record(string(), {}),
  undelivered: record(array(message), {}),
  unconfirmed: record(object({ text: required(string()), copies: required(number()) }), {}),
})

/** Restores the user's unsent messages at the app's start. Those of another user are deleted. */
export function* restoreUnsentWorker() {
  try {
    yield* inQueue(KEY, function* () {
      const stored = yield* call(secureStore.getItem, KEY)
      if (!stored) return
      const unsent = unsentMessages(JSON.parse(stored))
      const userId = yield* select(ssoIdSelector)
      if (unsent && unsent.userId === userId) yield* put(restoreUnsentMessages(unsent))
      else yield* call(secureStore.removeItem, KEY)
    })
  } catch (error) {
    reportFailure('restoreUnsentWords', error)
  }
}

/** Persists the user's unsent messages on the device. */
export const saveUnsentWorker = quietWorker('keepUnsentWords', function* () {
  yield* inQueue(KEY, function* () {
    const unsent = yield* select(selectUnsentMessages)
    const userId = yield* select(ssoIdSelector)
    const isEmpty = ![...Object.values(unsent.drafts), ...Object.values(unsent.undelivered)].some(
      (one) => one?.length,
    )
    if (isEmpty) yield* call(secureStore.removeItem, KEY)
    else yield* call(secureStore.setItem, KEY, JSON.stringify({ userId, ...unsent }))
  })
})

/** Deletes the picked files that a previous run of the app, or a previous user, has left. */
export function* deletePickedFilesWorker() {
  try {
    yield* call(deleteAllPickedFiles)
  } catch (error) {
    reportFailure('forgetAllPicked', error)
  }
}
