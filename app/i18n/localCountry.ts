import { getCountry } from 'app/platform/device/device'

export const getLocalCountry = () => getCountry() ?? ''

export const getLocalCountryOrDefault = (country?: string | null) => country || getLocalCountry()

/** The country of a locale; the device's own when the code names none. */
export const getCountryCode = (locale?: string | null) => locale?.split('-')[1] || getLocalCountry()
