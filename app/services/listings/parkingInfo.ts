import { flag, list, record, text } from 'app/basics/schema'

/** Where one can park, as spaces, their listings and bookings tell it. */
export const parkingInfo = record({
  is_available: flag(),
  types: list(text()),
  description: text(),
})
