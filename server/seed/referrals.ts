import { people } from './people'

export const createReferrals = () => ({
  /** The number of referred friends who have booked, by referrer. Seeded users have two. */
  friendsWhoBooked: new Map(people.map(({ SSOid }) => [SSOid, 2])),
  /** The referrers of new users who haven't booked yet. */
  invitedBy: new Map<string, string>(),
})
