import type { AddressCountry } from 'app/services/addresses/countries'
import { createScreenResult } from 'app/services/state/createScreenResult'

/** The country or the province that was picked in the billing list. */
export const billingResult = createScreenResult<AddressCountry>()
