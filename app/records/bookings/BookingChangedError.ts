import { UserFacingError } from 'app/i18n/UserFacingError'

/**
 * The booking or its price has changed since the user has seen it. That is no fault: `reportBookingError` and
 * `bookingForm` return the message for the user without reporting an error.
 */
export class BookingChangedError extends UserFacingError {
  /** The names of the changed terms. */
  title: string
  constructor(message: string, { title = '', ...options }: ErrorOptions & { title?: string } = {}) {
    super(message, options)
    this.title = title
  }
}
