export const cancellationPolicies = [
  {
    id: 'very_flexible',
    title: 'Very flexible',
    description: 'Guests may cancel until 24 hours before the event start time for a full refund.',
  },
  {
    id: 'flexible',
    title: 'Flexible',
    description:
      'Guests may cancel until 7 days before the event start time for a full refund, and until 24 hours before it for half of the amount.',
  },
  {
    id: 'standard',
    title: 'Standard 30 day',
    description:
      'Guests may cancel until 30 days before the event start time for a full refund, and until 7 days before it for half of the amount.',
  },
  {
    id: 'standard_90',
    title: 'Standard 90 day',
    description:
      'Guests may cancel until 90 days before the event start time for a full refund, and until 14 days before it for half of the amount.',
  },
]

/** What guests agree to where neighbours live close by. */
export const socialEventsPolicy = [
  'Tell the host about everybody who comes, and sell no tickets at the door.',
  'Keep the music at the level that the host has set, and outside turn it off at ten in the evening.',
  'Leave the space and the street in front of it as you found them.',
]

export const policyOf = ({ id }: { id: string }) =>
  cancellationPolicies[Number(id) % cancellationPolicies.length].id
