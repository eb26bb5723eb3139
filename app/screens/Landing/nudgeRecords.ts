/*
 * Checks and converts the records from which a prompt of the home screen is chosen. Server data
 * passes a schema with the server's field names, then a converter that renames the fields to
 * camelCase and returns undefined if the schema gave no record. The record types are inferred from
 * the converters, so a field added there reaches the prompt rules and cards without a second
 * declaration. The last search is the exception: it comes from the phone and keeps its shape.
 */
import { CalendarTypeEnum } from 'app/basics/enumerations'
import {
  boolean,
  array,
  required,
  number,
  object,
  string,
  type Schema,
  type Infer,
} from 'app/basics/schema'
import type { BoardRecord } from 'app/records/boards/boardRecord'
import type { MadeSearch } from 'app/records/search/searchMade'
import { convertListingDto } from './convertListingDto'

/** The guest's last search, as stored on the phone. The home screen's own searches don't count. */
export type RecentSearch = MadeSearch & {
  /** Milliseconds since 1970. */
  searchDate?: number
}

/**
 * Gives undefined for a value outside the enum, so a stored type that the app doesn't know is
 * dropped.
 */
const calendarType = (value: unknown) =>
  Object.values(CalendarTypeEnum).find((type) => type === value)

/** Null if no times were chosen. */
const slotIndex = (value: unknown) => (value === null ? null : number()(value))

/** A recent search as it is stored. */
export const recentSearch: Schema<RecentSearch | undefined> = object({
  dates: array(string()),
  dows: array(number()),
  months: array(string()),
  startTime: string(),
  endTime: string(),
  startIndex: slotIndex,
  endIndex: slotIndex,
  calendarType,
  calendar: object({ timeSelected: boolean(), isPreselected: boolean(), activity: string() }),
  activityId: string(),
  searchDate: number(),
})

/**
 * A point in time with the time zone of its place. The cards need the zone to show days and hours
 * as they are at the space.
 */
const moment = object({
  // Passes text and numbers on unchanged, without checking that they are dates. Anything else
  // becomes undefined, which the prompt rules treat as a missing time.
  timestamp: (value): string | number | undefined =>
    typeof value === 'string' || typeof value === 'number' ? value : undefined,
  timezone: object({ id: string() }),
})

/**
 * Only ssoid is required. The other fields have defaults, so a host with a sparse profile doesn't
 * cost the guest the whole booking.
 */
const host = object({
  ssoid: required(string()),
  avatar: string(''),
  avatar_id: string(''),
  email: string(''),
  phone: string(''),
  preferred_locale: string(''),
  organization: string(''),
  profession: string(''),
  name: object({ first: string(''), last: string('') }, {}),
  email_verified: boolean(false),
  is_instant_book_eligible_host: boolean(false),
})

/**
 * The schema doesn't describe review, hence the cast. It stays unknown, so code that uses it must
 * first check what it holds.
 */
const convertHost = (person: Infer<typeof host>) => ({
  ssoId: person.ssoid,
  avatar: person.avatar,
  avatarId: person.avatar_id,
  email: person.email,
  phone: person.phone,
  preferredLocale: person.preferred_locale,
  organization: person.organization,
  profession: person.profession,
  name: person.name,
  emailVerified: person.email_verified,
  isInstantBookEligibleHost: person.is_instant_book_eligible_host,
  review: (person as { review?: unknown }).review,
})

/**
 * Requires an _id and a host, since a card has to open the booking and name the person behind it.
 * The IDs with a default are strings after conversion, even if the server left them out.
 */
const ownBooking = object({
  _id: required(string()),
  type: string(''),
  obj_state: string(),
  host_id: string(''),
  guest_id: string(''),
  space_id: string(''),
  listing_id: string(''),
  listing: convertListingDto,
  start: moment,
  end: moment,
  tags: object({ activity: string() }),
  public_fields: object({ guest_title: string('') }),
  host: required(host),
  stream_channel_id: string(),
})

/**
 * Returns undefined for a record that fails the schema. The result serves both as the upcoming and
 * as the requested booking.
 */
export function convertBooking(data: unknown) {
  const booking = ownBooking(data)
  if (!booking) return undefined
  // Missing public fields and a missing title both count as no invitation yet. With the title
  // 'Invited', hasCreatedInvite is true and the invite prompt is skipped. publicFields itself is
  // added to the result only if the server sent the object.
  const guestTitle = booking.public_fields?.guest_title ?? ''
  return {
    _id: booking._id,
    type: booking.type,
    objState: booking.obj_state,
    hostId: booking.host_id,
    guestId: booking.guest_id,
    spaceId: booking.space_id,
    listingId: booking.listing_id,
    start: booking.start,
    end: booking.end,
    tags: booking.tags,
    // An event gets its title with its invitation.
    hasCreatedInvite: guestTitle !== '',
    listing: booking.listing,
    host: convertHost(booking.host),
    streamChannelId: booking.stream_channel_id,
    ...(booking.public_fields && { publicFields: { guestTitle } }),
  }
}

export type NudgeBooking = NonNullable<ReturnType<typeof convertBooking>>

/**
 * Nothing is required here, so a review with gaps is converted too. validatePostBooking later
 * turns down one that lacks an ID or the booking's start.
 */
const owedReview = object({
  _id: string(),
  booking_id: string(),
  host_id: string(),
  space_id: string(),
  guest_id: string(),
  normalized_activity_type: string(),
  listing: convertListingDto,
  booking: object({ start: moment, end: moment }),
})

/**
 * Spreading undefined gives {}, so start and end are objects in each converted review, and a
 * missing time shows up as a missing timestamp.
 */
export function convertReviewDto(data: unknown) {
  const review = owedReview(data)
  return (
    review && {
      id: review._id,
      bookingId: review.booking_id,
      hostId: review.host_id,
      spaceId: review.space_id,
      guestId: review.guest_id,
      activity: review.normalized_activity_type,
      listing: review.listing,
      booking: {
        start: { ...review.booking?.start },
        end: { ...review.booking?.end },
      },
    }
  )
}

type NudgeReview = NonNullable<ReturnType<typeof convertReviewDto>>

/**
 * A photo needs its external_id, because both the rule and the card's screen depend on it. The
 * titles and the location may be missing.
 */
const ownImage = object({
  external_id: required(string()),
  activity_id: string(),
  activity_title: string(),
  category_id: string(),
  category_title: string(),
  /** The record's only field that the server sends in camelCase. */
  activatedAt: string(),
  location: object({ city: string(), state: string() }),
})

export function convertMyMicImage(data: unknown) {
  const image = ownImage(data)
  return (
    image && {
      activityId: image.activity_id,
      activityTitle: image.activity_title,
      categoryId: image.category_id,
      categoryTitle: image.category_title,
      externalId: image.external_id,
      activatedAt: image.activatedAt,
      location: image.location,
    }
  )
}

type OwnGuestPhoto = NonNullable<ReturnType<typeof convertMyMicImage>>

/** The records from which the prompt of the home screen is chosen. */
export type Nudges = {
  search?: RecentSearch
  /**
   * Four prompts read this one booking: the outstanding balance, the invitation, the coming
   * booking and the day of the booking.
   */
  upcomingBooking?: NudgeBooking
  review?: NudgeReview
  /**
   * Leads to a prompt only while its state is that of a submitted offer.
   */
  requestedBooking?: NudgeBooking
  board?: BoardRecord
  mic?: OwnGuestPhoto
}
