import { isAvailableAsync, requestReview } from 'expo-store-review'

/** Asks for a rating inside the app, and never opens the store. Returns whether the system supports it. */
export async function askForReview(): Promise<boolean> {
  if (!(await isAvailableAsync())) return false
  await requestReview()
  return true
}
