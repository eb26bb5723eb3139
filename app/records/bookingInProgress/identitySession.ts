import { flag, record, text, type Infer } from 'app/basics/schema'

/** A check of the guest's identity at the payment service. */
export const identitySession = record({
  id: text(),
  /** The short-lived key with which the verification sheet opens. */
  ephemeralKeySecret: text(),
  /** "verified" and "failed" are final. */
  verification_status: text(),
  failure_code: text(),
  /** Another attempt is allowed. */
  retry: flag(),
})

export type IdentitySession = Infer<typeof identitySession>
