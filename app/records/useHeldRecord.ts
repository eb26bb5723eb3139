import type { Action } from '@reduxjs/toolkit'
import { useEffect } from 'react'
import { useStore } from 'react-redux'
import { useLinkedAgain } from 'app/navigation/useLinkedAgain'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { FAILURE, IDLE, LOADING } from 'app/services/values/constants'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import type { HeldRecords } from './heldRecords'

type Kind<T> = {
  select: (state: RootState) => HeldRecords<T>
  hold: (id: string) => Action
  drop: (id: string) => Action
  read: (id: string) => Action
}

export type HoldOptions = {
  /** The screen is an entrance to the record: it shows what the server says now. */
  isReadAnew?: boolean
}

/**
 * The record that a screen was opened for. It is read when nobody has done so yet. The id may be empty
 * until another record is there that names it.
 */
export function useHeldRecord<T>(
  { select, hold, drop, read }: Kind<T>,
  id: string,
  { isReadAnew = false }: HoldOptions = {},
) {
  const { dispatch, getState } = useStore<RootState>()
  const value = useAppSelector((state) => select(state)[id]?.value ?? null)
  const status = useAppSelector((state) => select(state)[id]?.status ?? IDLE)
  const hasFailed = status === FAILURE

  const load = () => {
    if (id) dispatch(read(id))
  }
  useRetryOnReconnect(hasFailed, load)
  useLinkedAgain(() => {
    if (isReadAnew) load()
  })

  useEffect(() => {
    if (!id) return
    dispatch(hold(id))
    const isUnread = select(getState())[id]?.status === IDLE
    if (isReadAnew || isUnread) dispatch(read(id))
    return () => void dispatch(drop(id))
  }, [dispatch, getState, select, hold, drop, read, id, isReadAnew])

  return { value, isLoading: status === LOADING, hasFailed, load }
}
