import { list, required, number, record } from 'app/basics/schema'

const moment = required(
  record({
    date: required(record({ y: required(number()), m: required(number()), d: required(number()) })),
    time: required(record({ h: required(number()), m: required(number()) })),
  }),
)

/** Booked days. One without a start or an end is dropped, since it can't be shown. */
export const scheduleSchema = list(record({ start: moment, end: moment }))
