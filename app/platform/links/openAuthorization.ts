import { Linking } from 'react-native'

/** Opens the page of a service that leads back into the app by a link. */
export const openAuthorization = async (address: string) => {
  await Linking.openURL(address)
}
