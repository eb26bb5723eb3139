import { call, select } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import { ReadableError } from 'app/i18n/ReadableError'
import { getBoardRequest } from 'app/records/boards/boardSlice'
import { selectIsBoardGone } from 'app/records/boards/boardsSelectors'
import { isGone } from 'app/services/server/readFailure'
import { getBoardWorker } from './boardsWorkers'

/**
 * Asks the server for something on a board. Where it finds that no more, the board is read anew: its screens
 * show what is left of it, and the failure says so when it is gone itself.
 */
export function* askOfBoard<Answer>(externalId: string, ask: () => Promise<Answer>) {
  try {
    return yield* call(ask)
  } catch (error) {
    if (!isGone(error)) throw error
    yield* call(getBoardWorker, getBoardRequest({ externalId }))
    if (!(yield* select(selectIsBoardGone, externalId))) throw error
    throw new ReadableError(localized('screens.board.gone'), { cause: error })
  }
}
