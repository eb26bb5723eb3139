import { isBlockedByReview } from './owedReviews'
import type { ServerState } from './state'

/** What a user must complete before booking. The app opens the reviews if they are missing, else the account. */
export function missingOf(state: ServerState, userId: string) {
  const { first_name = '', last_name = '' } = state.profiles.get(userId) ?? {}
  return [
    ...(isBlockedByReview(state, userId) ? ['Pending Reviews to Complete'] : []),
    ...(first_name.trim() ? [] : ['First Name']),
    ...(last_name.trim() ? [] : ['Last Name']),
  ]
}
