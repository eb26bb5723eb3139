/*
 * Reads remote flags through Firebase Remote Config, whose module and client are looked up once,
 * when this module loads. Without them, reads give an empty text, false or 0, and setting defaults
 * or fetching does nothing; only configureFlags throws.
 */
import type * as RemoteConfig from '@react-native-firebase/remote-config'
import { optional } from 'app/platform/device/optional'

const sdk = optional(() => require('@react-native-firebase/remote-config') as typeof RemoteConfig)
const flags = optional(() => sdk?.getRemoteConfig())

/**
 * The interval is in milliseconds: it goes to minimumFetchIntervalMillis unconverted.
 */
export type FlagSettings = { isDeveloperMode: boolean; minimumFetchInterval: number }

/** The SDK has no developer mode any more. An interval of 0 replaces it: every fetch goes to the server. */
export async function configureFlags({ isDeveloperMode, minimumFetchInterval }: FlagSettings) {
  if (!flags) throw new Error('Remote configuration is missing in this build')
  // The spread keeps the settings that aren't changed here.
  flags.settings = {
    ...flags.settings,
    minimumFetchIntervalMillis: isDeveloperMode ? 0 : minimumFetchInterval,
  }
}

export async function setFlagDefaults(defaults: Record<string, string | number | boolean>) {
  if (flags) flags.defaultConfig = defaults
}

export async function fetchFlags() {
  // Fetched values can be read only once they are activated, which this call does too.
  if (flags) await sdk?.fetchAndActivate(flags)
}

export const getFlagText = (key: string) => (flags && sdk?.getString(flags, key)) ?? ''

export const getFlagBoolean = (key: string) => (flags && sdk?.getBoolean(flags, key)) ?? false

export const getFlagNumber = (key: string) => (flags && sdk?.getNumber(flags, key)) ?? 0
