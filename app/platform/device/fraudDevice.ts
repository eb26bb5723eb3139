import { NativeModules } from 'react-native'
import { withTimeout } from './withTimeout'

/** The service's SDK is for customers only. A build that includes it has this native module. */
type FraudModule = {
  setDevLogsEnabled?(): void
  getDeviceUniqueID(callback: (id: string) => void): void
  init(
    siteId: string,
    deviceId: string,
    onSuccess: () => void,
    onError: (error: unknown) => void,
  ): void
}

const sdk = NativeModules.ForterSDK as FraudModule | undefined

/** Never rejects: an empty string if the SDK is missing or doesn't respond in time. */
export async function getFraudDeviceId(): Promise<string> {
  if (!sdk) return ''
  const id = new Promise<string>((resolve) => sdk.getDeviceUniqueID(resolve))
  return withTimeout(id, 5000).catch(() => '')
}

/** Rejects with the service's own error. */
export async function startFraudPrevention(siteId: string, deviceId: string): Promise<void> {
  if (!sdk) return
  sdk.setDevLogsEnabled?.()
  await new Promise<void>((resolve, reject) => sdk.init(siteId, deviceId, resolve, reject))
}
