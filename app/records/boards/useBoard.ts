import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { dropBoard, holdBoard } from './boardSlice'

/**
 * Keeps a board for as long as the screen shows it. Its own screen reads it on each visit, and the others
 * open above that one.
 */
export function useBoard(externalId: string | undefined) {
  const dispatch = useDispatch()
  useEffect(() => {
    if (!externalId) return
    dispatch(holdBoard(externalId))
    return () => void dispatch(dropBoard(externalId))
  }, [dispatch, externalId])
}
