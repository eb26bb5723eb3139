import { device } from 'app/platform/device/device'
import { send } from './send'

type Quote = {
  guestProcessingAmount?: number
  guestPaymentAmount?: number
  guestPaymentProcessingFeePercent?: number
  subtotalAmount?: number
}

type QuoteOfListing = Quote & { listingId?: string }

type Review = QuoteOfListing & {
  splitPaymentPermitted?: boolean
  splitPaymentData?: unknown
  useType?: string
  bookingId?: string
  startDate?: unknown
}

const amounts = (quote: Quote) => ({
  guest_processing_amount: quote.guestProcessingAmount,
  guest_payment_amount: quote.guestPaymentAmount,
  guest_payment_processing_fee_percent: quote.guestPaymentProcessingFeePercent,
  subtotal_amount: quote.subtotalAmount,
})

const review = (quote: Review) => ({
  ...amounts(quote),
  split_payment: quote.splitPaymentData,
  split_payment_permitted: quote.splitPaymentPermitted,
  use_type: quote.useType,
  booking_id: quote.bookingId,
  listing_id: quote.listingId,
  start_date: quote.startDate,
  source: 'listing',
})

export const BookingDetailsAnalytics = (quote: QuoteOfListing) =>
  send('booking details screen viewed', { ...amounts(quote), listing_id: quote.listingId })

export const HostRulesAnalytics = (quote: QuoteOfListing) =>
  send('host rules screen viewed', { ...amounts(quote), listing_id: quote.listingId })

/** @public */
export const StartBookingAnalytics_DEPRACATED = (quote: Quote) =>
  send('start booking screen price is created', amounts(quote))

export const BookingPriceCreatedAnalytics = (quote: Review & { email?: string }) =>
  send('booking price created', { ...review(quote), email: quote.email })

const SETUP_TIME_EXPERIMENT = 'setup_time_test'

export const CheckoutAnalytics = (quote: Review & { setUpTimeEnabled?: boolean | 'n/a' }) =>
  send('viewed bkg review form', {
    ...review(quote),
    experiment_id: SETUP_TIME_EXPERIMENT,
    set_up_time_enabled: quote.setUpTimeEnabled,
  })

export const TrackSetUpTimeExperimentLoaded = (isTest: boolean, listing_id?: string) =>
  send('experiment loaded', {
    experiment_name: 'Setup Time AB Test',
    experiment_id: SETUP_TIME_EXPERIMENT,
    experiment_variant: isTest ? 'test' : 'control',
    listing_id,
  })

export const BookingSentConfirmed = (listing_id?: string) =>
  send('booking sent confirmed', { listing_id })

/** @public */
export const PricingCalcScreenshotAnalytics = (view: { userId?: string; listingId?: string }) =>
  send('pricing calculator screenshot', { userId: view.userId, listingId: view.listingId })

export const PricingCalcDateFieldAnalytics = () => send('date field tapped')
export const PricingCalcTimeFieldAnalytics = () => send('time field tapped')
export const PricingCalcEditDayAnalytics = () => send('edit a day tapped')

export const PricingCalcExtendDayAnalytics = (listingId?: string | null) =>
  send('extend a day tapped', { listing_id: listingId ?? 'unknown' })

export const PricingCalcAttendeeAnalytics = (
  { min, max }: { min: number | string; max: number | string },
  listing_id?: string,
) => send('attendees selected', { attendees: `${min}-${max}`, listing_id })

export const PricingCalcStartBookingAnalytics = (isInstant: boolean, listing_id?: string) =>
  send('start booking to add ons tapped', { isInstant, listing_id })

export const ViewedPriceQuoteCalendar = (listing_id?: string, last_updated?: string | null) =>
  send('price quote calendar viewed', {
    listing_id,
    last_updated,
    is_calendar_synced: Boolean(last_updated),
  })

export const TrackBookingAction = (
  type: string,
  is_host: boolean,
  is_attendee: boolean,
  booking_id?: string | null,
) => send('bookings view action', { type, is_host, is_attendee, booking_id })

type Share = {
  bookingId?: string
  isHost?: boolean
  listingId?: string
  metro?: string
  instantBook?: boolean | ''
  useType?: string
  action?: string | null
  location?: string
}

export const TrackBookingShare = (share: Share) =>
  send('shared_booking', {
    booking_id: share.bookingId,
    is_host: share.isHost,
    listing_id: share.listingId,
    metro: share.metro,
    is_instant_book_active: share.instantBook,
    origin: 'booking detail',
    use_type: share.useType,
    action: share.action,
    location: share.location,
  })

export const TrackInviteLinkCopied = (invite_id: string, label?: string) =>
  send('attendee details: copy link', { invite_id, label })

export const TrackShareInviteButtonTapped = (invite_id: string, label?: string) =>
  send('button clicked', {
    button_name: 'Send invite',
    button_location: 'Send invite screen',
    invite_id,
    label,
  })

export const TrackTransactableBlockerViewed = (review_id: string, isHost: boolean) =>
  send('transactable blocker viewed', {
    review_id,
    pending_review_viewed_by: isHost ? 'host' : 'guest',
    device_type: device.osName,
  })

export const TrackSnoozeReviewClicked = (count: number | null, ssoId: string) =>
  send('snooze_review_clicked', { count, device_type: device.osName, ssoId })
