import { call, put, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { dictionary, list, needed, record, text } from 'app/basics/shape'
import { forgetAllPicked } from 'app/platform/photos/pickedFiles'
import { secureStore } from 'app/platform/storage/secureStore'
import { inTurn } from 'app/services/state/inTurn'
import { quietWorker } from 'app/services/state/worker'
import { ssoIdSelector } from 'app/session/userSelectors'
import { chatAttachment } from './chat/chatRequests'
import { selectUnsentWords } from './messagesSelectors'
import { restoreUnsentWords } from './messagesSlice'

const KEY = 'corvantiaUnsentWords'

const message = record({
  id: needed(text()),
  text: text(''),
  type: () => 'regular' as const,
  created_at: needed(text()),
  user: needed(record({ id: needed(text()) })),
  attachments: list(chatAttachment, []),
  // Of one that was on its way nobody has heard whether it arrived.
  status: () => 'failed' as const,
})

const unsentWords = record({
  userId: needed(text()),
  drafts: dictionary(text(), {}),
  undelivered: dictionary(list(message), {}),
})

/** Gives the user back what the app was closed with. Another user's words are deleted unread. */
export function* restoreUnsentWorker() {
  try {
    yield* inTurn(KEY, function* () {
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
  yield* inTurn(KEY, function* () {
    const { drafts, undelivered } = yield* select(selectUnsentWords)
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
