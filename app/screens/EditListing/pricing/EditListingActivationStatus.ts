/** Fees, discounts and tiers are switched on and off; they are never deleted. */
export const EditListingActivationStatus = {
  Deactivated: 'DEACTIVATED',
  Activated: 'ACTIVATED',
} as const
