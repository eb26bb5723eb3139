import type * as NetInfo from '@react-native-community/netinfo'
import { optional } from './optional'

const netInfo = optional(() => require('@react-native-community/netinfo') as typeof NetInfo)

/** Tells whenever the network is lost or found again; the result ends it. */
export const onNetworkChange = (listener: (isOnline: boolean) => void): (() => void) =>
  netInfo?.addEventListener(({ isConnected }) => listener(isConnected !== false)) ?? (() => {})
