import { useShouldSeeTotalPrice } from 'app/analytics/useExperimentValues'
import type { ListingDetails } from 'app/records/listings/listingDetails'

/** A space with food and drink is always priced as a whole, others where guests see total prices. */
export function useShowsTotalPrice({ full_service }: Pick<ListingDetails, 'full_service'>) {
  const shouldSeeTotalPrice = useShouldSeeTotalPrice()
  return Boolean(full_service?.active) || shouldSeeTotalPrice
}
