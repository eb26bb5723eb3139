import { array, required, number, object } from 'app/basics/schema'

const moment = required(
  object({
    date: required(object({ y: required(number()), m: required(number()), d: required(number()) })),
    time: required(object({ h: required(number()), m: required(number()) })),
  }),
)

/** Booked days. One without a start or an end is dropped, since it can't be shown. */
export const scheduleSchema = array(object({ start: moment, end: moment }))
