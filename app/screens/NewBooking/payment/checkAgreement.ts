import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import type { DialogButton } from 'app/platform/views/dialogButton'
import { getAmountDue } from 'app/records/bookingInProgress/payment/amountDue'
import { getBookingPricingSuccess } from 'app/records/bookingInProgress/reviewPricingSlice'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import { assertTermsUnchanged } from 'app/records/bookings/agreedTerms'
import { BookingChangedError } from 'app/records/bookings/BookingChangedError'
import { ContractTypes } from 'app/records/bookings/bookingStates'
import { reportBookingError } from 'app/records/bookings/reportBookingError'
import { describeRules } from 'app/records/listings/hostRules'
import { getListingSuccess } from 'app/records/listings/listingsSlice'
import type { BookingInformation } from 'app/records/prices/bookingInformation'
import { CheckoutError } from './CheckoutError'
import type { CheckoutSnapshot } from './takeCheckoutSnapshot'

const HOST_RULES = 'screens.listing.host_rules.title'

/** The terms that the guest agrees to besides the price, by the text keys of their names. */
export function getTerms({ children }: BookingInformation, rules: string) {
  const { booking, is_instant_booking, risk } =
    findContract(children, ContractTypes.SpaceRental)?.meta ?? {}
  const hasEventPolicy = risk?.guest_social_events_policy_agreement_required ?? false
  return {
    'screens.checkout.cancellation_policy.title': booking?.cancellation_policy?.id,
    [HOST_RULES]: `${rules} ${hasEventPolicy}`,
    'components.list_item.label.instant_book': is_instant_booking ?? false,
  }
}

const getSums = (quote: BookingInformation, paysPartNow: boolean) => {
  const { now, later } = getAmountDue(quote, paysPartNow)
  return [now, later]
}

/** What the guest agrees to by tapping the checkout's button. */
export const getAgreement = (snapshot: CheckoutSnapshot) => {
  const { quote, terms, paysPartNow, schedule, guests, addOns, credits, billingSaves } = snapshot
  const counts = addOns.map(({ _id, count }) => [_id, count])
  return {
    choice: JSON.stringify([schedule, guests, counts, credits > 0, paysPartNow, billingSaves]),
    shown: [...getSums(quote, paysPartNow), terms],
  }
}

/** The price or the terms have changed. The guest has seen the new ones, and has to agree to them. */
export class TermsChangedError extends CheckoutError {}

/**
 * Refetches price, terms and rules before the payment, because the host may have changed them since they were
 * displayed. If they differ, it shows the new ones and throws.
 */
export function* checkAgreement(snapshot: CheckoutSnapshot, isOpen: () => boolean) {
  const { terms, fetchQuote, fetchListing, paysPartNow, previousAgreement } = snapshot
  const listingId = snapshot.listing._id
  const { choice, shown } = getAgreement(snapshot)
  const buttons: DialogButton[] = []
  try {
    yield* assertTermsUnchanged({
      shown,
      agreedBefore: previousAgreement?.choice === choice ? previousAgreement.shown : undefined,
      async refetch() {
        const [{ data: quote }, listing] = await Promise.all([fetchQuote(), fetchListing()])
        return { data: { quote, listing, rules: describeRules(listing) } }
      },
      read: ({ quote, rules }) => [...getSums(quote, paysPartNow), getTerms(quote, rules)],
      show({ quote, listing, rules }) {
        // The checkout doesn't display the rules: the guest reads and accepts them on their own screen.
        if (getTerms(quote, rules)[HOST_RULES] !== terms[HOST_RULES]) {
          const onPress = () => Navigate('HostRulesScreen', { listingId })
          buttons.push({ text: localized('common.actions.alerts.ok'), onPress })
        }
        return [getBookingPricingSuccess({ listingId, data: quote }), getListingSuccess(listing)]
      },
      isOpen,
    })
  } catch (error) {
    const message = reportBookingError('checkAgreement', error)
    if (!(error instanceof BookingChangedError)) throw new CheckoutError(message)
    throw new TermsChangedError(message, { title: error.title, message, buttons })
  }
}
