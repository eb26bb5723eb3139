import { findLocaleFacts } from 'app/i18n/locale'
import { localized, formatValue } from 'app/i18n/localized'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import type { CancellationPolicyRecord } from 'app/session/envConfig'

type Place = Partial<Pick<ListingDetails, 'canonical_loc_data' | 'neighborhood' | 'state'>>

const join = (parts: string[]) => parts.filter(Boolean).join(', ')

/** A listing's address in the forms in which screens show it. */
export function useListingAddress(listing?: Place | null) {
  const {
    locality,
    administrative_area_level_2: county,
    administrative_area_level_1: region,
  } = listing?.canonical_loc_data ?? {}
  const neighborhood = listing?.neighborhood ?? ''
  const city = locality?.long_name ?? county?.long_name ?? ''
  const state = region?.short_name ?? ''
  const shownState = listing?.state ? state : ''
  return {
    neighborhood,
    city,
    state,
    address: join([neighborhood, city, shownState]),
    nonNeighborhoodAddress: join([city, shownState]),
  }
}

type Policy = { id?: string }

/**
 * Finds a cancellation policy, with its texts in the user's language, among the `policies` of the server's settings.
 * `subject` is a listing or, with `direct`, the policy itself.
 */
export function useCancellationPolicy(
  policies: CancellationPolicyRecord[] | null | undefined,
  subject: Policy | { cancellation_policy?: Policy } | null | undefined,
  direct = false,
) {
  const policy = direct
    ? (subject as Policy | undefined)
    : (subject as { cancellation_policy?: Policy } | undefined)?.cancellation_policy
  const found = policy?.id && policies?.find(({ id }) => id === policy.id)
  return { localizedCancellationPolicy: found || null }
}

/** Without `unitsArea`, the figure in square metres is shown. */
type Area = { unitsArea?: 'sqft' | 'sqm'; sqm?: number; sqft?: number }

/** A listing's floor area: in square metres if the user's locale is metric, otherwise in the listing's own unit. */
export function localizeUnitsOfMeasurementsOnListing(
  { unitsArea, sqm, sqft }: Area,
  locale?: string | null,
) {
  const unit = findLocaleFacts(locale)?.isMetric ? 'sqm' : unitsArea
  const label = unit ? localized(`list_item.list_title.${unit}`) : ''
  return `${formatValue((unit === 'sqft' ? sqft : sqm) ?? 0)} ${label}`
}
