import { COUNTRY_CA, COUNTRY_US } from 'app/basics/constants'
import { convertLocaleCodeToShort } from 'app/i18n/locale'
import type { OwnerSpaces } from 'app/screens/NewBooking/spaceCountrySlice'
import { getFormattedCountry } from 'app/services/addresses/countries'

/** The default billing country: that of the user's first space, or else the region of their locale. */
export function setDefaultCountryAndState(preferredLocale?: string | null, own: OwnerSpaces = {}) {
  const locale = (preferredLocale || 'en-US').replace('_', '-')
  const [, region = COUNTRY_US] = locale.split('-')
  const space = own.spaces?.at(0)
  const country = getFormattedCountry(convertLocaleCodeToShort(locale), space?.country || region)
  if (country?.code !== COUNTRY_CA || !space?.state) return { country }
  return { country, state: country.zones?.filter(({ code }) => code === space.state) }
}
