import { useKlarnaExperiment } from 'app/analytics/useExperimentValues'
import { getCurrencyFromListing } from 'app/i18n/currency'
import { selectAvailablePaymentMethods } from 'app/records/bookingInProgress/newBookingSelectors'
import { selectListing } from 'app/records/listings/listingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { paymentMethods } from './paymentMethods'

/** The experiments with payment methods, and whether this guest takes part. */
export const usePaymentMethodExperiments = () => ({ klarna: useKlarnaExperiment() })

/** The payment methods that are offered besides cards: those that pay over time, and those that pay at once. */
export function useOfferedPaymentMethods(listingId: string) {
  const { country, prices } = useAppSelector((state) => selectListing(state, listingId))
  const available = useAppSelector((state) => selectAvailablePaymentMethods(state, listingId))
  const experiments = usePaymentMethodExperiments()
  const offered = available
    .map((method) => ({ method, ...paymentMethods[method] }))
    .filter(({ offer }) => {
      if (offer?.experiment && !experiments[offer.experiment]) return false
      return offer?.isIn(getCurrencyFromListing({ prices }), country ?? '')
    })
  return {
    deferred: offered.flatMap(({ method, choice }) => (choice ? { method, ...choice } : [])),
    immediate: offered.flatMap(({ method, choice, brand }) =>
      brand && !choice ? { method, ...brand } : [],
    ),
  }
}
