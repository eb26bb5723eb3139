import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import { setupListeners } from '@reduxjs/toolkit/query'
import { onAppActive } from 'app/platform/device/appState'
import { onNetworkChange } from 'app/platform/device/network'
import { EncryptedSession } from 'app/services/session/session'
import { corvantiaApi } from './corvantiaApi'

type Dispatch = ThunkDispatch<unknown, unknown, UnknownAction>

/** Clears the cache when the user signs out, or another one signs in. */
async function resetCacheOnUserChange(dispatch: Dispatch) {
  let userId: string | null | undefined
  EncryptedSession.subscribe(({ ssoid, isRevoked }) => {
    if (isRevoked) return
    if (userId !== undefined && ssoid !== userId) dispatch(corvantiaApi.util.resetApiState())
    userId = ssoid
  })
  const session = await EncryptedSession.get().catch(() => null)
  userId ??= session?.ssoid ?? null
}

/** Refetches queries when the app becomes active or the connection returns. The store calls it once. */
export function setupQueryListeners(dispatch: Dispatch) {
  void resetCacheOnUserChange(dispatch)
  return setupListeners(dispatch, (_dispatch, { onFocus, onFocusLost, onOnline, onOffline }) => {
    const stops = [
      onAppActive((isActive) => dispatch(isActive ? onFocus() : onFocusLost())),
      onNetworkChange((isOnline) => dispatch(isOnline ? onOnline() : onOffline())),
    ]
    return () => stops.forEach((stop) => stop())
  })
}
