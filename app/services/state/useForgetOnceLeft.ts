import type { Action } from '@reduxjs/toolkit'
import { useLayoutEffect } from 'react'
import { useDispatch } from 'react-redux'

/** How many screens need what an action forgets. */
const screens = new Map<string, number>()

/**
 * Dispatches an action that forgets what a screen shows, once that is left. The same record may be open in a
 * screen below, to which the way back leads: the last one forgets it.
 */
export function useForgetOnceLeft(forget: Action) {
  const dispatch = useDispatch()
  const text = JSON.stringify(forget)
  useLayoutEffect(() => {
    screens.set(text, (screens.get(text) ?? 0) + 1)
    return () => {
      const others = (screens.get(text) ?? 1) - 1
      if (others > 0) return void screens.set(text, others)
      screens.delete(text)
      dispatch(JSON.parse(text))
    }
  }, [dispatch, text])
}
