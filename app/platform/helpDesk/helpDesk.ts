/*
 * Passes the help desk's login, user data and launcher visibility to Intercom's SDK on phones.
 * Where the SDK is missing, the calls that report a result give false and showHelpDeskLauncher
 * does nothing. A rejection by the SDK isn't caught, so it reaches the caller.
 */
import type * as Intercom from '@intercom/intercom-react-native'
import { optional } from 'app/platform/device/optional'
import type { HelpDeskUser } from './helpDeskUser'

const sdk = optional(() => require('@intercom/intercom-react-native') as typeof Intercom)
/**
 * The client is the module's default export, so it is undefined whenever the module is.
 */
const messenger = sdk?.default

export const isLoggedInToHelpDesk = async () => (await messenger?.isUserLoggedIn()) ?? false

/** Identity verification: the server's hash proves who the user is. */
export const setHelpDeskHash = async (hash: string) => (await messenger?.setUserHash(hash)) ?? false

export const logInToHelpDesk = async (user: HelpDeskUser) =>
  (await messenger?.loginUserWithUserAttributes(user)) ?? false

export const updateHelpDeskUser = async (user: HelpDeskUser) =>
  (await messenger?.updateUser(user)) ?? false

export const logOutOfHelpDesk = async () => (await messenger?.logout()) ?? false

export async function showHelpDeskLauncher(isVisible: boolean) {
  await messenger?.setLauncherVisibility(isVisible ? 'VISIBLE' : 'GONE')
}
