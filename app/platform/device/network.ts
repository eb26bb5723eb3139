import type * as NetInfo from '@react-native-community/netinfo'
import { optional } from './optional'

const netInfo = optional(() => require('@react-native-community/netinfo') as typeof NetInfo)

/** Calls the listener when the device goes offline or online. Returns the unsubscribe function. */
export function onNetworkChange(listener: (isOnline: boolean) => void): () => void {
  // The package also reports the initial state, and each change of the network's type.
  let wasOnline: boolean | undefined
  const stop = netInfo?.addEventListener(({ isConnected }) => {
    const isOnline = isConnected !== false
    const hasChanged = wasOnline !== undefined && wasOnline !== isOnline
    wasOnline = isOnline
    if (hasChanged) listener(isOnline)
  })
  return stop ?? (() => {})
}
