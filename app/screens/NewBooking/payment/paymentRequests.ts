import { reportFailure } from 'app/analytics/reportFailure'
import { cardRefusal } from 'app/services/profile/profile'
import { Endpoints } from 'app/services/server/endpoints'
import { readFailure } from 'app/services/server/readFailure'
import { readErrorAnswer } from 'app/services/server/readRefusal'
import { getRequest, postRequest } from 'app/services/server/request'
import { requireAnswer } from 'app/services/server/requireAnswer'
import { answered } from 'app/services/server/answered'
import { dictionary, needed, number, record, text } from 'app/services/values/shape'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import type { BookingInformation } from 'app/records/prices/bookingInformation'
import { getCardErrorTexts } from './getCardErrorTexts'
import { getAmountDue } from './amountDue'

type IntentOptions = {
  bookingInformation: BookingInformation
  paymentMethodId: string
  /** The guest pays the first part now. */
  splitPaymentCheckout: boolean
  listing: Pick<ListingDetails, 'prices' | 'country'>
  /** What the payment service is to charge, where it is no card. */
  paymentMethodType: string | null
}

/** The body with which a payment begins. Amounts are in major units. */
export const createIntentDto = ({ bookingInformation, listing, ...options }: IntentOptions) => ({
  amount: getAmountDue(bookingInformation, options.splitPaymentCheckout).now ?? 0,
  currency: listing.prices?.[0]?.currency ?? '',
  country: listing.country ?? '',
  payment_method: options.paymentMethodId,
  is_instant_booking: bookingInformation.children?.[0]?.meta?.is_instant_booking ?? false,
  ...(options.paymentMethodType && { payment_method_type: options.paymentMethodType }),
})

type IntentBody = ReturnType<typeof createIntentDto>

const intent = record({ id: needed(text()), payment_method: text('') })

/** Begins a payment, which nothing is charged for before it is confirmed. */
export const createSetupIntentRequest = (ssoId: string, data: IntentBody) =>
  requireAnswer(
    'createSetupIntentRequest',
    postRequest({ endpoint: Endpoints.CreateSetupIntent, params: { ssoId }, data }),
    (answer) => {
      const { id, payment_method } = answered(intent, answer)
      return { id, paymentMethodId: payment_method }
    },
    'checkout_screen.errors.unable_to_process_request',
  )

/** Why a card was refused, in the guest's language. */
export class CardRefusedError extends Error {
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
    if (readFailure(error) === 'unheard') return false
    throw new CardRefusedError(getCardErrorTexts(readErrorAnswer(cardRefusal, error)?.error))
  }
}

type BookingKey = { guestId: string; listingId: string; dtsStart: string }

const duplicates = record({ count: number(0), control_id: text(null) })

/** The id of a request for the same space and time that still waits for its answer. */
export const bookingDuplicationCheckRequest = ({ guestId, listingId, dtsStart }: BookingKey) =>
  requireAnswer(
    'bookingDuplicationCheckRequest',
    postRequest({
      endpoint: Endpoints.BookingDuplicationCheck,
      params: { guestId, listingId },
      data: { dts_start: dtsStart },
    }),
    (answer) => {
      const { count, control_id } = answered(duplicates, answer)
      return count > 0 ? control_id : null
    },
  )

const settings = dictionary(record({ display_preference: record({ value: text() }) }))

export const fetchStripeConfigsRequest = (ssoId: string, country: string) =>
  requireAnswer(
    'fetchStripeConfigsRequest',
    getRequest({ endpoint: Endpoints.StripeConfigs, params: { ssoId, country } }),
    (answer) => answered(settings, answer),
  )
