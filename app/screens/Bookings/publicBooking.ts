import { array, number, object, string, type Infer } from 'app/basics/schema'
import { toDate } from 'app/i18n/dates'
import { getScheduleInstant, type BookingSchedule } from 'app/i18n/timeUtils'
import { participantSchema, rulesSchema } from 'app/records/bookings/bookingBundle'
import { scheduleSchema } from 'app/records/bookings/scheduleSchema'
import { parkingInfo } from 'app/services/listings/parkingInfo'

const moment = object({ timezone: object({ id: string(), name: string() }) })

/** What invited people may see of a booking. Any field may be absent. */
export const publicBooking = object({
  _id: string(),
  /** The public id, "pid-" and a code, which links to invitations contain. */
  pid: string(),
  booking_id: string(),
  obj_state: string(),
  listing_id: string(),
  listing: object({
    _id: string(),
    title: string(),
    images: array(object({ external_id: string() })),
    latitude: number(),
    longitude: number(),
    parking_info: parkingInfo,
    ...rulesSchema,
  }),
  /** The organizer of the event. */
  guest: participantSchema,
  host: participantSchema,
  public_fields: object({
    guest_title: string(),
    guest_notes: string(),
    guest_schedule: scheduleSchema,
  }),
  /** Why the guest cancelled it. */
  guest_reason: string(),
  schedule: scheduleSchema,
  start: moment,
  end: moment,
  space: object({
    address: string(),
    getting_there: string(),
    wifi_instructions: string(),
    loc: object({ lat: number(), lon: number() }),
  }),
  dts_start: string(),
  dts_end: string(),
})

export type PublicBooking = Infer<typeof publicBooking>

const instantOf = ({ date: { y, m, d }, time }: BookingSchedule['start']) =>
  Date.UTC(y, m - 1, d, time.h, time.m)

export const isWithinBooking = (event: BookingSchedule, booked: BookingSchedule) =>
  instantOf(event.start) >= instantOf(booked.start) && instantOf(event.end) <= instantOf(booked.end)

const dateOf = ({ start: { date } }: BookingSchedule) => Date.UTC(date.y, date.m - 1, date.d)

/** The booked day of an event. Its hours may have been changed since the event was saved. */
export const findBookedDay = (event: BookingSchedule, schedule: BookingSchedule[]) =>
  schedule.find((day) => isWithinBooking(event, day)) ??
  schedule.find((day) => dateOf(day) === dateOf(event))

/**
 * The times of the event on a booked day: the first ones within it, or else the whole day. Their position doesn't tell
 * the day, since the booking may have gained or lost one, or been moved, after they were chosen.
 */
export const getEventTimes = (events: BookingSchedule[], booked: BookingSchedule) =>
  events.find((event) => isWithinBooking(event, booked)) ?? booked

/**
 * The times of the event as they were saved: a day that the booking has gained since may be there to set things up. Only
 * if one of them isn't booked any more, the times on each booked day.
 */
export function getEventSchedule({ public_fields, schedule = [] }: PublicBooking) {
  const events = public_fields?.guest_schedule ?? []
  const isBooked = (event: BookingSchedule) => schedule.some((day) => isWithinBooking(event, day))
  return schedule.length === 0 || (events.length > 0 && events.every(isBooked))
    ? events
    : schedule.map((day) => getEventTimes(events, day))
}

/** The booking may go on after its event, to clear up. */
export function isUpcomingOrOngoing(event: PublicBooking) {
  const now = new Date()
  const zone = event.end?.timezone?.id ?? ''
  // If it is missing, only the booking's end counts: by the phone's clock, the event could be over hours too early.
  const days = zone ? getEventSchedule(event) : []
  const isEventOver =
    days.length > 0 && days.every((day) => getScheduleInstant('end', day, zone) <= now)
  return toDate(event.dts_end) > now && !isEventOver
}

/** An invited user. */
export const guestListEntry = object({
  _id: string(),
  'first-name': string(),
  'last-name': string(),
  'avatar-id': string(),
  /** "going" once they have accepted, "not_going" once they have declined. */
  rsvp: string(),
})

export type GuestListEntry = Infer<typeof guestListEntry>
