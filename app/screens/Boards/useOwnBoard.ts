import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { useAppSelector } from 'app/session/useAppSelector'
import {
  selectBoardExternalId,
  selectIsBoardLoadFailed,
  selectOpenBoardExternalId,
} from 'app/records/boards/boardsSelectors'
import { getBoardRequest } from 'app/records/boards/boardSlice'

/**
 * Keeps a screen with the board that was open when it was: a link that was followed in between may have
 * opened another one.
 */
export function useOwnBoard() {
  const dispatch = useDispatch()
  const openId = useAppSelector(selectOpenBoardExternalId)
  const [externalId] = useState(openId)
  const isHeld = useAppSelector(selectBoardExternalId) === externalId
  const hasFailed = useAppSelector(selectIsBoardLoadFailed) && !isHeld

  const load = () => {
    if (externalId) dispatch(getBoardRequest(externalId))
  }
  useRunWhileFocused(() => {
    if (openId !== externalId) load()
  }, [openId ?? ''])

  return { isHeld, hasFailed, load }
}
