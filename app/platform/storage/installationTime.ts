import { getInstallationTimeAsync } from 'expo-application'
import { Platform } from 'react-native'

/** Told on iPhones alone: they keep the secrets of an app that is deleted, for its next installation. */
export const readInstallationTime = async () =>
  Platform.OS === 'ios' ? (await getInstallationTimeAsync()).getTime() : null
