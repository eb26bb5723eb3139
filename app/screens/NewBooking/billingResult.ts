import type { AddressCountry } from 'app/services/addresses/countries'
import { createScreenResult } from 'app/services/state/createScreenResult'

/** Returns the country or the province that was selected on `SelectBillingScreen`. */
export const billingResult = createScreenResult<AddressCountry>()
