import { UserFacingError } from 'app/i18n/UserFacingError'

/**
 * The booking, or what it costs, is no longer what the person has seen. The text says so, and for them alone:
 * it is no fault.
 */
export class BookingChangedError extends UserFacingError {
  /** Names the terms that are new. */
  title: string
  constructor(message: string, { title = '', ...options }: ErrorOptions & { title?: string } = {}) {
    super(message, options)
    this.title = title
  }
}
