import { useShouldSeeTotalPrice } from 'app/analytics/useExperimentValues'
import type { ListingDetails } from 'app/records/listings/listingDetails'

/** Full-service venues always show a total price, other spaces only if total prices are switched on. */
export function useShowsTotalPrice({ full_service }: Pick<ListingDetails, 'full_service'>) {
  const shouldSeeTotalPrice = useShouldSeeTotalPrice()
  return Boolean(full_service?.active) || shouldSeeTotalPrice
}
