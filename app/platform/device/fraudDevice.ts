import { NativeModules } from 'react-native'
import { withTimeout } from './withTimeout'

/** The service hands its package to customers only; a build that holds it has this native module. */
type FraudModule = {
  setDevLogsEnabled?(): void
  getDeviceUniqueID(answer: (id: string) => void): void
  init(siteId: string, deviceId: string, succeed: () => void, fail: (error: unknown) => void): void
}

const sdk = NativeModules.ForterSDK as FraudModule | undefined

/** Always answers; with an empty text when the service is missing or silent. */
export async function getFraudDeviceId(): Promise<string> {
  if (!sdk) return ''
  const id = new Promise<string>((resolve) => sdk.getDeviceUniqueID(resolve))
  return withTimeout(id, 5000).catch(() => '')
}

/** Fails with the service's own error. */
export async function startFraudPrevention(siteId: string, deviceId: string): Promise<void> {
  if (!sdk) return
  sdk.setDevLogsEnabled?.()
  await new Promise<void>((resolve, reject) => sdk.init(siteId, deviceId, resolve, reject))
}
