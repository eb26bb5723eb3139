import { isBlockedByReview } from './owedReviews'
import type { ServerState } from './state'

/** What keeps a user from booking. The app leads to the reviews where they come first, and else to the account. */
export function missingOf(state: ServerState, userId: string) {
  const { first_name = '', last_name = '' } = state.profiles.get(userId) ?? {}
  return [
    ...(isBlockedByReview(state, userId) ? ['Pending Reviews to Complete'] : []),
    ...(first_name.trim() ? [] : ['First Name']),
    ...(last_name.trim() ? [] : ['Last Name']),
  ]
}
