import type { UnknownAction } from '@reduxjs/toolkit'
import { useLayoutEffect } from 'react'
import { useDispatch } from 'react-redux'

/**
 * Fills the field of an editor with what is stored: when the editor opens, and whenever that has
 * changed. A record that comes again with the same leaves alone what the host has typed since.
 */
export function useFilledField(fill: UnknownAction, source = '') {
  const dispatch = useDispatch()
  const stored = JSON.stringify(fill) + source
  // Before the first drawing, which would otherwise show an empty field as a mistake.
  useLayoutEffect(() => {
    dispatch(fill)
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the action is made anew at each drawing
  }, [dispatch, stored])
}
