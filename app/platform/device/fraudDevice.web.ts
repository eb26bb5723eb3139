import { v4 } from 'uuid'

const idKey = 'fraudDeviceId'

/** Random, and the same for this browser from then on. */
export async function getFraudDeviceId(): Promise<string> {
  const stored = window.localStorage.getItem(idKey)
  if (stored) return stored
  const id = v4()
  window.localStorage.setItem(idKey, id)
  return id
}

export async function startFraudPrevention(_siteId: string, _deviceId: string): Promise<void> {}
