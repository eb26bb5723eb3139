import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { PickerTime } from 'app/i18n/pickerTimes'
import type { BookingSchedule, ReviewDates } from 'app/i18n/timeUtils'
import type { BookedAddOn } from 'app/records/bookings/activeBookingTerms'
import type { PendingContracts } from 'app/records/bookings/bookingContract'
import type { ChosenHours } from 'app/records/bookings/selectedDate'
import type { BookingInformation } from 'app/records/prices/bookingInformation'
import type { AddOnModel } from 'app/services/listings/addOnsConverter'
import { keptById } from 'app/services/state/keptById'
import { startWorker } from 'app/services/state/requestReducers'

/** A booking's add-on has only id and count until the listing's own add-ons are merged in. */
export type UpdateAddOn = Partial<AddOnModel> & { count: number }

type BookingPayload = { bookingId: string }
type Failure = BookingPayload & { message: string }

export type ChangeQuoteQuery = BookingPayload & {
  schedule: BookingSchedule[]
  numOfGuests: number
  addOns: BookedAddOn[]
  alcoholConsumed: boolean
  /** Only when the guest applies credits. */
  cvCreditAmount?: number
}

type QuoteResponse = Pick<BookingInformation, 'guest_payment_method_details'> & {
  pending?: PendingContracts
  remaining_sp_payment_required?: boolean
}

/** What the guest sends to change a booking, or to pay its outstanding balance. */
export type UpdateSubmission = BookingPayload & {
  controlId: string
  guest_id: string
  host_id: string
  schedule: ReviewDates[]
  number_of_guests: number
  alcohol_consumed: boolean
  addOns: BookedAddOn[]
  guest_payment_card_id: string
  guest_payment_customer_id: string
  guest_payment_cv_credit_amount: number
  fc_token: string
  remaining_sp_payment_required: boolean
  settlingPayment: boolean
  /** The amounts that the guest has seen: those of the change, or the outstanding balance. */
  agreedSums: number[]
}

type DayTimesRequest = BookingPayload & {
  day: string
  month: string
  year: string
  spaceId: string
  selectedTimeIndex?: number | null
  listingId: string
  isFSV?: boolean
  fsvMinimumHours?: number
  /** Hours of another day, which are selected only if they are free. */
  suggestedHours?: ChosenHours | null
}

type DayTimes = BookingPayload & {
  startTimesData: PickerTime[]
  endTimesData: PickerTime[]
  firstAvailableIndex: number
  chosenHours?: ChosenHours
}

type SelectedTimes = BookingPayload & { startIndex: number; chosenHours?: ChosenHours | null }

export const initialChange = {
  pendingUpdateQuote: {} as PendingContracts,
  isLoadingQuote: false,
  updateQuoteFailureMessage: '',
  /** The second part of a split payment must be paid with the change. */
  remainingSPPaymentRequired: false,
  reviewDates: [] as ReviewDates[],
  overlappingReviewDates: [] as ReviewDates[],
  numOfGuests: 1,
  /** The index of the price tier for this number of attendees. */
  attendeeIndex: 0,
  attendeeErrorMessage: '',
  pickerStartTimes: [] as PickerTime[],
  pickerEndTimes: [] as PickerTime[],
  pickersLoading: false,
  pickersFailed: false,
  selectedStartIndex: 0,
  /** The hours that were chosen or preselected last, however far the start has been turned since. */
  chosenHours: null as ChosenHours | null,
  selectedAddons: [] as UpdateAddOn[],
  /** The add-ons that the booking had before the change. */
  initialQuoteAddOnsIds: [] as string[],
  addOnsMerged: false,
  alcoholConsumed: false,
  isUpdateProcessing: false,
  isUpdateComplete: false,
  updateErrorMessage: '',
  creditsToApply: 0,
  isAtCheckout: false,
}

/**
 * The initial values of a booking's change, and its price. `selectBookingChange` merges the values of the form into
 * it. A host's offer uses the days, attendees and add-ons, too. The payload of each action contains the `bookingId`.
 * @internal
 */
