/**
 * Holds the cancellation policies that listings refer to by id, the house rules for social events,
 * and the lookup from a listing's policy id to the full policy. The day counts and the description
 * state the same terms twice, so they must change together.
 */
type Policy = {
  id: string
  name: string
  description: string
  /** Days before the start until which everything is refunded, or half. */
  fullDays: number
  /**
   * Absent if there is no half refund, as with "very_flexible".
   */
  halfDays?: number
}

/**
 * Seeded listings pick by id modulo the length, so 10001 gets the second one. The names and
 * descriptions are also keys of the translations.
 */
export const cancellationPolicies: Policy[] = [
  {
    id: 'very_flexible',
    name: 'Very flexible',
    fullDays: 1,
    description: 'Guests may cancel until 24 hours before the event start time for a full refund.',
  },
  {
    id: 'flexible',
    name: 'Flexible',
    fullDays: 7,
    halfDays: 1,
    description:
      'Guests may cancel until 7 days before the event start time for a full refund, and until 24 hours before it for half of what they have paid, without processing fees.',
  },
  {
    id: 'std_30_d',
    name: 'Standard 30 day',
    fullDays: 30,
    halfDays: 7,
    description:
      'Guests may cancel until 30 days before the event start time for a full refund, and until 7 days before it for half of what they have paid, without processing fees.',
  },
  {
    id: 'std_90_d',
    name: 'Standard 90 day',
    fullDays: 90,
    halfDays: 14,
    description:
      'Guests may cancel until 90 days before the event start time for a full refund, and until 14 days before it for half of what they have paid, without processing fees.',
  },
]

/** The policy on social events, for spaces with neighbours close by. */
export const socialEventsPolicy = [
  'Tell the host about everybody who comes, and sell no tickets at the door.',
  'Keep the music at the level that the host has set, and outside turn it off at ten in the evening.',
  'Leave the space and the street in front of it as you found them.',
]

/**
 * An unknown id falls back to the first policy, so the result is never undefined while the list
 * has entries.
 */
export const findPolicy = ({ policy }: { policy: string }) =>
  cancellationPolicies.find(({ id }) => id === policy) ?? cancellationPolicies[0]
