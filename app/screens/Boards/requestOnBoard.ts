import { call, select } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { getBoardRequest } from 'app/records/boards/boardSlice'
import { selectIsBoardNotFound, selectListingOnBoard } from 'app/records/boards/boardsSelectors'
import { isNotFound } from 'app/services/server/classifyError'
import { getBoardWorker } from './boardsWorkers'

/**
 * Sends a request about a board, or about a listing on it. On a 404 it refetches the board, which updates its
 * screens, and throws an error that says whether the board or the listing is missing.
 */
export function* requestOnBoard<Result>(
  externalId: string,
  send: () => Promise<Result>,
  attachmentId?: string,
) {
  try {
    return yield* call(send)
  } catch (error) {
    if (!isNotFound(error)) throw error
    yield* call(getBoardWorker, getBoardRequest({ externalId }))
    if (yield* select(selectIsBoardNotFound, externalId)) {
      throw new UserFacingError(localized('screens.board.gone'), { cause: error })
    }
    if (attachmentId && !(yield* select(selectListingOnBoard, externalId, attachmentId))) {
      throw new UserFacingError(localized('screens.board.space_gone'), { cause: error })
    }
    throw error
  }
}
