import Constants from 'expo-constants'
import { PixelRatio } from 'react-native'

export const device = {
  version: Constants.expoConfig?.version ?? '1.0.0',
  buildNumber: Constants.expoConfig?.ios?.buildNumber ?? '1',
  bundleId: Constants.expoConfig?.ios?.bundleIdentifier ?? 'com.corvantia.app',
  // The server and the outside services know no third system.
  osName: 'ios' as 'android' | 'ios',
  brand: '',
  model: '',
  pixelRatio: PixelRatio.get(),
  hasNotch: false,
}

/** With the build, as support asks for it. */
export const readableVersion = `${device.version}.${device.buildNumber}`

export type PreferredLocale = { languageCode: string; countryCode: string | null }

/** Some browsers on Linux name languages that the language data refuses, such as "en-US@posix". */
const parts = /^([a-z]+)(?:-[a-z]{4})?(?:-([a-z]{2}))?/i

const readLocale = (tag: string) => {
  const [, languageCode = 'en', countryCode = null] = tag.match(parts) ?? []
  return { languageCode, countryCode }
}

/** Browsers set no country; it is that of the first language that names one. */
export const getCountry = () =>
  navigator.languages.map((tag) => readLocale(tag).countryCode).find(Boolean) ?? null

/** A language without a country, such as the "fr" of some browsers, is that of the user's country. */
export const getPreferredLocales = (): PreferredLocale[] =>
  navigator.languages.map((tag) => {
    const { languageCode, countryCode } = readLocale(tag)
    return { languageCode, countryCode: countryCode ?? getCountry() }
  })

export const getTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone
