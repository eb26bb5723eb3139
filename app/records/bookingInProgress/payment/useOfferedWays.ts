import { useKlarnaExperiment } from 'app/analytics/useExperimentValues'
import { getCurrencyFromListing } from 'app/i18n/currency'
import { selectAvailableWaysToPay } from 'app/records/bookingInProgress/newBookingSelectors'
import { selectListing } from 'app/records/listings/listingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { waysToPay } from './waysToPay'

/** The experiments with payment methods, and whether this guest takes part. */
export const useTriedWays = () => ({ klarna: useKlarnaExperiment() })

/** The payment methods that are offered besides cards: those that pay over time, and those that pay at once. */
export function useOfferedWays(listingId: string) {
  const { country, prices } = useAppSelector((state) => selectListing(state, listingId))
  const available = useAppSelector((state) => selectAvailableWaysToPay(state, listingId))
  const tried = useTriedWays()
  const offered = available
    .map((way) => ({ way, ...waysToPay[way] }))
    .filter(({ offer }) => {
      if (offer?.experiment && !tried[offer.experiment]) return false
      return offer?.isIn(getCurrencyFromListing({ prices }), country ?? '')
    })
  return {
    overTime: offered.flatMap(({ way, choice }) => (choice ? { way, ...choice } : [])),
    atOnce: offered.flatMap(({ way, choice, brand }) =>
      brand && !choice ? { way, ...brand } : [],
    ),
  }
}
