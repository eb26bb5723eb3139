import type { Action } from '@reduxjs/toolkit'
import { useEffect } from 'react'
import { useStore } from 'react-redux'
import { useLinkedAgain } from 'app/navigation/useLinkedAgain'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import type { RecordKey, Shown } from 'app/services/state/keptById'
import { useKeptRecord } from 'app/services/state/useKeptRecord'
import { FAILURE, IDLE, LOADING } from 'app/services/values/constants'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { unread, type LoadedRecord } from './loadedRecord'

type Kind<T> = {
  key: RecordKey
  select: (state: RootState) => Shown<LoadedRecord<T>>
  read: (id: string) => Action
}

export type LoadOptions = {
  /** The screen is an entrance to the record: it shows what the server says now. */
  isReadAnew?: boolean
}

/**
 * The record that a screen was opened for. It is read when nobody has done so yet. The id may be empty
 * until another record is there that names it.
 */
export function useLoadedRecord<T>(
  { key, select, read }: Kind<T>,
  id: string,
  { isReadAnew = false }: LoadOptions = {},
) {
  const { dispatch, getState } = useStore<RootState>()
  const { value, status } = useAppSelector((state) => select(state)[id]?.state ?? unread)
  const hasFailed = status === FAILURE

  const load = () => {
    if (id) dispatch(read(id))
  }
  useRetryOnReconnect(hasFailed, load)
  useLinkedAgain(() => {
    if (isReadAnew) load()
  })

  useKeptRecord(key, id)
  useEffect(() => {
    if (!id) return
    const isUnread = select(getState())[id]?.state.status === IDLE
    if (isReadAnew || isUnread) dispatch(read(id))
  }, [dispatch, getState, select, read, id, isReadAnew])

  return { value, isLoading: status === LOADING, hasFailed, load }
}
