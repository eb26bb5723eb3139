import type { BoardRecord } from 'app/screens/Boards/boardRecord'
import type { SearchFilter } from 'app/screens/Search/searchFilter'
import { convertListingDto, type ListingDto } from 'app/services/listings/convertListingDto'

/** The guest's last real search, as the phone keeps it. */
export type RecentSearch = Partial<
  Pick<
    SearchFilter,
    | 'dates'
    | 'dows'
    | 'months'
    | 'startTime'
    | 'endTime'
    | 'startIndex'
    | 'endIndex'
    | 'calendarType'
  >
> & {
  activityId?: string
  /** Milliseconds since 1970. */
  searchDate?: number
}

type Moment = { timestamp?: string | number | null; timezone?: { id?: string } }

type HostDto = {
  ssoid?: string
  avatar?: string
  avatar_id?: string
  email?: string
  phone?: string
  preferred_locale?: string
  organization?: string
  profession?: string
  name?: { first?: string; last?: string }
  email_verified?: boolean
  is_instant_book_eligible_host?: boolean
  review?: unknown
}

export const convertHost = (host?: HostDto | null) =>
  host?.ssoid
    ? {
        ssoId: host.ssoid,
        avatar: host.avatar ?? '',
        avatarId: host.avatar_id ?? '',
        email: host.email ?? '',
        phone: host.phone ?? '',
        preferredLocale: host.preferred_locale ?? '',
        organization: host.organization ?? '',
        profession: host.profession ?? '',
        name: host.name ?? { first: '', last: '' },
        emailVerified: host.email_verified ?? false,
        isInstantBookEligibleHost: host.is_instant_book_eligible_host ?? false,
        review: host.review,
      }
    : undefined

export type NudgeHost = NonNullable<ReturnType<typeof convertHost>>

export type BookingDto = {
  _id?: string
  type?: string
  obj_state?: string
  host_id?: string
  guest_id?: string
  space_id?: string
  listing_id?: string
  start?: Moment
  end?: Moment
  tags?: { activity?: string }
  public_fields?: { guest_title?: string } | null
  listing?: ListingDto
  host?: HostDto
  stream_channel_id?: string
}

export function convertBooking(booking?: BookingDto | null) {
  const host = convertHost(booking?.host)
  if (!booking?._id || !host) return undefined
  const guestTitle = booking.public_fields?.guest_title ?? ''
  return {
    _id: booking._id,
    type: booking.type ?? '',
    objState: booking.obj_state,
    hostId: booking.host_id ?? '',
    guestId: booking.guest_id ?? '',
    spaceId: booking.space_id ?? '',
    listingId: booking.listing_id ?? '',
    start: booking.start,
    end: booking.end,
    tags: booking.tags,
    // An event has a title once its invitation is written.
    hasCreatedInvite: guestTitle !== '',
    listing: convertListingDto(booking.listing),
    host,
    streamChannelId: booking.stream_channel_id,
    ...(booking.public_fields && { publicFields: { guestTitle } }),
  }
}

export type NudgeBooking = NonNullable<ReturnType<typeof convertBooking>>

export type ReviewDto = {
  _id?: string
  booking_id?: string
  host_id?: string
  space_id?: string
  guest_id?: string
  normalized_activity_type?: string
  listing?: ListingDto
  booking?: { start?: Moment; end?: Moment }
}

export const convertReviewDto = (review?: ReviewDto | null) =>
  review
    ? {
        id: review._id,
        bookingId: review.booking_id,
        hostId: review.host_id,
        spaceId: review.space_id,
        guestId: review.guest_id,
        activity: review.normalized_activity_type,
        listing: convertListingDto(review.listing),
        booking: {
          start: { timestamp: review.booking?.start?.timestamp },
          end: { timestamp: review.booking?.end?.timestamp },
        },
      }
    : undefined

export type NudgeReview = NonNullable<ReturnType<typeof convertReviewDto>>

export type OwnImageDto = {
  external_id?: string
  activity_id?: string
  activity_title?: string
  category_id?: string
  category_title?: string
  /** The server's one name of this record in camel case. */
  activatedAt?: string
  location?: { city?: string; state?: string }
}

export const convertMyMicImage = (image?: OwnImageDto | null) =>
  image?.external_id
    ? {
        activityId: image.activity_id,
        activityTitle: image.activity_title,
        categoryId: image.category_id,
        categoryTitle: image.category_title,
        externalId: image.external_id,
        activatedAt: image.activatedAt,
        location: image.location,
      }
    : undefined

export type OwnGuestPhoto = NonNullable<ReturnType<typeof convertMyMicImage>>

/** The records from which the prompt of the home screen is chosen. */
export type Nudges = {
  search?: RecentSearch
  upcomingBooking?: NudgeBooking
  review?: NudgeReview
  requestedBooking?: NudgeBooking
  board?: BoardRecord
  mic?: OwnGuestPhoto
}
