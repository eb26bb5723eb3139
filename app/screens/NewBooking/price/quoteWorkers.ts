import { call, put, race, select, take, type SagaGenerator } from 'typed-redux-saga'
import { number, record, text } from 'app/basics/schema'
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
  selectNumOfGuests,
  selectPlanning,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { aboutListing } from 'app/records/bookingInProgress/ofListing'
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
import { takeBookingLeft } from 'app/records/bookingInProgress/takeBookingLeft'
import {
  getInstantBookingWarning,
  toContractItems,
  type BookingItemInfo,
} from 'app/records/bookings/bookingPayloads'
import { getSchedule } from 'app/records/bookings/bookingSchedule'
import { reportBookingError } from 'app/records/bookings/reportBookingError'
import { selectListing } from 'app/records/listings/listingSelectors'
import type { BookingInformation } from 'app/records/prices/bookingInformation'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { bookingContractsApi } from 'app/screens/NewBooking/bookingContractsRequests'
import { parseErrorBody } from 'app/services/server/parseErrorBody'
import { envSelector } from 'app/session/envSelectors'
import { ssoIdSelector } from 'app/session/userSelectors'

/** What is to be priced: the booking in progress as it stands, but for the options. */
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
  }
}

/** Has the booking in progress priced. */
export function* collectQuoteWorker({ payload }: ReturnType<typeof getBookingPricingNew>) {
  const { listingId } = payload
  // What has begun already can have no price. The steps say so themselves.
  if (yield* select(selectHasStartPassed, listingId, payload.schedule)) return
  const request = yield* readQuoteRequest(listingId, payload)
  yield* put(getBookingPricing({ listingId, ...request }))
}

type Plan = Pick<BookingItemInfo, 'ga_client_id' | 'tags'>

/** Tells the server's analytics what the guest plans. A price that is only asked for anew goes without. */
function* readPlan(listingId: string): SagaGenerator<Plan> {
  const { google } = yield* select(envSelector)
  const activity = yield* select(selectPlanning, listingId)
  return {
    ga_client_id: google?.google_analytics_token ?? '',
    ...(activity && { tags: { activity } }),
  }
}

const createItems = (request: BookingQuoteQuery, plan: Plan) =>
  toContractItems(
    {
      host_id: request.host_id,
      guest_id: request.guest_id,
      number_of_guests: request.number_of_guests,
      schedule: getSchedule(request.schedule),
      listing_id: request.listing_id,
      space_id: request.space_id,
      prepare_only: true,
      ...plan,
    },
    request.addOns,
  )

/** The quote as the app keeps it: with the reason why the host has to approve first. */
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

const quoteRefusal = record({
  error_code: text(),
  guest_payment_method_details: record({ total: number() }),
})

/** What a quote costs at most, when it was refused because the credits exceed that. */
function getMostCredits(error: unknown, asked: number) {
  const answer = parseErrorBody(quoteRefusal, error)
  const total = answer?.guest_payment_method_details?.total
  const isTooMuch = answer?.error_code === 'subtotal_remaining_negative'
  return isTooMuch && total !== asked ? total : undefined
}

function* createQuoteBody(listingId: string, request: BookingQuoteQuery, plan: Plan) {
  const { cvCredits, applyCredits } = yield* select(selectCheckoutCreditsState, listingId)
  const credits = applyCredits ? (cvCredits ?? 0) : 0
  return {
    items: createItems(request, plan),
    guest_sso_id: request.guest_sso_id,
    host_sso_id: request.host_sso_id,
    type: 'REQUEST' as const,
    guest_payment_cv_credit_amount: credits,
    ...(request.sales_tax_disable && { sales_tax_disable: true as const }),
  }
}

type QuoteBody =
  ReturnType<typeof createQuoteBody> extends Generator<unknown, infer Body> ? Body : never

/** Credits that exceed the price are cut to it. */
async function askForQuote(body: QuoteBody): Promise<{ data: BookingInformation }> {
  try {
    return await bookingContractsApi.getBookingPricingApi(body)
  } catch (error) {
    const most = getMostCredits(error, body.guest_payment_cv_credit_amount)
    if (most === undefined) throw error
    return askForQuote({ ...body, guest_payment_cv_credit_amount: most })
  }
}

/** Credits that are applied pay as much of the new price as they can, and not only of the former one. */
async function askWithCredits(body: QuoteBody) {
  const answer = await askForQuote(body)
  const { suggested, subtotal_cv_credit: taken = 0 } =
    answer.data.guest_payment_method_details ?? {}
  const usable = suggested?.subtotal_cv_credit ?? 0
  return usable > taken ? askForQuote({ ...body, guest_payment_cv_credit_amount: usable }) : answer
}

/** Prepares to ask for the price of the booking: as it stands now, unless it is told what to price. */
export function* prepareQuote(listingId: string, asked?: BookingQuoteQuery) {
  const request = asked ?? (yield* readQuoteRequest(listingId))
  const plan = asked ? yield* readPlan(listingId) : {}
  const { applyCredits } = yield* select(selectCheckoutCreditsState, listingId)
  const body = yield* createQuoteBody(listingId, request, plan)
  return async () => {
    const { data } = await (applyCredits ? askWithCredits(body) : askForQuote(body))
    return { data: withInstantBookingWarning(data, request) }
  }
}

export function* getBookingPricingWorker({
  payload: request,
}: ReturnType<typeof getBookingPricing>) {
  const { listingId } = request
  yield* put(getBookingPricingIdle({ listingId }))
  const ask = yield* prepareQuote(listingId, request)
  try {
    const { answer } = yield* race({
      answer: call(ask),
      // The price of a booking that was given up belongs to no other, credits change it, and an
      // inquiry about the same days takes its place.
      clear: take(
        aboutListing(listingId, clearCreateBookingFields, applyCorvantiaCredits, getInquiryPricing),
      ),
      left: call(takeBookingLeft, listingId),
    })
    if (!answer) return
    const data = { ...answer.data, isBeforeTaxes: request.sales_tax_disable ?? false }
    yield* put(getBookingPricingSuccess({ listingId, data }))
  } catch (error) {
    const message = reportBookingError('getBookingPricing', error)
    yield* put(getBookingPricingFailure({ listingId, message }))
  }
}

/** Prices the booking anew with the guest's credits, or without them. */
export function* applyCorvantiaCreditsWorker({
  payload: { listingId },
}: ReturnType<typeof applyCorvantiaCredits>) {
  try {
    const ask = yield* prepareQuote(listingId)
    const { answer } = yield* race({
      answer: call(ask),
      // The newer price counts the credits as well, and so does that of the next look at the checkout.
      newer: take(
        aboutListing(listingId, getBookingPricing, clearCreateBookingFields, closeCheckout),
      ),
      left: call(takeBookingLeft, listingId),
    })
    yield* put(applyCorvantiaCreditsSuccessful({ listingId }))
    if (answer) yield* put(getBookingPricingSuccess({ listingId, ...answer }))
  } catch (error) {
    const message = reportBookingError('applyCorvantiaCreditsWorker', error)
    yield* put(getBookingPricingFailure({ listingId, message }))
    yield* put(applyCorvantiaCreditsFailure({ listingId }))
  }
}
