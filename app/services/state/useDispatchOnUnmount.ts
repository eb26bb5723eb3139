import type { Action } from '@reduxjs/toolkit'
import { useLayoutEffect } from 'react'
import { useDispatch } from 'react-redux'

/** How many mounted screens are going to dispatch an action, by its JSON text. */
const screens = new Map<string, number>()

/**
 * Dispatches an action that resets a step, such as a checkout or a change, when its screen unmounts. If the same step
 * is also open in a screen below, only the last one dispatches it.
 *
 * The booking or listing of the step often stays open in the screen below. State that belongs to it as a whole needs
 * no such action: `keptWhileMounted` deletes it.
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
