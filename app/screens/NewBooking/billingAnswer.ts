import type { AddressCountry } from 'app/services/addresses/countries'
import { createAnswer } from 'app/services/state/createAnswer'

/** The country or the province that was picked in the billing list. */
export const billingAnswer = createAnswer<AddressCountry>()
