import { boolean, object, string, type Infer } from 'app/basics/schema'
import { addressFields } from 'app/services/addresses/addressFields'

/** The user's billing address ("BILLING") or tax record ("VAT"). */
export const feeProfile = object({
  _id: string(),
  type: string(),
  obj_state: string(),
  ...addressFields,
  /** Whether the server considers the address complete. */
  has_full_address: boolean(),
  sso_id: string(),
})

export type FeeProfile = Infer<typeof feeProfile>
