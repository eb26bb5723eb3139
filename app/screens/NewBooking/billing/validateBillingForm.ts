import { localized } from 'app/i18n/localized'
import type { TextUnder } from 'app/i18n/textKeys'
import { showDialog } from 'app/platform/views/dialog'
import type { AddressCountry } from 'app/services/addresses/countries'
import { isPostalCode } from 'app/services/addresses/isPostalCode'

export type BillingValues = Record<'street' | 'unit' | 'city' | 'state' | 'country' | 'zip', string>

/** The ends of the text keys of the errors, by the English label of the field in the chosen country. */
const billingFormErrorKeys = {
  selectCountry: 'select_country',
  enterStreetAddress: 'enter_street_address',
  enterCity: {
    Area: 'enter_area',
    City: 'enter_city',
    'City/town': 'enter_city_town',
    'City/ward/town/village': 'enter_city_ward_town_village',
    District: 'enter_district',
    Suburb: 'enter_suburb',
    Ward: 'enter_ward',
  },
  enterValidPostalCode: {
    'PIN code': 'enter_valid_pin_code',
    'Postal code': 'enter_valid_postal_code',
    Postcode: 'enter_valid_post_code',
    'ZIP code': 'enter_valid_zip_code',
  },
  selectState: {
    County: 'select_county',
    Emirate: 'select_emirate',
    Governorate: 'select_governorate',
    Prefecture: 'select_prefecture',
    Province: 'select_province',
    Region: 'select_region',
    State: 'select_state',
    'State/territory': 'select_state_territory',
  },
} as const

type BillingError = TextUnder<'account_edit.billing_form_errors'>

const choose = (
  keys: Partial<Record<string, BillingError>>,
  caption: string | undefined,
  defaultValue: string,
) => keys[caption ?? defaultValue] ?? keys[defaultValue]

/** The end of the first error's text key; undefined if the form is valid. `english` is the country in English. */
function findBillingError(values: BillingValues, english?: AddressCountry) {
  const { enterCity, selectState, enterValidPostalCode } = billingFormErrorKeys
  const { labels, zones } = english ?? {}
  if (!values.street.trim()) return billingFormErrorKeys.enterStreetAddress
  if (!values.city.trim()) return choose(enterCity, labels?.city, 'City')
  if (!values.country.trim()) return billingFormErrorKeys.selectCountry
  if (zones?.length && !values.state) return choose(selectState, labels?.zone, 'State')
  if (!isPostalCode(values.country, values.zip)) {
    return choose(enterValidPostalCode, labels?.postalCode, 'Postal code')
  }
  return undefined
}

/** Shows the first error in a dialog. Returns whether the form is valid. */
export function validateForm(values: BillingValues, english?: AddressCountry) {
  const error = findBillingError(values, english)
  if (error) void showDialog(localized(`account_edit.billing_form_errors.${error}`))
  return !error
}
