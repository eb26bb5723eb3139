import { array, object, type Schema, type Infer } from 'app/basics/schema'
import { localized } from 'app/i18n/localized'

const anything: Schema<unknown> = (value) => value

/** Each item of `errors` is a pair of a name and a message. */
export const bookingError = object({
  message: anything,
  body: object({ message: anything, errors: array(array(anything)) }),
})

/** Why the server has rejected a booking, a quote or a card; empty if it gives no reason. */
export function getProcessingBookingErrorMessage(error?: Infer<typeof bookingError> | null) {
  const { body, message } = error ?? {}
  const found = body?.message || body?.errors?.[1]?.[1] || message || ''
  return typeof found === 'string'
    ? found
    : localized('checkout_screen.errors.unable_to_process_request')
}
