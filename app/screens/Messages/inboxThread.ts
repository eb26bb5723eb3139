import { inZone, toDate } from 'app/i18n/dates'
import { localizeBookingDate, localizeDateTimePanel } from 'app/i18n/dateTexts'
import { joinNames } from 'app/i18n/labels'
import { type BookingBundle, getBookingChannelId } from 'app/records/bookings/bookingBundle'
import { BookingIdentifiers, BookingStatus } from 'app/records/bookings/bookingStates'
import { decodeBookingState } from 'app/records/bookings/decodeBookingState'

const DEFAULT_ZONE = 'America/Los_Angeles'
/** A booking without messages sorts below all others. */
const BEFORE_ALL = '2014-04-01'

/** The booking as a row of the inbox. */
export function bundleToMessage(bundle: BookingBundle) {
  const { details = {}, thread } = bundle
  const { expires_in, listing, view_as = BookingIdentifiers.GUEST } = details
  const them = view_as === BookingIdentifiers.GUEST ? details.host : details.guest
  const bookingEnumType = details.obj_state ?? BookingStatus.Requested
  const start = bundle.dts_start ?? '2001-01-01T00:00:00.000Z'
  return {
    bookingId: details.booking_id ?? '',
    theirName: joinNames(them?.name?.first, them?.name?.last),
    theirImageId: them?.avatar_id ?? '',
    listingImageId: listing?.cover_img_id ?? '',
    lastMessage: thread?.msgs?.[0]?.body ?? '',
    /** Unix time in seconds. */
    timestamp: Math.floor((+toDate(bundle.dts_last_msg) || +toDate(BEFORE_ALL)) / 1000),
    isRead: bundle.is_read ?? true,
    useType: listing?.use_type ?? '',
    bookingDatesStr: localizeDateTimePanel(inZone(start, details.timezone?.id ?? DEFAULT_ZONE)),
    bookingEnumType,
    bookingType: decodeBookingState(bookingEnumType, view_as).bookingState,
    /** The time left to answer a request or an offer, such as " - 2 days". */
    expiryTimeString: (expires_in?.value ?? 0) > 0 ? ` - ${expires_in?.display_string ?? ''}` : '',
    channelId: getBookingChannelId(bundle),
    streamEnabled: details.stream_enabled ?? false,
  }
}

export type InboxThread = ReturnType<typeof bundleToMessage>

/** "Mar 4" or "4 Mar", depending on the country of the locale. */
export const formatShortDate = (date: Date, locale?: string | null) =>
  localizeBookingDate(date, locale?.split('-')[1] ?? '')

/** The summary of the booking above its conversation. */
export function getBookingInformation(bundle?: BookingBundle | null, locale?: string | null) {
  if (!bundle) return undefined
  const { listing, obj_state, view_as, attendees = 0, timezone } = bundle.details ?? {}
  const objState = obj_state ?? BookingStatus.Requested
  return {
    bookingImage: listing?.cover_img_id,
    objState,
    bookingStatus: decodeBookingState(objState, view_as).bookingState,
    eventDate: formatShortDate(
      inZone(bundle.dts_start ?? '', timezone?.id ?? DEFAULT_ZONE),
      locale,
    ),
    eventDescription: listing?.use_type,
    // Callers parse only the number at the start.
    numOfAttendance: `${attendees} ${attendees === 1 ? ' person' : ' people'}`,
  }
}

export type BookingChatSummary = NonNullable<ReturnType<typeof getBookingInformation>>
