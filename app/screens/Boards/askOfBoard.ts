import { call, select } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import { ReadableError } from 'app/i18n/ReadableError'
import { getBoardRequest } from 'app/records/boards/boardSlice'
import { selectIsBoardGone, selectListingOnBoard } from 'app/records/boards/boardsSelectors'
import { isGone } from 'app/services/server/readFailure'
import { getBoardWorker } from './boardsWorkers'

/**
 * Asks the server for something on a board, or on a listing there. Where it finds that no more, the board is read
 * anew: its screens show what is left of it, and the failure says what is gone.
 */
export function* askOfBoard<Answer>(
  externalId: string,
  ask: () => Promise<Answer>,
  attachmentId?: string,
) {
  try {
    return yield* call(ask)
  } catch (error) {
    if (!isGone(error)) throw error
    yield* call(getBoardWorker, getBoardRequest({ externalId }))
    if (yield* select(selectIsBoardGone, externalId)) {
      throw new ReadableError(localized('screens.board.gone'), { cause: error })
    }
    if (attachmentId && !(yield* select(selectListingOnBoard, externalId, attachmentId))) {
      throw new ReadableError(localized('screens.board.space_gone'), { cause: error })
    }
    throw error
  }
}
