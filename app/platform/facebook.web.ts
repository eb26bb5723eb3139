/*
 * Simulates the Facebook login in a browser: the chosen account stays in memory until logout, and
 * getFacebookEmail reads it from there.
 */
import { chooseAccount } from './playedAccounts'

export type FacebookAccount = { id: string; accessToken: string; email: string | null }

let current: FacebookAccount | undefined

export function initializeFacebook() {}

export function setFacebookApplication(_id: string, _clientToken: string) {}

export async function logOutOfFacebook() {
  current = undefined
}

export const getFacebookEmail = async (): Promise<string | null> => current?.email ?? null

export async function logInToFacebook(): Promise<FacebookAccount | undefined> {
  const account = await chooseAccount('Facebook')
  // Choosing no account gives undefined, which also replaces the account of an earlier login.
  current = account && { id: account.id, accessToken: account.token, email: account.email }
  return current
}
