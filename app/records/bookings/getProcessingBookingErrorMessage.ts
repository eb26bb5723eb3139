import { localized } from 'app/i18n/localized'

type FailureBody = {
  message?: unknown
  body?: { message?: unknown; errors?: [name: unknown, message: unknown][] }
}

/** Why the server refused a booking, a quote or a card; an empty text when it doesn't say. */
export function getProcessingBookingErrorMessage(answer?: FailureBody | null) {
  const { body, message } = answer ?? {}
  const found = body?.message || body?.errors?.[1]?.[1] || message || ''
  return typeof found === 'string'
    ? found
    : localized('checkout_screen.errors.unable_to_process_request')
}
