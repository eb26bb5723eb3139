import { text } from 'app/basics/schema'

/** The parts of an address as the server keeps and takes it. */
export const addressFields = {
  street: text(),
  unit: text(),
  city: text(),
  /** The code of a state or province. */
  state: text(),
  zip: text(),
  country: text(),
}
