/*
 * Builds the bodies of the booking and payment requests from a checkout snapshot, and sends the
 * requests around a payment. Starting a payment, looking for a duplicate and loading the settings
 * go through requireResponse, and their responses must match a schema before a caller sees them.
 * Confirming handles its own errors instead, because its caller has to tell three results apart:
 * confirmed, unknown and declined. A payment has to be started before it is confirmed, as the
 * confirmation is addressed by the payment's id.
 */
import { reportFailure } from 'app/analytics/reportFailure'
import { record, required, number, object, string } from 'app/basics/schema'
import { getAmountDue } from 'app/records/bookingInProgress/payment/amountDue'
import { toContractItems } from 'app/records/bookings/bookingPayloads'
import { getSchedule } from 'app/records/bookings/bookingSchedule'
import { cardError } from 'app/services/profile/profile'
import { classifyError } from 'app/services/server/classifyError'
import { Endpoints } from 'app/services/server/endpoints'
import { parseErrorBody } from 'app/services/server/parseErrorBody'
import { parseOrThrow } from 'app/services/server/parseOrThrow'
import { getRequest, postRequest } from 'app/services/server/request'
import { requireResponse } from 'app/services/server/requireResponse'
import { getCardErrorTexts } from './getCardErrorTexts'
import type { CheckoutSnapshot } from './takeCheckoutSnapshot'

/** The body of a booking request. */
export const createBookingDto = (booking: CheckoutSnapshot, cardId: string, deviceId: string) => ({
  items: toContractItems(
    {
      host_id: booking.listing.ownerId,
      guest_id: booking.ssoId,
      schedule: getSchedule(booking.schedule),
      listing_id: booking.listing._id,
      alcohol_consumed: booking.hasAlcohol,
      space_id: booking.listing.parentSpaceId,
      prepare_only: false,
      guest_social_events_policy_accepted: booking.hasAgreed,
      number_of_guests: booking.guests,
      booking_use_message: booking.message,
      tags: { activity: booking.activity },
      guest_payment_card_id: cardId,
    },
    booking.addOns,
  ),
  type: 'REQUEST' as const,
  guest_sso_id: booking.ssoId,
  host_sso_id: booking.listing.ownerId,
  guest_payment_cv_credit_amount: booking.credits,
  fc_token: deviceId,
  split_payment_checkout: booking.paysPartNow,
})

/** The body of the request that starts a payment. The amount is in the currency's main unit. */
export const createIntentDto = (
  { quote, listing, ...booking }: CheckoutSnapshot,
  cardId: string,
) => ({
  amount: getAmountDue(quote, booking.paysPartNow).now ?? 0,
  currency: listing.prices?.[0]?.currency ?? '',
  country: listing.country ?? '',
  payment_method: cardId,
  is_instant_booking: quote.children?.[0]?.meta?.is_instant_booking ?? false,
  ...(booking.paymentMethodType && { payment_method_type: booking.paymentMethodType }),
})

/**
 * Derived from the builder, so a field that is added there reaches the types of both payment
 * requests.
 */
type IntentBody = ReturnType<typeof createIntentDto>

/**
 * The id is required because a payment can't be confirmed without it. A response with a null id
 * has to fail here, before a booking is made.
 */
const intent = object({ id: required(string()), payment_method: string('') })

/** Starts a payment. Nothing is charged until it is confirmed. */
export const createSetupIntentRequest = (ssoId: string, data: IntentBody) =>
  requireResponse(
    'createSetupIntentRequest',
    postRequest({ endpoint: Endpoints.CreateSetupIntent, params: { ssoId }, data }),
    (response) => {
      const { id, payment_method } = parseOrThrow(intent, response)
      return { id, paymentMethodId: payment_method }
    },
    'checkout_screen.errors.unable_to_process_request',
  )

/** A declined card, with a localised title and message. */
export class CardDeclinedError extends Error {
  /**
   * Kept apart from the message, since Error has a place for only one text.
   */
  title: string
  constructor({ title, description }: ReturnType<typeof getCardErrorTexts>) {
    super(description)
    this.title = title
  }
}

/** Confirms a payment. False if the outcome is unknown. */
export async function confirmIntentRequest(
  ssoId: string,
  paymentIntentId: string,
  data: Pick<IntentBody, 'amount' | 'country'>,
) {
  // The await keeps a rejection inside this try. If the promise were returned without it, the
  // catch below would be skipped.
  try {
    await postRequest({
      endpoint: Endpoints.ConfirmIntent,
      params: { ssoId, paymentIntentId },
      data,
    })
    // The body of the response isn't read: a request that resolves counts as confirmed.
    return true
  } catch (error) {
    // Reported before the error is classified, so that unknown outcomes, which don't throw, are
    // recorded too.
    reportFailure('confirmIntentRequest', error, 'Unknown error occurred')
    // The payment may have gone through, so calling it declined could make the guest pay twice.
    // The caller has to find out what happened.
    if (classifyError(error) === 'outcomeUnknown') return false
    // Each other kind of failure becomes a declined card. If the error has no readable body, the
    // texts are chosen from undefined.
    throw new CardDeclinedError(getCardErrorTexts(parseErrorBody(cardError, error)?.error))
  }
}

type BookingKey = { guestId: string; listingId: string; dtsStart: string }

const duplicates = object({ count: number(0), control_id: string(null) })

/** The id of the guest's pending request for the same listing and start; null if there is none. */
export const bookingDuplicationCheckRequest = ({ guestId, listingId, dtsStart }: BookingKey) =>
  requireResponse(
    'bookingDuplicationCheckRequest',
    postRequest({
      endpoint: Endpoints.BookingDuplicationCheck,
      params: { guestId, listingId },
      data: { dts_start: dtsStart },
    }),
    (response) => {
      const { count, control_id } = parseOrThrow(duplicates, response)
      // The count decides: with a count of 0 the result is null, whatever control_id holds.
      return count > 0 ? control_id : null
    },
  )

/**
 * The keys aren't fixed by the schema, only the shape of the entry under each key.
 */
const settings = record(object({ display_preference: object({ value: string() }) }))

export const fetchStripeConfigsRequest = (ssoId: string, country: string) =>
  requireResponse(
    'fetchStripeConfigsRequest',
    getRequest({ endpoint: Endpoints.StripeConfigs, params: { ssoId, country } }),
    (response) => parseOrThrow(settings, response),
  )
