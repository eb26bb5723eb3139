import { flag, record, text, type Shaped } from 'app/services/values/shape'

/** The user's billing address ("BILLING") or tax record ("VAT"). */
export const feeProfile = record({
  _id: text(),
  type: text(),
  obj_state: text(),
  street: text(),
  unit: text(),
  city: text(),
  /** The code of a state or province. */
  state: text(),
  zip: text(),
  country: text(),
  /** The server's word on whether the address is complete. */
  has_full_address: flag(),
  sso_id: text(),
})

export type FeeProfile = Shaped<typeof feeProfile>
