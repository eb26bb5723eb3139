import { isDevBuild } from 'app/platform/settings/isDevBuild'
import { chooseAccount } from './mockAccounts'
import type { FacebookAccount } from './providerAccounts'

export const hasFacebook = () => isDevBuild()

export function initializeFacebook() {}

export function setFacebookApplication(_id: string, _clientToken: string) {}

export async function logOutOfFacebook() {}

export async function logInToFacebook(): Promise<FacebookAccount | undefined> {
  const account = await chooseAccount('Facebook')
  return account && { id: account.id, accessToken: account.token, email: account.email }
}