export const updateBookingSlice = createSlice({
  name: 'updateBooking',
  initialState: initialChange,
  reducers: {
    setAttendeesAndIndex(
      state,
      { payload }: PayloadAction<BookingPayload & { numOfGuests: number; attendeeIndex: number }>,
    ) {
      state.numOfGuests = payload.numOfGuests
      state.attendeeIndex = payload.attendeeIndex
    },
    setAttendeeErrorMessage(state, { payload }: PayloadAction<Failure>) {
      state.attendeeErrorMessage = payload.message
    },

    getAvailableTimesForDayRequest(state, _action: PayloadAction<DayTimesRequest>) {
      state.pickersLoading = true
      state.pickersFailed = false
    },
    getAvailableTimesForDayRequestSuccess(state, { payload }: PayloadAction<DayTimes>) {
      state.pickerStartTimes = payload.startTimesData
      state.pickerEndTimes = payload.endTimesData
      state.selectedStartIndex = payload.firstAvailableIndex
      if (payload.chosenHours) state.chosenHours = payload.chosenHours
      state.pickersLoading = false
    },
    getAvailableTimesForDayRequestFailure(state, _action: PayloadAction<BookingPayload>) {
      state.pickersLoading = false
      state.pickersFailed = true
    },
    /** Without `chosenHours`, the start has only been turned. */
    setSelectedTimeIndex(state, { payload }: PayloadAction<SelectedTimes>) {
      state.selectedStartIndex = payload.startIndex
      if (payload.chosenHours !== undefined) state.chosenHours = payload.chosenHours
    },
    setOverlappingReviewDates(
      state,
      { payload }: PayloadAction<BookingPayload & { dates: ReviewDates[] }>,
    ) {
      state.overlappingReviewDates = payload.dates
    },

    getUpdateBookingPricing: startWorker<ChangeQuoteQuery>(),
    getUpdateBookingPricingIdle(state, _action: PayloadAction<BookingPayload>) {
      state.isLoadingQuote = true
    },
    getUpdateBookingPricingSuccess(
      state,
      { payload }: PayloadAction<BookingPayload & QuoteResponse>,
    ) {
      const { guest_payment_method_details: details } = payload
      state.isLoadingQuote = false
      state.updateQuoteFailureMessage = ''
      state.pendingUpdateQuote = payload.pending ?? {}
      state.remainingSPPaymentRequired = payload.remaining_sp_payment_required ?? false
      state.creditsToApply = (details?.suggested ?? details)?.subtotal_cv_credit ?? 0
    },
    getUpdateBookingPricingFailure(state, { payload }: PayloadAction<Failure>) {
      state.isLoadingQuote = false
      state.updateQuoteFailureMessage = payload.message
    },

    setInitialQuoteItems(
      state,
      {
        payload,
      }: PayloadAction<
        BookingPayload & { dates: ReviewDates[]; addOns: (UpdateAddOn & BookedAddOn)[] }
      >,
    ) {
      state.reviewDates = payload.dates
      state.selectedAddons = payload.addOns
      state.initialQuoteAddOnsIds = payload.addOns.map(({ _id }) => _id)
    },
    mergeListingAddons(
      state,
      {
        payload: { listingAddOns, isCustomOffer },
      }: PayloadAction<{
        bookingId: string
        listingAddOns: AddOnModel[]
        isCustomOffer?: boolean
        /** Also merges the included menus into an offer: see customOfferSlice. */
        mergePrepaidAddOns?: boolean
      }>,
    ) {
      const previous = new Map(state.selectedAddons.map((addOn) => [addOn._id, addOn]))
      const listed = new Set(listingAddOns.map(({ _id }) => _id))
      const isBooked = ({ _id = '' }: Partial<AddOnModel>) =>
        state.initialQuoteAddOnsIds.includes(_id)
      const offered = listingAddOns
        .filter((addOn) => isCustomOffer || addOn.visible || isBooked(addOn))
        .map((addOn): UpdateAddOn => {
          const booked: Partial<UpdateAddOn> = previous.get(addOn._id) ?? {}
          const { count = addOn.count, costDisplay, costBasis } = booked
          const { unitCost, additionalCharges } = booked
          // What was agreed on stays, whatever the listing charges now.
          const isAgreed = isBooked(addOn) && costDisplay
          const agreed = { costDisplay, costBasis, unitCost, additionalCharges }
          return { ...addOn, count, ...(isAgreed && agreed) }
        })
      // Booked add-ons stay, even if the listing no longer has them.
      const others = state.selectedAddons.filter(
        (addOn) => isBooked(addOn) && !listed.has(addOn._id),
      )
      state.selectedAddons = [...offered, ...others].filter(({ type }) => type !== 'included')
      state.addOnsMerged = true
    },

    requestBookingUpdate(state, { payload }: PayloadAction<UpdateSubmission>) {
      // For a change the form itself tracks the pending save: see `selectBookingChange`.
      state.isUpdateProcessing = payload.settlingPayment
      state.updateErrorMessage = ''
    },
    requestBookingUpdateSuccess(state, _action: PayloadAction<BookingPayload>) {
      state.isUpdateProcessing = false
      state.isUpdateComplete = true
    },
    requestBookingUpdateFailure(state, { payload }: PayloadAction<Failure>) {
      state.isUpdateProcessing = false
      state.updateErrorMessage = payload.message
    },
    updateAlcoholConsumption(
      state,
      { payload }: PayloadAction<BookingPayload & { isConsumed: boolean }>,
    ) {
      state.alcoholConsumed = payload.isConsumed
    },
    openUpdateCheckout(state, _action: PayloadAction<BookingPayload>) {
      state.isAtCheckout = true
    },
    closeUpdateCheckout(state, _action: PayloadAction<BookingPayload>) {
      state.isAtCheckout = false
    },
    resetUpdateError(state, _action: PayloadAction<BookingPayload>) {
      state.updateErrorMessage = ''
      state.isUpdateProcessing = false
      state.isUpdateComplete = false
    },
    resetGuestUpdate: (_state, _action: PayloadAction<BookingPayload>) => initialChange,
  },
})

export const {
  setAttendeesAndIndex,
  setAttendeeErrorMessage,
  getAvailableTimesForDayRequest,
  getAvailableTimesForDayRequestSuccess,
  getAvailableTimesForDayRequestFailure,
  setSelectedTimeIndex,
  setOverlappingReviewDates,
  getUpdateBookingPricing,
  getUpdateBookingPricingIdle,
  getUpdateBookingPricingSuccess,
  getUpdateBookingPricingFailure,
  setInitialQuoteItems,
  mergeListingAddons,
  requestBookingUpdate,
  requestBookingUpdateSuccess,
  requestBookingUpdateFailure,
  updateAlcoholConsumption,
  openUpdateCheckout,
  closeUpdateCheckout,
  resetUpdateError,
  resetGuestUpdate,
} = updateBookingSlice.actions

export const updateBookingReducer = keptById('bookingId', updateBookingSlice.reducer)
