/*
 * Keeps the help desk's user in memory in a browser and forwards the launcher's visibility to
 * launcherState.
 */
import type { HelpDeskUser } from './helpDeskUser'
import { launcherState } from './launcherState'

let user: HelpDeskUser | null = null

export const isLoggedInToHelpDesk = async () => user !== null

export const setHelpDeskHash = async (_hash: string) => true

export async function logInToHelpDesk(next: HelpDeskUser) {
  user = next
  return true
}

export async function updateHelpDeskUser(changes: HelpDeskUser) {
  // Fields that aren't passed keep their values. Without a user this creates one, who then counts
  // as logged in.
  user = { ...user, ...changes }
  return true
}

export async function logOutOfHelpDesk() {
  user = null
  return true
}

export async function showHelpDeskLauncher(isVisible: boolean) {
  launcherState.show(isVisible)
}
