import { getCountry } from 'app/platform/device/device'

export const getLocalCountry = () => getCountry() ?? ''

export const getLocalCountryOrDefault = (country?: string | null) => country || getLocalCountry()

/** The country of a locale, or of the device if the code has none. */
export const getCountryCode = (locale?: string | null) => locale?.split('-')[1] || getLocalCountry()
