/*
 * Turns a booking's state into the texts and the expiry that its user reads. Facts from the
 * details are joined by the outstanding balance and the owed review from the store, and
 * `bookingTexts` finds the wording for them. A state without wording gives empty texts and a
 * report, so the caller can still render.
 */
import { useEffect } from 'react'
import { reportFailure } from 'app/analytics/reportFailure'
import { getCurrencyFromListing, localizedCurrencyNative } from 'app/i18n/currency'
import { localizedCount } from 'app/i18n/localizedCount'
import { useUserLocale } from 'app/i18n/useUserLocale'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import { bookingTexts, readFacts } from 'app/records/bookings/bookingTexts'
import { selectOwesReview } from 'app/screens/Account/reviewsSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectOutstandingBalance } from './manageBookingSelectors'

/** The server's unit for hours in `expires_in`. */
const HOUR_UNIT = 'h'

/** The texts that explain a booking's state to the user. */
export function useManageBookingStrings({ details = {} }: BookingBundle) {
  const { booking_id: bookingId = '', expires_in } = details
  const facts = readFacts({ details })
  const { state, isGuest, isInstantBooking } = facts
  // Zero counts like no balance at all: just other amounts are formatted for the texts.
  const balance = useAppSelector((root) => selectOutstandingBalance(root, bookingId))
  const reviewPending = useAppSelector((root) => selectOwesReview(root, bookingId))
  const locale = useUserLocale()
  const currency = getCurrencyFromListing(details.listing)

  const texts = bookingTexts({
    ...facts,
    reviewPending,
    balanceText: balance ? localizedCurrencyNative(balance, currency, locale) : '',
  })

  // An empty state isn't reported. The report is sent from an effect, so renders in which the
  // state stays the same don't repeat it.
  const isUnknown = state !== '' && !texts
  useEffect(() => {
    if (isUnknown) reportFailure('useManageBookingStrings', new Error(`No texts for ${state}`))
  }, [isUnknown, state])

  // Any unit but 'h', or none, counts as minutes: a value of 5 with 'h' gives 5 under the hours
  // key, and a missing `expires_in` gives 0 under the minutes key.
  const unit = expires_in?.unit === HOUR_UNIT ? 'hours' : 'minutes'
  return {
    bookingStrings: texts ?? { title: '', subtitle: '' },
    isGuest,
    expiresIn: localizedCount(
      `manage_booking.host_status.expires_in_${unit}`,
      expires_in?.value ?? 0,
    ),
    showLightningBolt: isInstantBooking && state === BookingStatus.Active,
    isInstantBooking,
  }
}
