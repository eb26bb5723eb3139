import type { UnknownAction } from '@reduxjs/toolkit'
import { useLayoutEffect } from 'react'
import { useDispatch } from 'react-redux'

/**
 * Fills the field of an editor with what is stored: when the editor opens, and whenever the record
 * that holds it has changed.
 */
export function useFilledField(record: unknown, fill: () => UnknownAction) {
  const dispatch = useDispatch()
  // Before the first drawing, which would otherwise show an empty field as a mistake.
  useLayoutEffect(() => {
    dispatch(fill())
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only the record tells when
  }, [dispatch, record])
}
