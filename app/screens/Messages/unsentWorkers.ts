import { call, put, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { dictionary, list, required, record, text } from 'app/basics/schema'
import { forgetAllPicked } from 'app/platform/photos/pickedFiles'
import { secureStore } from 'app/platform/storage/secureStore'
import { inQueue } from 'app/services/state/inQueue'
import { quietWorker } from 'app/services/state/worker'
import { ssoIdSelector } from 'app/session/userSelectors'
import { chatAttachment } from './chat/chatRequests'
import { selectUnsentMessages } from './messagesSelectors'
import { restoreUnsentWords } from './messagesSlice'

const KEY = 'corvantiaUnsentWords'

const message = record({
  id: required(text()),
  text: text(''),
  type: () => 'regular' as const,
  created_at: required(text()),
  user: required(record({ id: required(text()) })),
  attachments: list(chatAttachment, []),
  // Of one that was on its way nobody has heard whether it arrived.
  status: () => 'failed' as const,
})

const unsentWords = record({
  userId: required(text()),
  drafts: dictionary(text(), {}),
  undelivered: dictionary(list(message), {}),
})

/** Gives the user back what the app was closed with. Another user's words are deleted unread. */
export function* restoreUnsentWorker() {
  try {
    yield* inQueue(KEY, function* () {
      const stored = yield* call(secureStore.getItem, KEY)
      if (!stored) return
      const words = unsentWords(JSON.parse(stored))
      const userId = yield* select(ssoIdSelector)
      if (words && words.userId === userId) yield* put(restoreUnsentWords(words))
      else yield* call(secureStore.removeItem, KEY)
    })
  } catch (error) {
    reportFailure('restoreUnsentWords', error)
  }
}

/** Keeps on the device, for its user, what has been written and not sent. */
export const keepUnsentWorker = quietWorker('keepUnsentWords', function* () {
  yield* inQueue(KEY, function* () {
    const { drafts, undelivered } = yield* select(selectUnsentMessages)
    const userId = yield* select(ssoIdSelector)
    const isEmpty = ![...Object.values(drafts), ...Object.values(undelivered)].some(
      (words) => words?.length,
    )
    if (isEmpty) yield* call(secureStore.removeItem, KEY)
    else yield* call(secureStore.setItem, KEY, JSON.stringify({ userId, drafts, undelivered }))
  })
})

/** Files that were picked wait for their message as long as the app runs and its user stays. */
export function* forgetFilesWorker() {
  try {
    yield* call(forgetAllPicked)
  } catch (error) {
    reportFailure('forgetAllPicked', error)
  }
}
