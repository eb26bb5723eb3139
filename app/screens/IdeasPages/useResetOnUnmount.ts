import type { ActionCreatorWithoutPayload } from '@reduxjs/toolkit'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'

const latestVisits = new Map<string, object>()

/**
 * Empties a screen's part of the store before the screen loads anything, and when it closes. While
 * it slides away the same screen may have been opened again; the state is then that one's.
 */
export function useResetOnUnmount(clear: ActionCreatorWithoutPayload) {
  const dispatch = useDispatch()
  useEffect(() => {
    const visit = {}
    latestVisits.set(clear.type, visit)
    dispatch(clear())
    return () => {
      if (latestVisits.get(clear.type) === visit) dispatch(clear())
    }
  }, [dispatch, clear])
}
