import { flag, list, record, text } from 'app/basics/schema'

/** Where guests can park, as the server returns it for spaces, their listings and bookings. */
export const parkingInfo = record({
  is_available: flag(),
  types: list(text()),
  description: text(),
})
