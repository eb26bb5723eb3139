import { localizedCurrencyNative } from 'app/i18n/currency'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'

/** What the host earns by a booking; an empty string until it is known. */
export function getBookingAmount(booking: BookingBundle | undefined, locale?: string | null) {
  const { is_system_managed, calculations, payout } = booking?.details ?? {}
  const amount = is_system_managed ? calculations?.host?.payout : payout?.total
  return amount === undefined ? '' : localizedCurrencyNative(amount, payout?.currency, locale)
}
