import { reportFailure } from 'app/analytics/reportFailure'
import { plainStore } from 'app/platform/storage/plainStore'

const key = 'lastPhoneVerificationModalUsage'
const DAY = 24 * 3600 * 1000

/** If the storage fails, the time is deleted, which counts as "long ago". */
async function resetAfterError(location: string, error: unknown) {
  reportFailure(location, error)
  await plainStore.removeItem(key).catch(() => {})
}

/** Whether the last prompt was more than a day ago, or there was none. */
export async function isIntervalElapsed() {
  try {
    const last = await plainStore.getItem(key)
    return last === null || Date.now() - Number(last) > DAY
  } catch (error) {
    await resetAfterError('isIntervalElapsed', error)
    return true
  }
}

export async function setLastPhoneVerificationModalUsage() {
  try {
    await plainStore.setItem(key, String(Date.now()))
  } catch (error) {
    await resetAfterError('setLastPhoneVerificationModalUsage', error)
  }
}
