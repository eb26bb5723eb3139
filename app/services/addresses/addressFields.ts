import { string } from 'app/basics/schema'

/** The fields of an address in requests and responses of the server. */
export const addressFields = {
  street: string(),
  unit: string(),
  city: string(),
  /** The code of a state or province. */
  state: string(),
  zip: string(),
  country: string(),
}
