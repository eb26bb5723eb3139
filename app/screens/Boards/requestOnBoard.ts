import { call, select } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { getBoardRequest } from 'app/records/boards/boardSlice'
import { selectIsBoardGone, selectListingOnBoard } from 'app/records/boards/boardsSelectors'
import { isNotFound } from 'app/services/server/classifyError'
import { getBoardWorker } from './boardsWorkers'

/**
 * Asks the server for something on a board, or on a listing there. Where it finds that no more, the board is read
 * anew: its screens show what is left of it, and the failure says what is gone.
 */
export function* requestOnBoard<Answer>(
  externalId: string,
  ask: () => Promise<Answer>,
  attachmentId?: string,
) {
  try {
    return yield* call(ask)
  } catch (error) {
    if (!isNotFound(error)) throw error
    yield* call(getBoardWorker, getBoardRequest({ externalId }))
    if (yield* select(selectIsBoardGone, externalId)) {
      throw new UserFacingError(localized('screens.board.gone'), { cause: error })
    }
    if (attachmentId && !(yield* select(selectListingOnBoard, externalId, attachmentId))) {
      throw new UserFacingError(localized('screens.board.space_gone'), { cause: error })
    }
    throw error
  }
}
