import * as Application from 'expo-application'
import * as Device from 'expo-device'
import { getCalendars, getLocales } from 'expo-localization'
import { PixelRatio, Platform } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'

const osName: 'android' | 'ios' = Platform.OS === 'android' ? 'android' : 'ios'

/** Status bars without a notch are at most this high. */
const plainStatusBar = osName === 'android' ? 28 : 20

export const device = {
  /** Three numbers, as in "1.0.0". */
  version: Application.nativeApplicationVersion ?? '1.0.0',
  buildNumber: Application.nativeBuildVersion ?? '1',
  bundleId: Application.applicationId ?? '',
  osName,
  brand: Device.brand ?? '',
  model: Device.modelName ?? '',
  pixelRatio: PixelRatio.get(),
  hasNotch: (initialWindowMetrics?.insets.top ?? 0) > plainStatusBar,
}

/** With the build number, which support asks for. */
export const readableVersion = `${device.version}.${device.buildNumber}`

export type PreferredLocale = { languageCode: string; countryCode: string | null }

/** The user's languages, the preferred one first. */
export const getPreferredLocales = (): PreferredLocale[] =>
  getLocales().map(({ languageCode, languageRegionCode, regionCode }) => ({
    languageCode: languageCode ?? 'en',
    countryCode: languageRegionCode ?? regionCode,
  }))

/** A name of the time-zone database, as in "America/Los_Angeles". */
export const getTimeZone = () => getCalendars()[0].timeZone ?? 'UTC'

let country: string | null | undefined

/** The country that the device is set to, as in "US". Cached, because phones are slow to return it. */
export const getCountry = () => (country ??= getLocales()[0].regionCode)
