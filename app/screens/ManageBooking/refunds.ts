/** How a guest who cancels gets the refund. */
export const RefundTypes = {
  StandardRefund: 'STANDARD_REFUND',
  CreditRefund: 'CREDIT_REFUND',
  /** The guest can choose between the two. */
  RefundOptions: 'REFUND_OPTIONS',
} as const

export type RefundType = (typeof RefundTypes)[keyof typeof RefundTypes]

export const CancellationPolicyIds = {
  Flexible: 'flexible',
  VeryFlexible: 'very_flexible',
  Standard30Days: 'std_30_d',
  Standard90Days: 'std_90_d',
} as const
