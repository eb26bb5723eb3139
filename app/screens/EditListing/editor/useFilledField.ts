import type { UnknownAction } from '@reduxjs/toolkit'
import { useLayoutEffect, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { selectActiveListingId } from 'app/records/listings/listingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

/**
 * Fills the field of an editor with what is stored: when the editor opens, and whenever that has
 * changed. A record that comes again with the same leaves alone what the host has typed since, and so
 * does another listing that a screen above looks at.
 */
export function useFilledField(fill: UnknownAction, source = '') {
  const dispatch = useDispatch()
  const openId = useAppSelector(selectActiveListingId)
  const [ownId] = useState(openId)
  const isOwn = !ownId || openId === ownId
  const filled = useRef('')
  const stored = JSON.stringify(fill) + source
  // Before the first drawing, which would otherwise show an empty field as a mistake.
  useLayoutEffect(() => {
    if (!isOwn || filled.current === stored) return
    filled.current = stored
    dispatch(fill)
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the action is made anew at each drawing
  }, [dispatch, isOwn, stored])
}
