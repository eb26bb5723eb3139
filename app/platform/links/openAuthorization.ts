import { Linking } from 'react-native'

/** Opens the authorisation page of a service (OAuth), which redirects to a deep link into the app. */
export const openAuthorization = async (url: string) => {
  try {
    await Linking.openURL(url)
  } catch {
    // The system's error message contains the URL, which is secret.
    throw new Error('The page of the service cannot be opened')
  }
}
