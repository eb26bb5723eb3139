import { LocalStorage } from 'app/services/state/LocalStorage'
import { createExpiringToken, parseExpiringToken } from './expiringToken'

const KEY = 'followedReferral'

/** Stores the id of a referral whose link was followed: many look around first, and sign up another day. */
export const storeFollowedReferral = (referralId: string) =>
  LocalStorage.setItem(KEY, createExpiringToken(referralId))

export const clearFollowedReferral = () => LocalStorage.setItem(KEY, null)

export const readFollowedReferral = async () =>
  parseExpiringToken(await LocalStorage.getItem<unknown>(KEY, { shouldParseItem: true }))?.token
