import { UserFacingError } from 'app/i18n/UserFacingError'

/**
 * The booking or its price has changed since the user has seen it. The message is for the user only, and isn't
 * reported: this is no fault.
 */
export class BookingChangedError extends UserFacingError {
  /** The names of the changed terms. */
  title: string
  constructor(message: string, { title = '', ...options }: ErrorOptions & { title?: string } = {}) {
    super(message, options)
    this.title = title
  }
}
