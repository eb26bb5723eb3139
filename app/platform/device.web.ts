import Constants from 'expo-constants'
import { PixelRatio } from 'react-native'

export const device = {
  version: Constants.expoConfig?.version ?? '1.0.0',
  buildNumber: Constants.expoConfig?.ios?.buildNumber ?? '1',
  bundleId: Constants.expoConfig?.ios?.bundleIdentifier ?? 'com.corvantia.app',
  // The server and the outside services know no third system.
  osName: 'ios' as 'android' | 'ios',
  pixelRatio: PixelRatio.get(),
  hasNotch: false,
}

export type PreferredLocale = { languageCode: string; countryCode: string | null }

export const getPreferredLocales = (): PreferredLocale[] =>
  navigator.languages.map((tag) => {
    const { language, region } = new Intl.Locale(tag)
    return { languageCode: language, countryCode: region ?? null }
  })

export const getTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone

export const getCountry = () => getPreferredLocales()[0]?.countryCode ?? null
