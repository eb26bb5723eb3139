/*
 * Reports what a user does around a listing: writing to the host, looking at availability,
 * browsing images and using recommendations. Three of the functions first wait for the stored user
 * id, so their events go out only after the call has returned; the others send at once. Events
 * that describe the listing itself merge their own properties with those from
 * `CuratedListingData`.
 */
import type { Properties } from 'app/platform/reports/analyticsClient'
import { getStoredUserId } from './connectAnalytics'
import { CuratedListingData, type ListingForEvents } from './curatedListingData'
import { segmentClient } from './segmentClient'
import { mergeDefined, send } from './send'

/**
 * These texts are what the reports show, both as screen names and as `source` or `page_name`
 * values, so changing one changes every event that uses it.
 */
const Analytics_Screens = {
  BOOKING_AVAILABILITY: 'Booking Availability',
  LANDING: 'Landing',
  LISTING_INQUIRY_DETAILS: 'Message Host Add Details',
  LISTING_INQUIRY: 'Message Host',
  LISTING: 'Listing Detail',
  MESSAGE_DETAIL: 'Message Details',
  MESSAGE_INBOX: 'Message Inbox',
  SEARCH: 'Search',
} as const

const Analytics_ButtonEvents = {
  MESSAGE_HOST: 'Message Host button pressed',
  MESSAGE_HOST_SEND_MESSAGE: 'message sent',
  OPEN_BOOKING_AVAILABILITY: 'Message Host Booking Availability',
  BROWSE_LISTING_IMAGE: 'Browse Listing Gallery Image',
} as const

/**
 * Without a listing the event is still sent, with its listing properties undefined. The source
 * defaults to the listing's own screen.
 */
export async function ListingMessageHostAction(
  listing: ListingForEvents = {},
  source: string = Analytics_Screens.LISTING,
) {
  // If this lookup fails, neither the event nor the screen view is sent and the returned promise
  // rejects.
  const userId = await getStoredUserId()
  send(Analytics_ButtonEvents.MESSAGE_HOST, {
    type: Analytics_ButtonEvents.MESSAGE_HOST,
    source,
    userId,
    hostId: listing.ownerId,
    listingId: listing._id,
    spaceId: listing.parentSpaceId,
    useType: listing.use_type,
  })
  // Comes after the button event, so the press is handed over before the screen it leads to.
  segmentClient.screen(Analytics_Screens.LISTING_INQUIRY)
}

export async function OpenBookingAvailabilityAction(
  listingId: string,
  hostId: string,
  spaceId: string,
  source: string = Analytics_Screens.LISTING_INQUIRY,
) {
  const userId = await getStoredUserId()
  // The same text serves as the event's name and as its `type` property.
  const type = Analytics_ButtonEvents.OPEN_BOOKING_AVAILABILITY
  send(type, { type, source, hostId, userId, listingId, spaceId })
  segmentClient.screen(Analytics_Screens.BOOKING_AVAILABILITY)
}

export async function MessageHostFormLoaded(form: { listingId?: string; useType?: string }) {
  const userId = await getStoredUserId()
  // Only these two fields are sent, even if the caller's form object holds more.
  const { listingId, useType } = form
  send('form viewed', { userId, listingId, useType, formName: 'message host details' })
}

export const MessageInquiryDetailsScreenEvent = () =>
  segmentClient.screen(Analytics_Screens.LISTING_INQUIRY_DETAILS)

type Inquiry = {
  listing: ListingForEvents
  /**
   * Every field may be missing; `MessageHostSendMessageAction` fills the gaps with defaults.
   */
  message: Partial<{
    bookingId: string
    numOfGuests: number
    schedule: unknown[]
    isFlexible: boolean
    activity: string
    useSpaceType: string
    spaceId: string
    listingId: string
    ssoId: string
  }>
  organization?: string
  profession?: string
}

export function MessageHostSendMessageAction(inquiry: Inquiry) {
  const { listing, message, organization = '', profession = ' ' } = inquiry
  // A missing value becomes an empty string, 0 or null depending on the property. `??` replaces
  // only null and undefined, so an `isFlexible` of false is sent as false. A schedule with three
  // entries gives a `day_count` of 3, and a missing schedule gives an empty string rather than 0.
  const properties = {
    booking_id: message.bookingId ?? '',
    number_of_guests: message.numOfGuests ?? 0,
    day_count: message.schedule?.length ?? '',
    flexible_dates: message.isFlexible ?? '',
    activity_submitted: message.activity ?? '',
    category: message.useSpaceType ?? '',
    parentSpaceId: message.spaceId ?? null,
    listing_id: message.listingId ?? null,
    user_ssoid: message.ssoId ?? null,
    organization,
    title: profession,
    page_name: Analytics_Screens.LISTING_INQUIRY_DETAILS,
  }
  // Both objects can hold `category`, `listing_id` and `parentSpaceId`, so the order of the
  // arguments matters for which value is reported.
  send(
    Analytics_ButtonEvents.MESSAGE_HOST_SEND_MESSAGE,
    mergeDefined(properties, CuratedListingData(listing)),
  )
}

/**
 * Here the listing's properties are the first argument and the caller's the second, the reverse of
 * the inquiry above in that the event's own values come last.
 */
export const BrowseListingGalleryImageDetails = (listing: ListingForEvents, extra: Properties) =>
  send(
    Analytics_ButtonEvents.BROWSE_LISTING_IMAGE,
    mergeDefined(CuratedListingData(listing), extra),
  )

export const InquirySentConfirmed = () => send('inquiry sent confirmed')

type UserAndListing = { userId?: string; listingId?: string }

export const TrackInquiryPriceBreakdownViewed = (view: { ssoId: string; listingId: string }) =>
  send('price_breakdown_viewed', { user_ssoid: view.ssoId, listing_id: view.listingId })

export const TrackRecommendedListingsUserInteractions = (listing_id: string) =>
  send('listing_carousel_viewed', { listing_id, source: 'popular_listings' })

/**
 * The response is passed on unchanged, while the cohort and source are fixed for every answer.
 */
export const TrackRecommendedListingsFeedback = (response: unknown) =>
  send('recommended-listing-survey-response', {
    response,
    cohort: '2023Q1',
    source: 'popular_listings',
  })

/**
 * Taking the two ids out of the argument keeps any other fields of the caller's object out of the
 * event.
 */
export const TrackEventFaqInquiryViewAllPressed = ({ userId, listingId }: UserAndListing) =>
  send('event faq inquiry view all pressed', { userId, listingId })

export const TrackEventFaqInquiryContinuePressed = ({ userId, listingId }: UserAndListing) =>
  send('event faq inquiry continue pressed', { userId, listingId })
