import { Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { getSpaceRentalCostsFromActiveBooking } from 'app/records/bookings/activeBookingTerms'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import type { AmountValue } from 'app/screens/CustomOffer/customOfferPayload'
import { useShowBookingError } from 'app/screens/ManageBooking/useShowBookingError'
import { getChangeKey } from 'app/screens/UpdateBooking/updateBookingSelectors'
import { useForm } from 'app/services/forms/useForm'
import { isOfferAmount } from './amounts'

/** The booking's current amounts. */
function getAmounts(booking: BookingBundle) {
  const costs = getSpaceRentalCostsFromActiveBooking(booking)
  const toOfferAmount = (amount: number): AmountValue => (isOfferAmount(amount) ? amount : 0)
  return {
    customSubtotal: toOfferAmount(costs.spaceRentalSubtotal),
    customCleaningTotal: toOfferAmount(costs.cleaningTotal),
    customGratuityPercent: toOfferAmount(costs.gratuityRate),
  }
}

/**
 * The form of an offer: its amounts and the message. The days, attendees and add-ons are in `useBookingChange`,
 * because a guest can change them, too. Returns to the booking once the offer is sent, or if the booking has changed
 * in the meantime.
 */
export function useOfferForm(booking: BookingBundle) {
  const { booking_id: bookingId = '' } = booking.details ?? {}
  const showError = useShowBookingError(bookingId)
  const initialValues = {
    ...getAmounts(booking),
    /** The prices of the menu items, by id. */
    menuPrices: {} as Record<string, AmountValue>,
    /** For the guest. */
    explanation: '',
  }
  const form = useForm(getChangeKey(bookingId), initialValues, {
    onSubmitError: (reason) => showError('', reason),
  })
  useRunWhileFocused(() => {
    if (form.isSaved) Navigate('ManageBooking', { bookingId })
  }, [form.isSaved])
  return form
}
