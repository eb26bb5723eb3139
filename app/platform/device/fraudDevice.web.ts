import { browserId } from 'app/platform/storage/browserId'

/** A random id, which the browser keeps. */
export const getFraudDeviceId = async () => browserId('fraudDeviceId')

export async function startFraudPrevention(_siteId: string, _deviceId: string): Promise<void> {}
