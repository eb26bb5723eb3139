import { call, put, race, select, take, type SagaGenerator } from 'typed-redux-saga'
import { number, object, string } from 'app/basics/schema'
import { aboutListing } from 'app/records/bookingInProgress/aboutListing'
import {
  applyCorvantiaCredits,
  applyCorvantiaCreditsFailure,
  applyCorvantiaCreditsSuccessful,
  closeCheckout,
} from 'app/records/bookingInProgress/checkoutSlice'
import { clearCreateBookingFields } from 'app/records/bookingInProgress/clearCreateBookingFields'
import { getInquiryPricing } from 'app/records/bookingInProgress/inquirySlice'
import {
  selectHasStartPassed,
  selectInquiryDates,
  selectNewBooking,
  selectNumOfGuests,
  selectPlanning,
} from 'app/records/bookingInProgress/newBookingSelectors'
import {
  selectCheckoutCreditsState,
  selectSelectedAddOns,
} from 'app/records/bookingInProgress/quoteSelectors'
import {
  getBookingPricing,
  getBookingPricingFailure,
  getBookingPricingIdle,
  type getBookingPricingNew,
  getBookingPricingSuccess,
  type BookingQuoteQuery,
  type QuoteOptions,
} from 'app/records/bookingInProgress/reviewPricingSlice'
import { takeBookingClosed } from 'app/records/bookingInProgress/takeBookingClosed'
import {
  getInstantBookingWarning,
  toContractItems,
  type BookingItemInfo,
} from 'app/records/bookings/bookingPayloads'
import { getSchedule } from 'app/records/bookings/bookingSchedule'
import { getBookingErrorReason } from 'app/records/bookings/getBookingErrorReason'
import { reportBookingError } from 'app/records/bookings/reportBookingError'
import { selectListing } from 'app/records/listings/listingSelectors'
import type { BookingInformation } from 'app/records/prices/bookingInformation'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { bookingContractsApi } from 'app/screens/NewBooking/bookingContractsRequests'
import { parseErrorBody } from 'app/services/server/parseErrorBody'
import { envSelector } from 'app/session/envSelectors'
import { ssoIdSelector } from 'app/session/userSelectors'

/** The values to quote: those of the booking in progress, unless `options` override them. */
function* readQuoteRequest(listingId: string, options: QuoteOptions = {}) {
  const ssoId = (yield* select(ssoIdSelector)) ?? ''
  const isAuthorized = yield* select(selectIsAuthorized)
  const listing = yield* select(selectListing, listingId)
  const guests = options.numOfGuests ?? (yield* select(selectNumOfGuests, listingId))
  return {
    listing,
    host_id: listing.ownerId,
    host_sso_id: listing.ownerId,
    guest_id: isAuthorized ? ssoId : 'anonymous',
    guest_sso_id: ssoId,
    number_of_guests: Number(guests) || 0,
    schedule: options.schedule ?? (yield* select(selectInquiryDates, listingId)),
    addOns: options.addOns ?? (yield* select(selectSelectedAddOns, listingId)),
    listing_id: listing._id,
    space_id: listing.parentSpaceId,
    sales_tax_disable: options.disableSalesTax ?? false,
    isRefetch: options.isRefetch,
  }
}

/** Requests a quote for the booking in progress. */
export function* collectQuoteWorker({ payload }: ReturnType<typeof getBookingPricingNew>) {
  const { listingId } = payload
  // A day that has begun can't be priced. The steps of the booking show an error for it.
  if (yield* select(selectHasStartPassed, listingId, payload.schedule)) return
  const request = yield* readQuoteRequest(listingId, payload)
  yield* put(getBookingPricing({ listingId, ...request }))
}

type AnalyticsFields = Pick<BookingItemInfo, 'ga_client_id' | 'tags'>

/** Fields for the server's analytics. Quotes for applied credits, and for the check before a payment, omit them. */
function* getAnalyticsFields(listingId: string): SagaGenerator<AnalyticsFields> {
  const { google } = yield* select(envSelector)
  const activity = yield* select(selectPlanning, listingId)
  return {
    ga_client_id: google?.google_analytics_token ?? '',
    ...(activity && { tags: { activity } }),
  }
}

const createItems = (request: BookingQuoteQuery, analyticsFields: AnalyticsFields) =>
  toContractItems(
    {
      host_id: request.host_id,
      guest_id: request.guest_id,
      number_of_guests: request.number_of_guests,
      schedule: getSchedule(request.schedule),
      listing_id: request.listing_id,
      space_id: request.space_id,
      prepare_only: true,
      ...analyticsFields,
    },
    request.addOns,
  )

/** Adds the reason why the host has to approve the booking first, if there is one. */
function withInstantBookingWarning(
  quote: BookingInformation,
  { listing, number_of_guests }: Pick<BookingQuoteQuery, 'listing' | 'number_of_guests'>,
): BookingInformation {
  const { is_instant_booking: canInstantBook, booking } = quote.children?.[0]?.meta ?? {}
  const instantBookingFailedResponse = getInstantBookingWarning({
    listing,
    canInstantBook,
    number_of_guests,
    reqDuration: booking?.duration,
  })
  return { ...quote, instantBookingFailedResponse }
}

