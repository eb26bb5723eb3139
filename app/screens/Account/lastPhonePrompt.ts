import { reportFailure } from 'app/analytics/reportFailure'
import { plainStore } from 'app/platform/storage/plainStore'

const key = 'lastPhoneVerificationModalUsage'
const DAY = 24 * 3600 * 1000

/** What the store refused to say counts as "long ago", and is forgotten. */
async function forget(location: string, error: unknown) {
  reportFailure(location, error)
  await plainStore.removeItem(key).catch(() => {})
}

/** Whether the user has been left in peace for more than a day. */
export async function isIntervalElapsed() {
  try {
    const last = await plainStore.getItem(key)
    return last === null || Date.now() - Number(last) > DAY
  } catch (error) {
    await forget('isIntervalElapsed', error)
    return true
  }
}

export async function setLastPhoneVerificationModalUsage() {
  try {
    await plainStore.setItem(key, String(Date.now()))
  } catch (error) {
    await forget('setLastPhoneVerificationModalUsage', error)
  }
}
