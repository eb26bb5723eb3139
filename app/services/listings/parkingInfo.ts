import { boolean, array, object, string } from 'app/basics/schema'

/** Where guests can park, as the server returns it for spaces, their listings and bookings. */
export const parkingInfo = object({
  is_available: boolean(),
  types: array(string()),
  description: string(),
})
