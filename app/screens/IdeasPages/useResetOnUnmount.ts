import type { ActionCreatorWithoutPayload } from '@reduxjs/toolkit'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'

const latestVisits = new Map<string, object>()

/**
 * Resets a screen's state in the store, before the screen loads anything and when it unmounts. While it slides
 * out, the same screen may have been opened again: the state then belongs to the new one and stays.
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