const quoteError = object({
  error_code: string(),
  guest_payment_method_details: object({ total: number() }),
})

/** The total of a quote that was rejected because the credits exceed it; undefined for other errors. */
function getMaxCredits(error: unknown, requested: number) {
  const response = parseErrorBody(quoteError, error)
  const total = response?.guest_payment_method_details?.total
  const isTooMuch = response?.error_code === 'subtotal_remaining_negative'
  return isTooMuch && total !== requested ? total : undefined
}

const createQuoteBody = (
  request: BookingQuoteQuery,
  analyticsFields: AnalyticsFields,
  credits: number,
) => ({
  items: createItems(request, analyticsFields),
  guest_sso_id: request.guest_sso_id,
  host_sso_id: request.host_sso_id,
  type: 'REQUEST' as const,
  guest_payment_cv_credit_amount: credits,
  ...(request.sales_tax_disable && { sales_tax_disable: true as const }),
})

type QuoteBody = ReturnType<typeof createQuoteBody>

/** Fetches a quote. If the credits exceed the price, it retries with as many as the price allows. */
async function requestQuote(body: QuoteBody): Promise<{ data: BookingInformation }> {
  try {
    return await bookingContractsApi.getBookingPricingApi(body)
  } catch (error) {
    const max = getMaxCredits(error, body.guest_payment_cv_credit_amount)
    if (max === undefined) throw error
    return requestQuote({ ...body, guest_payment_cv_credit_amount: max })
  }
}

/**
 * Fetches a quote with as many credits as its price allows. The first request asks for as many as the previous price
 * allowed. If the new price allows more, a second one asks for those.
 */
async function requestQuoteWithCredits(body: QuoteBody) {
  const response = await requestQuote(body)
  const { suggested, subtotal_cv_credit: taken = 0 } =
    response.data.guest_payment_method_details ?? {}
  const usable = suggested?.subtotal_cv_credit ?? 0
  return usable > taken
    ? requestQuote({ ...body, guest_payment_cv_credit_amount: usable })
    : response
}

/** Returns a function that fetches a quote for `query`, or else for the booking in progress as it is now. */
export function* prepareQuote(listingId: string, query?: BookingQuoteQuery) {
  const request = query ?? (yield* readQuoteRequest(listingId))
  const analyticsFields = query ? yield* getAnalyticsFields(listingId) : {}
  const { applyCredits, cvCredits } = yield* select(selectCheckoutCreditsState, listingId)
  const body = createQuoteBody(request, analyticsFields, applyCredits ? cvCredits : 0)
  return async () => {
    const { data } = await (applyCredits ? requestQuoteWithCredits(body) : requestQuote(body))
    return { data: withInstantBookingWarning(data, request) }
  }
}

export function* getBookingPricingWorker({
  payload: request,
}: ReturnType<typeof getBookingPricing>) {
  const { listingId } = request
  const { isLoading, message: shownError } = (yield* select(selectNewBooking, listingId))
    .reviewPricing
  // The price of other days may still be loading: then the shown one is stale.
  const keepsPrice = request.isRefetch && !isLoading
  const { listing: _listing, isRefetch: _isRefetch, ...choices } = request
  const requestedFor = JSON.stringify(choices)
  yield* put(getBookingPricingIdle({ listingId, requestedFor }))
  const fetchQuote = yield* prepareQuote(listingId, request)
  try {
    const { response } = yield* race({
      response: call(fetchQuote),
      // A stale response is ignored: the booking has been discarded, or a newer price is being fetched, for changed
      // credits or for an inquiry about the same days.
      clear: take(
        aboutListing(listingId, clearCreateBookingFields, applyCorvantiaCredits, getInquiryPricing),
      ),
      left: call(takeBookingClosed, listingId),
    })
    if (!response) return
    const data = {
      ...response.data,
      isBeforeTaxes: request.sales_tax_disable ?? false,
      quotedFor: requestedFor,
    }
    yield* put(getBookingPricingSuccess({ listingId, data }))
  } catch (error) {
    const message = reportBookingError('getBookingPricing', error)
    const isShown = !keepsPrice || getBookingErrorReason(error) !== ''
    yield* put(getBookingPricingFailure({ listingId, message: isShown ? message : shownError }))
  }
}

/** Refetches the quote with the guest's credits, or without them. */
export function* applyCorvantiaCreditsWorker({
  payload: { listingId },
}: ReturnType<typeof applyCorvantiaCredits>) {
  try {
    const fetchQuote = yield* prepareQuote(listingId)
    const { response } = yield* race({
      response: call(fetchQuote),
      // A newer quote includes the credits as well, and so does that of the next visit to the checkout.
      newer: take(
        aboutListing(listingId, getBookingPricing, clearCreateBookingFields, closeCheckout),
      ),
      left: call(takeBookingClosed, listingId),
    })
    yield* put(applyCorvantiaCreditsSuccessful({ listingId }))
    if (response) yield* put(getBookingPricingSuccess({ listingId, ...response }))
  } catch (error) {
    const message = reportBookingError('applyCorvantiaCreditsWorker', error)
    yield* put(getBookingPricingFailure({ listingId, message }))
    yield* put(applyCorvantiaCreditsFailure({ listingId }))
  }
}
