import Constants from 'expo-constants'
import { PixelRatio } from 'react-native'

export const device = {
  version: Constants.expoConfig?.version ?? '1.0.0',
  buildNumber: Constants.expoConfig?.ios?.buildNumber ?? '1',
  bundleId: Constants.expoConfig?.ios?.bundleIdentifier ?? 'com.corvantia.app',
  // The server and the outside services know no third platform.
  osName: 'ios' as 'android' | 'ios',
  brand: '',
  model: '',
  pixelRatio: PixelRatio.get(),
  hasNotch: false,
}

/** With the build number, which support asks for. */
export const readableVersion = `${device.version}.${device.buildNumber}`

export type PreferredLocale = { languageCode: string; countryCode: string | null }

/** Some browsers on Linux return languages that `Intl` rejects, such as "en-US@posix". */
const languageTag = /^([a-z]{2,3})\b(?:-[a-z]{4})?(?:-([a-z]{2}))?/i

/**
 * Phones always return a country. A browser may return only "fr", which then counts as the French of France.
 */
export const getPreferredLocales = (): PreferredLocale[] =>
  navigator.languages.map((tag) => {
    const [, languageCode = 'en', country] = tag.match(languageTag) ?? []
    return {
      languageCode,
      // A getter: mostly only the first locale is used, and `maximize` takes long when it is first called.
      get countryCode() {
        return country ?? new Intl.Locale(languageCode).maximize().region ?? null
      },
    }
  })

export const getCountry = () => getPreferredLocales().at(0)?.countryCode ?? null

export const getTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone
