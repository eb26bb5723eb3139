/*
 * Remembers in the secure store which sign-in methods have been used on the device. The list is
 * one JSON array, and adding to it means reading it, appending and writing it back whole. Storage
 * errors are reported and not thrown, so a sign-in doesn't fail because of this list.
 */
import { reportFailure } from 'app/analytics/reportFailure'
import { array, string } from 'app/basics/schema'
import { secureStore } from 'app/platform/storage/secureStore'
import type { AuthProviderName } from 'app/screens/Auth/authProvider'

const AuthorizationMethodsKey = 'authorizationMethods'

/** The sign-in methods that were used on this device, in the order of their first use. @internal */
export async function getLastAuthorizationMethods(): Promise<AuthProviderName[]> {
  try {
    const stored = JSON.parse((await secureStore.getItem(AuthorizationMethodsKey)) ?? '[]')
    return array(string(), [])(stored) as AuthProviderName[]
  } catch (error) {
    reportFailure('getLastAuthorizationMethods()', error)
    return []
  }
}

export async function includesAuthorizationMethods(method: AuthProviderName) {
  try {
    const methods = await getLastAuthorizationMethods()
    // With ['email'] stored, asking for another method gives false and true. With nothing stored
    // both are false, which is how callers tell a new device from one where other methods were
    // used.
    return {
      isAuthorizationMethodIncluded: methods.includes(method),
      isPreviousMethodExisted: methods.length > 0,
    }
  } catch (error) {
    reportFailure('includesAuthorizationMethods()', error)
    return { isAuthorizationMethodIncluded: false, isPreviousMethodExisted: false }
  }
}

export async function setLastAuthorizationMethod(method: AuthProviderName) {
  try {
    const methods = await getLastAuthorizationMethods()
    // A known method keeps its place, and nothing is written.
    if (methods.includes(method)) return
    await secureStore.setItem(AuthorizationMethodsKey, JSON.stringify([...methods, method]))
  } catch (error) {
    reportFailure('setLastAuthorizationMethod()', error)
  }
}
