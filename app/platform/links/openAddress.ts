import { Linking } from 'react-native'

export const canOpenAddress = (address: string): Promise<boolean> => Linking.canOpenURL(address)

/** Opens the system's browser, or the app that the address belongs to. */
export async function openAddress(address: string): Promise<void> {
  await Linking.openURL(address)
}
