/*
 * Simulates both Google sign-ins in a browser with an account from chooseAccount. Only
 * signInWithGoogle stores the token that getGoogleAccessToken returns; One Tap hands its token out
 * as idToken and leaves the stored one alone.
 */
import { chooseAccount } from './playedAccounts'

export type GoogleAccount = { id: string; email: string; firstName: string; lastName: string }

export type OneTapAccount = {
  idToken: string
  id: string
  givenName: string
  familyName: string
  photo: string
}

let accessToken = ''

export function configureGoogle(_clientId: string) {}

export async function signInWithGoogle(): Promise<GoogleAccount | undefined> {
  const account = await chooseAccount('Google')
  // Choosing no account also clears the token of an earlier sign-in.
  accessToken = account?.token ?? ''
  return account
}

export const getGoogleAccessToken = async () => accessToken

export async function addGoogleScopes(_scopes: string[]) {}

export async function signOutOfGoogle() {
  accessToken = ''
}

export async function signInWithOneTap(_clientId: string): Promise<OneTapAccount> {
  const account = await chooseAccount('Google')
  // Closing the prompt rejects here, with a code for the caller, while signInWithGoogle resolves
  // to undefined.
  if (!account) throw Object.assign(new Error('The user closed the prompt'), { code: '16' })
  const { token, email, firstName, lastName } = account
  return { idToken: token, id: email, givenName: firstName, familyName: lastName, photo: '' }
}

export async function signOutOfOneTap() {}
