import { NavigationContext } from '@react-navigation/native'
import type { Action } from '@reduxjs/toolkit'
import { use, useCallback, useRef } from 'react'
import { useStore } from 'react-redux'
import { FAILURE, IDLE, LOADING } from 'app/basics/constants'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { useRetryWithBackoff } from 'app/services/server/useRetryWithBackoff'
import type { RecordKey, KeptWhileMounted } from 'app/services/state/keptById'
import { useKeptRecord } from 'app/services/state/useKeptRecord'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { initialRecord, type LoadedRecord } from './loadedRecord'

type Kind<T> = {
  key: RecordKey
  select: (state: RootState) => KeptWhileMounted<LoadedRecord<T>>
  loadAction: (id: string, inBackground?: boolean) => Action
}

export type LoadOptions = {
  /** Refetches when the screen opens, even if the record is loaded already: for entry points to a record. */
  refetchOnOpen?: boolean
}

/**
 * Loads the record that a screen was opened for, unless it is loaded already. Refetches it in the background
 * whenever the user returns to the screen or to the app (refetch on focus). The id may be empty while the record
 * that contains it is still loading.
 */
export function useLoadedRecord<T>(
  { key, select, loadAction }: Kind<T>,
  id: string,
  { refetchOnOpen = false }: LoadOptions = {},
) {
  const { dispatch, getState } = useStore<RootState>()
  const { value, status, backgroundStatus, isNotFound } = useAppSelector(
    (state) => select(state)[id]?.state ?? initialRecord,
  )
  const hasFailed = status === FAILURE

  const load = () => {
    if (id) dispatch(loadAction(id))
  }
  useRetryOnReconnect(hasFailed && value === null, load)

  const refetchInBackground = useCallback(() => {
    // Several components of a screen may use the same record: one refetch is enough.
    const { status, backgroundStatus } = select(getState())[id]?.state ?? initialRecord
    if (status !== LOADING && backgroundStatus !== LOADING) dispatch(loadAction(id, true))
  }, [dispatch, getState, select, loadAction, id])
  // The stale value stays on the screen without an error, so the user has no reason to retry.
  const hasRefetchFailed =
    backgroundStatus === FAILURE || (hasFailed && value !== null && backgroundStatus !== LOADING)
  const navigation = use(NavigationContext)
  useRetryWithBackoff(hasRefetchFailed && !isNotFound, () => {
    // A screen that isn't focused refetches on focus anyway.
    if (navigation?.isFocused() !== false) refetchInBackground()
  })

  useKeptRecord(key, id)
  const openId = useRef('')
  useOnScreenFocus(
    useCallback(() => {
      if (!id) return
      const isOpen = openId.current === id
      openId.current = id
      const isNotLoaded = select(getState())[id]?.state.status === IDLE
      if (isNotLoaded || (refetchOnOpen && !isOpen)) dispatch(loadAction(id))
      else if (isOpen) refetchInBackground()
    }, [dispatch, getState, select, loadAction, id, refetchOnOpen, refetchInBackground]),
  )

  return { value, isLoading: status === LOADING, hasFailed, isNotFound, load }
}
