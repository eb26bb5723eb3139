import { reportFailure } from 'app/analytics/reportFailure'
import { plainStore } from 'app/platform/storage/plainStore'

const keyOf = (statsigId: string) => `survey_${statsigId}`

export const markSurveySeen = (statsigId: string) =>
  plainStore.setItem(keyOf(statsigId), String(Date.now()))

export const forgetSurveySeen = (statsigId: string) => plainStore.removeItem(keyOf(statsigId))

/** A survey that was offered counts as seen for `expiration` milliseconds, or for ever without one. */
export async function checkIfSurveySeen(statsigId: string, expiration?: number) {
  try {
    const seenAt = await plainStore.getItem(keyOf(statsigId))
    if (!seenAt) return false
    return expiration ? Date.now() - Number(seenAt) <= expiration : true
  } catch (error) {
    reportFailure('checkIfSurveySeen', error)
    return false
  }
}
