import type { BillingCountry, BillingState } from 'app/records/bookingInProgress/billingSlice'

/** A step of the booking in progress of a listing. */
type BookingStepParams = { listingId: string }

/** What an inquiry asks after the number of guests. */
export type InquiryStep = 'MessageHostScreen' | 'InquiryActivitySelector'

/** What follows the choice of a day. */
export type NextRoute =
  | ['AddOnsScreen' | 'BookingDetailsScreen', BookingStepParams]
  | ['InquiryAttendeeSelector', BookingStepParams & { nextRoute: InquiryStep }]

export type BookingCalendarParams = {
  /** The space whose free times are shown. */
  parentSpaceId: string
  /** Hours. */
  minimum_duration: number
  /** Of the listing. */
  _id: string
  /** The screen before the listing's page. */
  from?: string
  /** The booking comes with full service, and always takes the minimum. */
  isFSV?: boolean
  /** The chosen day that is replaced; without one the day comes after the others. */
  editIndex?: number
  /** A further day, which the search for the first one says nothing about. */
  extendADay?: boolean
  /** Opens once the day is chosen; without one the calendar closes. */
  nextRoute?: NextRoute
}

/** The screen that hears the answer. */
type QuestionParams = { askedBy: string }

type SelectBillingParams = QuestionParams & {
  /** Anything but "country" lists the provinces of the chosen country. */
  selectionType: string
  selectedBillingCountry?: BillingCountry | null
  selectedBillingState?: BillingState | null
  /** The route sets it by itself. */
  fromBooking?: true
}

type PaymentsParams = {
  /** A new booking of the listing asks for a card. */
  fromBooking?: boolean
  listingId?: string
  /** A change of the booking asks for one. */
  fromUpdate?: boolean
  /** The card that is picked pays for something of the booking. */
  bookingId?: string
}

export type NewBookingParams = {
  SelectActivityScreen: BookingStepParams
  /** For a new booking, or to accept an offer of the host of this listing. */
  IdentityVerificationScreen: BookingStepParams & QuestionParams
  PaymentMethodSelectionScreen: BookingStepParams
  /** The card may be for a new booking of a listing, or for something of a booking. */
  AddNewCreditCardScreen: { listingId?: string; bookingId?: string } | undefined
  AddOnsScreen: BookingStepParams
  BookingDetailsScreen: BookingStepParams
  HostRulesScreen: BookingStepParams
  CheckoutScreen: BookingStepParams
  BookingCalendarScreen: BookingCalendarParams
  SelectBillingScreen: SelectBillingParams
  AccountPaymentsCreditsScreen: PaymentsParams | undefined
  /** The host's offer for the booking is priced anew for the saved address. */
  BillingFormScreen: { offeredBookingId?: string } | undefined
}
