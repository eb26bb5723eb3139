import { localizedCurrencyNative } from 'app/i18n/currency'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'

/** What the host earns by a booking. */
export function getBookingAmount(booking: BookingBundle | undefined, locale?: string | null) {
  const { is_system_managed, calculations, payout } = booking?.details ?? {}
  const amount = is_system_managed ? calculations?.host?.payout : payout?.total
  return localizedCurrencyNative(amount ?? 0, payout?.currency, locale)
}
