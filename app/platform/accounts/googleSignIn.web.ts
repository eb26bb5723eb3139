import { isDevBuild } from 'app/platform/settings/isDevBuild'
import { chooseAccount } from './mockAccounts'
import type { GoogleAccount, OneTapAccount } from './providerAccounts'

let accessToken = ''

export const hasGoogle = (_clientId: string) => isDevBuild()

export function configureGoogle(_clientId: string) {}

export async function signInWithGoogle(): Promise<GoogleAccount | undefined> {
  const account = await chooseAccount('Google')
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
  if (!account) throw Object.assign(new Error('The user closed the prompt'), { code: '16' })
  const { token, email, firstName, lastName } = account
  return { idToken: token, id: email, givenName: firstName, familyName: lastName, photo: '' }
}

export async function signOutOfOneTap() {}
