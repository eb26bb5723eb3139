import { boolean, object, string, type Infer } from 'app/basics/schema'

/** A check of the guest's identity at the payment service. */
export const identitySession = object({
  id: string(),
  /** The short-lived key with which the verification sheet opens. */
  ephemeralKeySecret: string(),
  /** "verified" and "failed" are final. */
  verification_status: string(),
  failure_code: string(),
  /** Another attempt is allowed. */
  retry: boolean(),
})

export type IdentitySession = Infer<typeof identitySession>
