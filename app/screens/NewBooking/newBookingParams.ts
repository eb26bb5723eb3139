import type { BillingCountry, BillingState } from 'app/records/bookingInProgress/billingSlice'

/** A step of the booking in progress of a listing. */
type BookingStepParams = { listingId: string }

/** The step of an inquiry after the number of guests. */
export type InquiryStep = 'MessageHostScreen' | 'InquiryActivitySelector'

/** The screen that opens once a day is chosen. */
export type NextRoute =
  | ['AddOnsScreen' | 'BookingDetailsScreen', BookingStepParams]
  | ['InquiryAttendeeSelector', BookingStepParams & { nextRoute: InquiryStep }]

export type BookingCalendarParams = {
  /** The space whose free times are shown. */
  parentSpaceId: string
  /** Hours. */
  minimum_duration: number
  /** The id of the listing. */
  _id: string
  /** The screen before the listing's page. */
  from?: string
  /** The booking comes with full service, and always takes the minimum. */
  isFSV?: boolean
  /** The index of the day that is replaced. Without it, the new day is appended. */
  editIndex?: number
  /** The day is an additional one, for which the day of the search isn't preselected. */
  extendADay?: boolean
  /** Opens once the day is chosen. Without it, the calendar closes. */
  nextRoute?: NextRoute
}

/** The id of the listener for the result (`createScreenResult`). */
type ResultParams = { askedBy: string }

type SelectBillingParams = ResultParams & {
  /** Anything but "country" lists the provinces of the chosen country. */
  selectionType: string
  selectedBillingCountry?: BillingCountry | null
  selectedBillingState?: BillingState | null
  /** Set by the route (`initialParams`). */
  fromBooking?: true
}

type PaymentsParams = {
  /** Opened to choose a card for a new booking of the listing. */
  fromBooking?: boolean
  listingId?: string
  /** Opened to choose a card for a change of the booking. */
  fromUpdate?: boolean
  /** The booking whose change or offer the selected card pays for. */
  bookingId?: string
}

export type NewBookingParams = {
  SelectActivityScreen: BookingStepParams
  /** For a new booking, or to accept an offer of the host of this listing. */
  IdentityVerificationScreen: BookingStepParams & ResultParams
  PaymentMethodSelectionScreen: BookingStepParams
  /** The card may be for a new booking of a listing, or for a change or an offer of a booking. */
  AddNewCreditCardScreen: { listingId?: string; bookingId?: string } | undefined
  AddOnsScreen: BookingStepParams
  BookingDetailsScreen: BookingStepParams
  HostRulesScreen: BookingStepParams
  CheckoutScreen: BookingStepParams
  BookingCalendarScreen: BookingCalendarParams
  SelectBillingScreen: SelectBillingParams
  AccountPaymentsCreditsScreen: PaymentsParams | undefined
  /** The price of the host's offer for the booking is refetched after the address is saved. */
  BillingFormScreen: { offeredBookingId?: string } | undefined
}
