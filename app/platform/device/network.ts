import type * as NetInfo from '@react-native-community/netinfo'
import { optional } from './optional'

const netInfo = optional(() => require('@react-native-community/netinfo') as typeof NetInfo)

/** Tells whenever the network is lost or found again; the result ends it. */
export function onNetworkChange(listener: (isOnline: boolean) => void): () => void {
  // The service also tells the state at the beginning, and each change of the network's kind.
  let known: boolean | undefined
  const stop = netInfo?.addEventListener(({ isConnected }) => {
    const isOnline = isConnected !== false
    const hasChanged = known !== undefined && known !== isOnline
    known = isOnline
    if (hasChanged) listener(isOnline)
  })
  return stop ?? (() => {})
}
