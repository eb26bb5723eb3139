import { isAvailableAsync, requestReview } from 'expo-store-review'

/** Asks for a rating inside the app, and never leads to the store. Tells whether the system took it. */
export async function askForReview(): Promise<boolean> {
  if (!(await isAvailableAsync())) return false
  await requestReview()
  return true
}
