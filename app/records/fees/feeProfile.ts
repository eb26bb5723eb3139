import { flag, record, text, type Infer } from 'app/basics/schema'
import { addressFields } from 'app/services/addresses/addressFields'

/** The user's billing address ("BILLING") or tax record ("VAT"). */
export const feeProfile = record({
  _id: text(),
  type: text(),
  obj_state: text(),
  ...addressFields,
  /** Whether the server considers the address complete. */
  has_full_address: flag(),
  sso_id: text(),
})

export type FeeProfile = Infer<typeof feeProfile>
