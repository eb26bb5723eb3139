import { people } from './people'

export const createReferrals = () => ({
  /** How many friends have booked for whom: two for everybody who was here before. */
  friendsWhoBooked: new Map(people.map(({ SSOid }) => [SSOid, 2])),
  /** Who has invited a new user that has not booked yet. */
  invitedBy: new Map<string, string>(),
})
