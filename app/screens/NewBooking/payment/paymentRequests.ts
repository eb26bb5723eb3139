import { isAxiosError, type AxiosResponse } from 'axios'
import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { Endpoints } from 'app/services/server/endpoints'
import { getRequest, postRequest } from 'app/services/server/request'
import { isRefused } from 'app/records/bookings/hasReached'
import type { createIntentDto } from 'app/records/bookings/bookingPayloads'
import { getCardErrorTexts } from 'app/screens/NewBooking/checkout/getCardErrorTexts'

type IntentBody = ReturnType<typeof createIntentDto>
type CardRefusal = { error?: { code?: string; decline_code?: string } }
type Preference = { display_preference?: { value?: string } }

/** Reports a failure under the request's name, and throws the text that the guest may read. */
async function ask<Answer>(
  name: string,
  messageKey: string,
  request: () => Promise<AxiosResponse<Answer>>,
) {
  try {
    return (await request()).data
  } catch (error) {
    reportFailure(name, error, 'Unknown error occurred')
    throw new Error(localized(messageKey))
  }
}

/** Begins a payment, which nothing is charged for before it is confirmed. */
export async function createSetupIntentRequest(ssoId: string, data: IntentBody) {
  const answer = await ask(
    'createSetupIntentRequest',
    'checkout_screen.errors.unable_to_process_request',
    () =>
      postRequest<{ id: string; payment_method: string }>({
        endpoint: Endpoints.CreateSetupIntent,
        params: { ssoId },
        data,
      }),
  )
  return { id: answer.id, paymentMethodId: answer.payment_method }
}

/** Why a card was refused, in the guest's language. */
export class CardRefusedError extends Error {
  title: string
  constructor({ title, description }: ReturnType<typeof getCardErrorTexts>) {
    super(description)
    this.title = title
  }
}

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
  } catch (error) {
    reportFailure('confirmIntentRequest', error, 'Unknown error occurred')
    // Without a refusal nobody knows what became of the payment: the booking will show whether it is made.
    if (!isRefused(error)) return
    const answer = isAxiosError<CardRefusal>(error) ? error.response?.data : undefined
    throw new CardRefusedError(getCardErrorTexts(answer?.error))
  }
}

type BookingKey = { guestId: string; listingId: string; dtsStart: string }

/** The id of a request for the same space and time that still waits for its answer. */
export async function bookingDuplicationCheckRequest({ guestId, listingId, dtsStart }: BookingKey) {
  const { count = 0, control_id = null } = await ask(
    'bookingDuplicationCheckRequest',
    'common.exceptions.something_went_wrong',
    () =>
      postRequest<{ count?: number; control_id?: string | null }>({
        endpoint: Endpoints.BookingDuplicationCheck,
        params: { guestId, listingId },
        data: { dts_start: dtsStart },
      }),
  )
  return count > 0 ? control_id : null
}

export const fetchStripeConfigsRequest = (ssoId: string, country: string) =>
  ask('fetchStripeConfigsRequest', 'common.exceptions.something_went_wrong', () =>
    getRequest<Partial<Record<'apple_pay' | 'google_pay' | 'klarna', Preference>>>({
      endpoint: Endpoints.StripeConfigs,
      params: { ssoId, country },
    }),
  )
