import { text } from 'app/basics/schema'

/** The fields of an address in requests and responses of the server. */
export const addressFields = {
  street: text(),
  unit: text(),
  city: text(),
  /** The code of a state or province. */
  state: text(),
  zip: text(),
  country: text(),
}
