/*
 * Turns a fee profile into the short address text for display. The first two functions prepare the
 * localized lines and the country, and formatBillingAddress combines them with the profile into
 * parts.
 */
import { COUNTRY_AU, COUNTRY_CA, COUNTRY_US } from 'app/basics/constants'
import { convertLocaleCodeToShort } from 'app/i18n/locale'
import type { FeeProfile } from 'app/records/fees/feeProfile'
import { getFormattedCountry, type AddressCountry } from 'app/services/addresses/countries'
import { getAddressLines } from 'app/services/addresses/getAddressLines'

export const countryAddressFormat = (profile: FeeProfile, locale?: string | null) =>
  profile.country
    ? getFormattedCountry(convertLocaleCodeToShort(locale), profile.country)
    : undefined

export const createOrderedAddressFields = (profile: FeeProfile, locale?: string | null) =>
  getAddressLines(convertLocaleCodeToShort(locale), {
    address1: profile.street ?? '',
    address2: profile.unit ?? '',
    city: profile.city ?? '',
    province: profile.state ?? '',
    zip: profile.zip ?? '',
    country: profile.country ?? '',
  })

/** Replaces the last match with the code: a city may have the same name as its state, such as New York. */
function shortenZone(line: string, { name, code }: { name: string; code: string }) {
  // In "New York New York 10001" the last match starts at 9, which gives "New York NY 10001". A
  // line without the name stays as it is.
  const start = line.lastIndexOf(name)
  return start < 0 ? line : line.slice(0, start) + code + line.slice(start + name.length)
}

const countriesWithZoneCodes = [COUNTRY_CA, COUNTRY_US, COUNTRY_AU]

/** Formats an address as parts that are joined without a separator. */
export function formatBillingAddress(
  profile?: FeeProfile,
  lines?: string[],
  country?: AddressCountry,
) {
  if (!profile || !lines || !country) return ['']
  const [, , street = '', unit = '', city = '', afterCity = '', last = ''] = lines
  // If the last line is filled, it is the country and the two before it share a line. Otherwise
  // the country directly follows the city.
  const cityLine = last ? `${city} ${afterCity}`.trim() : city
  const countryLine = last || afterCity
  // Empty pieces are dropped, so no comma is left hanging.
  const inCountry = (line: string) => [line, countryLine].filter(Boolean).join(', ')

  // Without a street, only Canada keeps its city line, with the full province name, as in
  // "Ontario, Canada".
  if (!street) return [profile.country === COUNTRY_CA ? inCountry(cityLine) : countryLine]
  const zone =
    countriesWithZoneCodes.includes(profile.country ?? '') &&
    country.zones?.find(({ code }) => code === profile.state)
  const second = inCountry(zone ? shortenZone(cityLine, zone) : cityLine)
  return [`${street} ${unit}`, ...(second ? [', ', second] : [])]
}
