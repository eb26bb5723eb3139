import { NavigationContext } from '@react-navigation/native'
import type { Action } from '@reduxjs/toolkit'
import { use, useCallback, useRef } from 'react'
import { useStore } from 'react-redux'
import { FAILURE, IDLE, LOADING } from 'app/basics/constants'
import { useArrival } from 'app/navigation/useArrival'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { useRetryUnseen } from 'app/services/server/useRetryUnseen'
import type { RecordKey, Shown } from 'app/services/state/keptById'
import { useKeptRecord } from 'app/services/state/useKeptRecord'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { unread, type LoadedRecord } from './loadedRecord'

type Kind<T> = {
  key: RecordKey
  select: (state: RootState) => Shown<LoadedRecord<T>>
  read: (id: string, isQuiet?: boolean) => Action
}

export type LoadOptions = {
  /** The screen is an entrance to the record: it shows what the server says now. */
  isReadAnew?: boolean
}

/**
 * The record that a screen was opened for. It is read when nobody has done so yet, and again, below what is
 * shown, whenever the user comes back. The id may be empty until another record is there that names it.
 */
export function useLoadedRecord<T>(
  { key, select, read }: Kind<T>,
  id: string,
  { isReadAnew = false }: LoadOptions = {},
) {
  const { dispatch, getState } = useStore<RootState>()
  const { value, status, quietStatus } = useAppSelector(
    (state) => select(state)[id]?.state ?? unread,
  )
  const hasFailed = status === FAILURE

  const load = () => {
    if (id) dispatch(read(id))
  }
  useRetryOnReconnect(hasFailed && value === null, load)

  const readQuietly = useCallback(() => {
    // Several parts of a screen may show the same record.
    const { status, quietStatus } = select(getState())[id]?.state ?? unread
    if (status !== LOADING && quietStatus !== LOADING) dispatch(read(id, true))
  }, [dispatch, getState, select, read, id])
  // What was read before stays on the screen, and nothing tells that it may no longer be true.
  const hasFailedUnseen =
    quietStatus === FAILURE || (hasFailed && value !== null && quietStatus !== LOADING)
  const navigation = use(NavigationContext)
  useRetryUnseen(hasFailedUnseen, () => {
    // Whoever comes back to the screen has it read anew in any case.
    if (navigation?.isFocused() !== false) readQuietly()
  })

  useKeptRecord(key, id)
  const openId = useRef('')
  useArrival(
    useCallback(() => {
      if (!id) return
      const isOpen = openId.current === id
      openId.current = id
      const isUnread = select(getState())[id]?.state.status === IDLE
      if (isUnread || (isReadAnew && !isOpen)) dispatch(read(id))
      else if (isOpen) readQuietly()
    }, [dispatch, getState, select, read, id, isReadAnew, readQuietly]),
  )

  return { value, isLoading: status === LOADING, hasFailed, load }
}
