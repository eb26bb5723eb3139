/**
 * Supplies billing profiles as lists by guest id. Each call of `createFeeProfiles` builds a new
 * map, so a change to one doesn't reach another, and guests without an address have no entry.
 */
export type FeeProfile = {
  _id: string
  type: string
  street?: string
  unit?: string
  city?: string
  state?: string
  zip?: string
  country?: string
  has_full_address: boolean
}

/** Only one seeded guest has a billing address. */
export const createFeeProfiles = () =>
  new Map<string, FeeProfile[]>([
    [
      'guest-2',
      [
        {
          _id: 'fee-1',
          type: 'BILLING',
          street: '12 Hayes Street',
          city: 'San Francisco',
          state: 'CA',
          zip: '94102',
          country: 'US',
          has_full_address: true,
        },
      ],
    ],
  ])
