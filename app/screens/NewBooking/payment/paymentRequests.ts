import { reportFailure } from 'app/analytics/reportFailure'
import { dictionary, required, number, record, text } from 'app/basics/schema'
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

/** The body with which a payment begins. Amounts are in major units. */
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

type IntentBody = ReturnType<typeof createIntentDto>

const intent = record({ id: required(text()), payment_method: text('') })

/** Begins a payment, which nothing is charged for before it is confirmed. */
export const createSetupIntentRequest = (ssoId: string, data: IntentBody) =>
  requireResponse(
    'createSetupIntentRequest',
    postRequest({ endpoint: Endpoints.CreateSetupIntent, params: { ssoId }, data }),
    (answer) => {
      const { id, payment_method } = parseOrThrow(intent, answer)
      return { id, paymentMethodId: payment_method }
    },
    'checkout_screen.errors.unable_to_process_request',
  )

/** Why a card was refused, in the guest's language. */
export class CardDeclinedError extends Error {
  title: string
  constructor({ title, description }: ReturnType<typeof getCardErrorTexts>) {
    super(description)
    this.title = title
  }
}

/** False where nobody knows what became of it. */
export async function confirmIntentRequest(
  ssoId: string,
  paymentIntentId: string,
  data: Pick<IntentBody, 'amount' | 'country'>,
) {
  try {
    await postRequest({
      endpoint: Endpoints.ConfirmIntent,
      params: { ssoId, paymentIntentId },
      data,
    })
    return true
  } catch (error) {
    reportFailure('confirmIntentRequest', error, 'Unknown error occurred')
    if (classifyError(error) === 'outcomeUnknown') return false
    throw new CardDeclinedError(getCardErrorTexts(parseErrorBody(cardError, error)?.error))
  }
}

type BookingKey = { guestId: string; listingId: string; dtsStart: string }

const duplicates = record({ count: number(0), control_id: text(null) })

/** The id of a request for the same space and time that still waits for its answer. */
export const bookingDuplicationCheckRequest = ({ guestId, listingId, dtsStart }: BookingKey) =>
  requireResponse(
    'bookingDuplicationCheckRequest',
    postRequest({
      endpoint: Endpoints.BookingDuplicationCheck,
      params: { guestId, listingId },
      data: { dts_start: dtsStart },
    }),
    (answer) => {
      const { count, control_id } = parseOrThrow(duplicates, answer)
      return count > 0 ? control_id : null
    },
  )

const settings = dictionary(record({ display_preference: record({ value: text() }) }))

export const fetchStripeConfigsRequest = (ssoId: string, country: string) =>
  requireResponse(
    'fetchStripeConfigsRequest',
    getRequest({ endpoint: Endpoints.StripeConfigs, params: { ssoId, country } }),
    (answer) => parseOrThrow(settings, answer),
  )
