import { Linking } from 'react-native'

export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url)

/** Opens the system's browser, or the app that the address belongs to. */
export async function openExternalUrl(url: string): Promise<void> {
  await Linking.openURL(url)
}
