import { Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { getSpaceRentalCostsFromActiveBooking } from 'app/records/bookings/activeBookingTerms'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import type { TypedAmount } from 'app/screens/CustomOffer/customOfferPayload'
import { useShowBookingError } from 'app/screens/ManageBooking/useShowBookingError'
import { getChangeKey } from 'app/screens/UpdateBooking/updateBookingSelectors'
import { useForm } from 'app/services/forms/useForm'
import { isOfferAmount } from './amounts'

/** What the booking costs as it is. */
function getAmounts(booking: BookingBundle) {
  const costs = getSpaceRentalCostsFromActiveBooking(booking)
  const read = (amount: number): TypedAmount => (isOfferAmount(amount) ? amount : 0)
  return {
    customSubtotal: read(costs.spaceRentalSubtotal),
    customCleaningTotal: read(costs.cleaningTotal),
    customGratuityPercent: read(costs.gratuityRate),
  }
}

/**
 * What the host writes beside the days, the attendees and the add-ons, which a guest can change, too. It
 * leads back to the booking once the offer is sent, or when there is nothing left to offer.
 */
export function useOfferForm(booking: BookingBundle) {
  const { booking_id: bookingId = '' } = booking.details ?? {}
  const showError = useShowBookingError(bookingId)
  const unwritten = {
    ...getAmounts(booking),
    /** Of the parts of the menu, by their ids. */
    menuPrices: {} as Record<string, TypedAmount>,
    /** For the guest. */
    explanation: '',
  }
  const form = useForm(getChangeKey(bookingId), unwritten, {
    onSubmitError: (reason) => showError('', reason),
  })
  useRunWhileFocused(() => {
    if (form.isSaved) Navigate('ManageBooking', { bookingId })
  }, [form.isSaved])
  return form
}
