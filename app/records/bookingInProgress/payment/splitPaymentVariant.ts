export enum SplitPaymentVariant {
  PayFull = 'PAY_FULL',
  /** The first part now, the rest later. */
  PayPart = 'PAY_PART',
}
