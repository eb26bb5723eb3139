import { list, record, type Schema, type Infer } from 'app/basics/schema'
import { localized } from 'app/i18n/localized'

const anything: Schema<unknown> = (value) => value

/** Each error is a pair of its name and what is said of it. */
export const bookingError = record({
  message: anything,
  body: record({ message: anything, errors: list(list(anything)) }),
})

/** Why the server refused a booking, a quote or a card; an empty text when it doesn't say. */
export function getProcessingBookingErrorMessage(answer?: Infer<typeof bookingError> | null) {
  const { body, message } = answer ?? {}
  const found = body?.message || body?.errors?.[1]?.[1] || message || ''
  return typeof found === 'string'
    ? found
    : localized('checkout_screen.errors.unable_to_process_request')
}
