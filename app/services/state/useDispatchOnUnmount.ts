import type { Action } from '@reduxjs/toolkit'
import { useLayoutEffect } from 'react'
import { useDispatch } from 'react-redux'

/** How many screens wait to dispatch an action. */
const screens = new Map<string, number>()

/**
 * Dispatches an action that ends a step, such as a checkout or a change, once that is left. The same step may be
 * open in a screen below, to which the way back leads: the last one ends it.
 *
 * The step's booking or listing often stays on the screen below. What is about that as a whole needs no such
 * action: `keptWhileMounted` forgets it.
 */
export function useDispatchOnUnmount(end: Action) {
  const dispatch = useDispatch()
  const text = JSON.stringify(end)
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
