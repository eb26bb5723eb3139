import { browserId } from 'app/platform/storage/browserId'

/** Random, and the same for this browser from then on. */
export const getFraudDeviceId = async () => browserId('fraudDeviceId')

export async function startFraudPrevention(_siteId: string, _deviceId: string): Promise<void> {}
