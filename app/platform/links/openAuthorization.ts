import { Linking } from 'react-native'

/** Opens the page of a service that leads back into the app by a link. */
export const openAuthorization = async (address: string) => {
  try {
    await Linking.openURL(address)
  } catch {
    // The phone's own words hold the address, which nobody else may read.
    throw new Error('The page of the service cannot be opened')
  }
}
