import { getInstallationTimeAsync } from 'expo-application'
import { Platform } from 'react-native'

/** iOS only, where the keychain keeps the secrets of a deleted app for its next installation. */
export const readInstallationTime = async () =>
  Platform.OS === 'ios' ? (await getInstallationTimeAsync()).getTime() : null
