import { NavigationContext } from '@react-navigation/native'
import type { Action } from '@reduxjs/toolkit'
import { use, useCallback, useRef } from 'react'
import { useStore } from 'react-redux'
import { FAILURE, IDLE, LOADING } from 'app/basics/constants'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { useRetryWithBackoff } from 'app/services/server/useRetryWithBackoff'
import type { RecordKey, Shown } from 'app/services/state/keptById'
import { useKeptRecord } from 'app/services/state/useKeptRecord'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { initialRecord, type LoadedRecord } from './loadedRecord'

type Kind<T> = {
  key: RecordKey
  select: (state: RootState) => Shown<LoadedRecord<T>>
  read: (id: string, isQuiet?: boolean) => Action
}

export type LoadOptions = {
  /** The screen is an entrance to the record: it shows what the server says now. */
  refetchOnOpen?: boolean
}

/**
 * The record that a screen was opened for. It is read when nobody has done so yet, and again, below what is
 * shown, whenever the user comes back. The id may be empty until another record is there that names it.
 */
export function useLoadedRecord<T>(
  { key, select, read }: Kind<T>,
  id: string,
  { refetchOnOpen = false }: LoadOptions = {},
) {
  const { dispatch, getState } = useStore<RootState>()
  const { value, status, backgroundStatus } = useAppSelector(
    (state) => select(state)[id]?.state ?? initialRecord,
  )
  const hasFailed = status === FAILURE

  const load = () => {
    if (id) dispatch(read(id))
  }
  useRetryOnReconnect(hasFailed && value === null, load)

  const readQuietly = useCallback(() => {
    // Several parts of a screen may show the same record.
    const { status, backgroundStatus } = select(getState())[id]?.state ?? initialRecord
    if (status !== LOADING && backgroundStatus !== LOADING) dispatch(read(id, true))
  }, [dispatch, getState, select, read, id])
  // What was read before stays on the screen, and nothing tells that it may no longer be true.
  const hasFailedUnseen =
    backgroundStatus === FAILURE || (hasFailed && value !== null && backgroundStatus !== LOADING)
  const navigation = use(NavigationContext)
  useRetryWithBackoff(hasFailedUnseen, () => {
    // Whoever comes back to the screen has it read anew in any case.
    if (navigation?.isFocused() !== false) readQuietly()
  })

  useKeptRecord(key, id)
  const openId = useRef('')
  useOnScreenFocus(
    useCallback(() => {
      if (!id) return
      const isOpen = openId.current === id
      openId.current = id
      const isUnread = select(getState())[id]?.state.status === IDLE
      if (isUnread || (refetchOnOpen && !isOpen)) dispatch(read(id))
      else if (isOpen) readQuietly()
    }, [dispatch, getState, select, read, id, refetchOnOpen, readQuietly]),
  )

  return { value, isLoading: status === LOADING, hasFailed, load }
}
