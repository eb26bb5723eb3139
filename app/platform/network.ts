import { optional } from './optional'

const netInfo = optional(
  () =>
    require('@react-native-community/netinfo') as typeof import('@react-native-community/netinfo'),
)

/** Tells whenever the network is lost or found again; the result ends it. */
export const onNetworkChange = (listener: (isOnline: boolean) => void): (() => void) =>
  netInfo?.addEventListener(({ isConnected }) => listener(isConnected !== false)) ?? (() => {})
