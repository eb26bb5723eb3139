import { list, needed, number, record } from 'app/basics/shape'

const moment = needed(
  record({
    date: needed(record({ y: needed(number()), m: needed(number()), d: needed(number()) })),
    time: needed(record({ h: needed(number()), m: needed(number()) })),
  }),
)

/** Booked days; one without a start or an end can't be shown. */
export const scheduleShape = list(record({ start: moment, end: moment }))
